import { color, FULL, opacity, role, skin } from '#engine/skin';

/** Below her on the stage; a contest without a show has its result in the middle of a wreath. */
skin(
  'PVEResuleTipsViewSkin',
  <skin>
    <group id="grpAlone" {...FULL}>
      <component class="Shade" depth={opacity.veil} />
      <image id="imgYuan" horizontalCenter={0} bottom={400} />
      <label style="body" textColor="#FFE3D6" text="点击继续" horizontalCenter={0} bottom={40} />
    </group>
    <group id="grpResult" {...FULL} touchEnabled={false} touchChildren={false}>
      <image id="imgResult" horizontalCenter={0} bottom={324} width={620} height={130} />
      <component
        id="effWin"
        class="MovieClipSetter"
        effectSource="eff_reward"
        playOnAdd={false}
        horizontalCenter={0}
        bottom={330}
        width={560}
        height={320}
      />
      <group horizontalCenter={0} bottom={104} width={640} height={188}>
        <image source="kit_json.card_raised" {...FULL} />
        <list id="list" itemRenderer="MatchTrialBattleTipsList" left={0} top={0} width={430} height={188} />
        <rect fill={color.gold[300]} left={432} top={36} width={2} bottom={36} />
        <label style="label" bold={false} textColor={role.textSoft} text="需要评分" left={462} top={58} />
        <label id="labScore" size={38} bold textColor={role.textLong} left={462} top={94} />
      </group>
    </group>
  </skin>,
);

skin(
  'PVEResuleTipsListSkin',
  <skin width={430} height={188}>
    <component id="head" class="RoleHeadCom" left={18} verticalCenter={0} scaleX={0.62} scaleY={0.62} />
    <label id="labName" style="strong" textColor={role.text} left={164} top={34} />
    <image id="imgAttr" width={52} height={52} left={160} top={86} />
    <label id="labPower" size={60} bold textColor={color.blush[600]} left={222} top={78} />
  </skin>,
);
