import { color, FULL, role, size, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { Panel } from '#skins/panels';

/** A label over a slider between its two buttons. */
function Edge({ name, top }: { name: 'Top' | 'Bottom'; top: number }) {
  return (
    <>
      <label id={`lab${name}`} style="strong" textColor={role.text} horizontalCenter={0} top={top} />
      <RoundBtn id={`btn${name}Less`} glyph="minus" left={32} top={top + 48} />
      <slider id={`slider${name}`} skinName="SliderSkin" left={128} right={128} top={top + 48} />
      <RoundBtn id={`btn${name}More`} glyph="plus" right={32} top={top + 48} />
    </>
  );
}

skin(
  'ScreenAutoFitViewSkin',
  <skin>
    <image source="assets/ui/commom/ui_panel_tj.png" left={0} right={0} verticalCenter={0} />
    <group id="grpTopBar" left={0} right={0} height={size.header}>
      <image source="kit_json.awning" {...FULL} />
      <label style="title" textColor={role.text} left={60} top={26} text="顶栏" />
    </group>
    <group id="grpBottomBar" left={0} right={0} bottom={0} height={size.menu}>
      <image source="kit_json.foot" {...FULL} />
      <label style="title" textColor={color.plum[700]} horizontalCenter={0} verticalCenter={0} text="底栏" />
    </group>
    <Panel left={24} right={24} verticalCenter={0} height={600}>
      <label
        style="body"
        textColor={role.textLong}
        textAlign="center"
        left={40}
        right={40}
        top={36}
        text={'拖动滑块，让顶栏和底栏\n完整地显示在屏幕里'}
      />
      <Edge name="Top" top={148} />
      <Edge name="Bottom" top={304} />
      <Btn id="btnCancel" kind="plain" label="取消" left={40} bottom={40} width={288} />
      <Btn id="btnOk" kind="primary" label="保存" right={40} bottom={40} width={288} />
    </Panel>
  </skin>,
);
