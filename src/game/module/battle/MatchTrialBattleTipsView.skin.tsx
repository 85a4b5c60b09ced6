import { color, FULL, role, skin } from '#engine/skin';
import { GoOn, Verdict } from '#skins/verdict';

skin(
  'PVEResuleTipsViewSkin',
  <skin>
    <Verdict ribbon={324} wreath={400} alone={<GoOn />}>
      <group horizontalCenter={0} bottom={104} width={640} height={188}>
        <image source="kit_json.card_raised" {...FULL} />
        <list id="list" itemRenderer="MatchTrialBattleTipsList" left={0} top={0} width={430} height={188} />
        <rect fill={color.gold[300]} left={432} top={36} width={2} bottom={36} />
        <label style="label" bold={false} textColor={role.textSoft} text="需要评分" left={462} top={58} />
        <label id="labScore" size={38} bold textColor={role.textLong} left={462} top={94} />
      </group>
    </Verdict>
  </skin>,
);

skin(
  'PVEResuleTipsListSkin',
  <skin width={430} height={188}>
    <component id="head" class="RoleHeadCom" left={18} verticalCenter={0} scaleX={0.62} scaleY={0.62} />
    <label id="labName" style="strong" textColor={role.text} left={178} top={34} />
    <image id="imgAttr" width={52} height={52} left={174} top={86} />
    <label id="labPower" size={60} bold textColor={color.blush[600]} left={236} top={78} />
  </skin>,
);
