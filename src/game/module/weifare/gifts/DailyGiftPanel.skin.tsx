import { color, FULL, role, size, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/skies/';

/** He stands behind the parapet, before the windows. */
skin(
  'DailyGiftPanelSkin',
  <skin>
    <image source={`${A}wall.jpg`} fillMode="cover" left={0} right={0} top={BEYOND} bottom={BEYOND} />
    <image source={`${A}flowers.png`} left={-62} top={150} width={380} height={380} />
    <group width={720} horizontalCenter={0} top={0} bottom={0}>
      <component
        id="list"
        class="CustomList"
        itemRenderer="DailyGiftList"
        virtual={false}
        left={264}
        top={258}
        layout={{ type: 'vertical', gap: 0 }}
      />
      <image id="imgNpc" width={448} height={747} left={-84} bottom={-27} />
      <group id="grpSay" left={12} top={306} width={262} height={186}>
        <image source={`${A}speech.png`} {...FULL} />
        <label
          id="labSay"
          size={22}
          textColor={role.text}
          lineSpacing={10}
          left={24}
          right={12}
          top={20}
          height={116}
          verticalAlign="middle"
        />
      </group>
    </group>
    <image source={`${A}parapet.png`} left={0} right={0} bottom={-14} height={174} />
    <rect fill="#DCE3F3" left={0} right={0} bottom={-size.stage.notch} height={size.stage.notch} />
    <group width={692} horizontalCenter={2} bottom={0} height={136}>
      <image source={`${A}tile.png`} {...FULL} />
      <label id="labTip1" size={22} textColor={role.text} left={32} top={30} />
      <label id="labTip2" size={22} textColor={role.text} text="有星耀卡，错过的也免费补领。" left={32} top={64} />
    </group>
  </skin>,
);

const WINDOW = { width: 256, height: 268, left: 0, top: 6 };
skin(
  'DailyGiftListSkin',
  <skin width={440} height={292}>
    <group id="container" width={440} height={292}>
      <image id="imgWindow" {...WINDOW} />
      <image id="imgBefore" {...WINDOW} />
      <Clip id="mcGlow" effectSource="open_gift" {...WINDOW} />
      <component id="slot" class="SlotItem" skinName="DailyGiftSlotSkin" left={126} top={142} touchEnabled />
      <image id="imgTick" source="kit_json.tick" width={48} height={48} left={184} top={196} />
      <group left={264} top={26} width={176} height={240} touchEnabled={false}>
        <image id="imgTime" width={176} height={48} />
        <label id="labTime" size={22} bold horizontalCenter={0} top={8} />
        <label id="labName" size={24} bold textColor={role.text} left={4} top={60} />
        <label id="labCount" size={22} textColor={role.textLong} left={4} top={92} />
        <Btn id="btnGet" kind="plain" size="s" left={0} top={158} width={176} height={88} />
        <image id="imgRed" source="commom_json.com_red" right={-4} top={164} />
      </group>
      <group
        id="grpFetter"
        x={266}
        y={148}
        height={34}
        layout={{ type: 'horizontal', gap: 4, verticalAlign: 'middle' }}
      >
        <image source={`${A}heart.png`} width={34} height={32} />
        <label id="labFetter" size={24} bold textColor={color.blush[600]} />
      </group>
    </group>
  </skin>,
);

skin(
  'DailyGiftSlotSkin',
  <skin width={96} height={96}>
    <image id="imgIcon" {...FULL} />
  </skin>,
);
