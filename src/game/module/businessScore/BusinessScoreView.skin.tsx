import { color, size, skin } from '#engine/skin';
import { RoundBtn } from '#skins/buttons';

/** Shops and their scores in the evening light. */
skin(
  'BusinessScoreViewSkin',
  <skin>
    <group id="backdrop">
      <image source="evening_jpg" horizontalCenter={0} top={0} />
    </group>
    <group id="content">
      <RoundBtn id="btnBack" glyph="back" left={8} top={80} />
      <label
        id="labTitle"
        style="title"
        textColor={color.white}
        stroke={5}
        strokeColor={color.blush[700]}
        left={96}
        top={94}
      />
      <component id="browser" class="BusinessScoreTipsView" left={0} right={0} top={392} bottom={0} visible={false} />
      <scroller id="scrollerList" left={0} right={0} top={164} height={900} scrollPolicyX="off">
        <list id="eList" itemRenderer="BusinessScoreList" layout={{ type: 'vertical', horizontalAlign: 'center' }} />
      </scroller>
      <group id="grpTips" left={0} right={0} bottom={0} height={68}>
        <image source="bussiness_des_bg_jpg" left={0} right={0} top={0} bottom={-size.stage.notch} />
        <label
          style="label"
          textColor={color.white}
          text="店铺等级和商品等级越高，评分越高"
          horizontalCenter={0}
          verticalCenter={0}
        />
      </group>
    </group>
  </skin>,
);
