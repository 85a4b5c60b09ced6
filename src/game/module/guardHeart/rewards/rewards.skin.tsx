import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

skin(
  'GuardHeartRewardTipsViewSkin',
  <skin>
    <Popup height={560} width={680} close={false} dismiss>
      <label id="labLevel" style="strong" textColor={role.textLong} horizontalCenter={0} top={136} />
      <component
        id="bar"
        class="ProgressBarEx"
        skinName="ProgressBarExSkin"
        bgSoure="kit_json.bar_track"
        thumbSoure="kit_json.bar_gold"
        left={32}
        right={32}
        top={326}
      />
      <group id="grpRewards" width={616} height={200} left={32} top={206} />
      <Btn id="btnBack" kind="plain" label="返回" horizontalCenter={0} bottom={44} width={260} />
    </Popup>
  </skin>,
);

skin(
  'GuardHeartRewardListSkin',
  <skin width={105} height={190}>
    <group width={105} height={105}>
      <image id="imgRays" source="kit_json.rays" x={52.5} y={52.5} width={180} height={180} anchorX={90} anchorY={90} />
      <component id="slot" class="SlotItem" {...FULL} />
      <group id="grpToCome" {...FULL}>
        <image source="kit_json.slot_empty" {...FULL} />
        <image source="kit_json.sparkle" width={40} height={40} horizontalCenter={0} verticalCenter={0} />
      </group>
      <image id="imgRed" source="commom_json.com_red" width={26} height={26} right={-8} top={-8} />
    </group>
    <image source="kit_json.sparkle" width={22} height={22} horizontalCenter={0} top={121} />
    <label id="labLevel" style="label" bold textColor={color.plum[700]} horizontalCenter={0} top={152} />
  </skin>,
);
