import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/story/';
const open = { only: ['clothes', 'runDetails'] };

/** A stop on the way through a chapter. It unfolds into its card. */
skin(
  'PlotListSkin',
  <skin width={720} height={176} states={['dialogue', 'clothes', 'runDetails']}>
    <image id="imgSight" width={250} height={202} />
    <image id="imgDown" y={120} {...open} />
    <group id="grpBud" touchEnabled={false} touchChildren={false} />
    <group id="grpRibbon" x={0} y={-60} width={720} height={176}>
      <image id="imgRibbon" />
    </group>
    {/* Behind the name of her stop. */}
    <group id="grpHer" x={0} y={0} touchEnabled={false} touchChildren={false} />
    <group id="grpInfo" y={52} width={180} height={150}>
      <image id="imgStop" horizontalCenter={0} verticalCenter={-11} />
      <group id="eFinishGroup" x={122} y={4} width={38} height={38}>
        <image source={`${A}flag.png`} {...FULL} />
      </group>
      <group id="imgNew" x={124} y={-4} width={56} height={30}>
        <image source="kit_json.flag_new" {...FULL} />
        <label style="caption" bold textColor={color.mint[900]} text="新" horizontalCenter={0} verticalCenter={-1} />
      </group>
      <group horizontalCenter={0} width={180} top={112} height={36}>
        <rect fill={color.white} alpha={0.94} radius={18} {...FULL} />
        <label id="eTitleLabel" style="label" bold textColor={role.text} horizontalCenter={0} top={6} maxWidth={168} />
      </group>
    </group>
    <group id="grpLock" y={172} width={240} height={36} touchEnabled={false}>
      <rect fill={color.plum[700]} radius={18} {...FULL} />
      <label id="labLock" style="caption" textColor={color.white} horizontalCenter={0} verticalCenter={-1} />
    </group>

    <group id="grpCard" left={24} right={24} y={236} height={252} {...open} touchEnabled>
      <image source="kit_json.card_raised" {...FULL} />
      <group
        left={28}
        right={28}
        top={20}
        height={44}
        layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}
      >
        <group height={36}>
          <image id="imgType" {...FULL} />
          <label id="eTypeLabel" style="label" textColor={color.white} left={16} right={16} verticalCenter={-1} />
        </group>
        <label id="eChapterLabel" style="heading" textColor={role.text} />
        <label id="labName" style="heading" textColor={role.text} />
      </group>
      <label id="labDes" style="body" size={22} textColor={role.textLong} left={28} right={28} top={78} />

      <group
        left={28}
        right={28}
        bottom={24}
        height={96}
        only="clothes"
        layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}
      >
        <group id="grpRecommend" width={180} height={92}>
          <image source="kit_json.well" {...FULL} />
          <image id="imgAttr" width={54} height={54} left={10} verticalCenter={0} />
          <label style="caption" textColor={role.textSoft} text="需要评分" left={72} top={14} />
          <label id="labRecommend" size={32} bold textColor={role.text} left={72} top={42} />
        </group>
        <group id="grpClothesRecommend" width={92} height={92} touchEnabled touchChildren={false}>
          <image id="imgGarmentGround" {...FULL} />
          <image id="imgGarment" width={66} height={66} horizontalCenter={0} top={4} />
          <label
            id="labClothesName"
            style="caption"
            size={18}
            textColor={role.text}
            horizontalCenter={0}
            bottom={4}
            maxWidth={92}
          />
          <image id="imgIsHave" source="kit_json.tick" width={32} height={32} right={-6} top={-6} />
        </group>
        <button id="grpTips" skinName="RoundBtnSkin" icon="kit_json.glyph_info" />
        <Btn id="btnCollocation" kind="primary" size="l" label="开始" percentWidth={100} />
      </group>

      <group left={28} right={28} bottom={24} height={112} only="runDetails">
        <label id="eTips1Label" style="label" textColor={role.text} left={0} top={0} />
        <component
          id="eProgress"
          class="ProgressBarEx"
          skinName="ProgressBarExSkin"
          bgSoure="kit_json.bar_track"
          thumbSoure="kit_json.bar_gold"
          left={0}
          width={380}
          top={42}
          height={24}
          slideDuration={0}
        />
        <label id="eTips2Label" style="label" bold textColor={role.text} left={0} top={78} />
        <label
          id="eTimeLabel"
          style="caption"
          textColor={role.textSoft}
          left={150}
          width={230}
          textAlign="right"
          top={80}
        />
        <Btn id="eSpeedBtn" kind="plain" label="加快进度" right={0} top={14} width={196} />
        <Btn id="eOkBtn" kind="go" label="完成" right={0} top={14} width={196} />
      </group>
    </group>
  </skin>,
);
