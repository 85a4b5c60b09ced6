import { color, FULL, role, skin } from '#engine/skin';
import { Btn, SideBtn } from '#skins/buttons';
import { Room } from '#skins/rooms';

const A = 'assets/ui/places/arena/';
const INK = '#54243F';
/** The rail before the steps stands so high above the lower edge; the opponents are below it. */
const RAIL = 524;

/** A theme of the week, on a golden sun. */
const Theme = ({ id, clip, x }: { id: string; clip: string; x: number }) => (
  <group horizontalCenter={x} bottom={RAIL + 356} width={110} height={168} touchEnabled={false} touchChildren={false}>
    <image id={id} {...FULL} />
    <component id={clip} class="MovieClipSetter" playOnAdd={false} width={150} height={150} left={-20} top={-20} />
  </group>
);

const Count = ({ name, id, top }: { name: string; id: string; top: number }) => (
  <group left={24} top={top} layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
    <label style="label" bold={false} textColor={role.textSoft} text={name} />
    <label id={id} size={26} bold textColor={role.text} />
  </group>
);

skin(
  'ArenaViewSkin',
  <skin>
    <Room
      ground={
        <>
          <rect fill="#C58BA8" {...FULL} />
          {/* At its sides it goes on as in a mirror. */}
          <group id="grpSky" width={720} height={1560}>
            <image id="imgSkyLeft" x={0} scaleX={-1} width={720} height={1560} />
            <image id="imgSkyRight" x={1440} scaleX={-1} width={720} height={1560} />
            <image id="eBgImage" width={720} height={1560} />
          </group>
        </>
      }
    >
      <group id="grpPosition" horizontalCenter={0} bottom={RAIL + 88} touchEnabled={false} />
      <Theme id="imgTheme1" clip="mcAttr1" x={-127} />
      <Theme id="imgTheme2" clip="mcAttr2" x={127} />

      <button id="btnBack" skinName="BackBtnSkin" left={8} top={80} />
      <label style="title" textColor={INK} text="时尚天梯" left={96} top={94} />
      <label id="labSeasonTime" style="caption" textColor={INK} left={262} top={109} />

      <group id="grpRank" left={12} top={178} width={172} height={300} touchEnabled touchChildren={false}>
        <image source={`${A}pennant.png`} left={-20} top={-4} width={212} height={320} />
        <component id="eDanBase" class="ArenaDanList" horizontalCenter={0} top={26} />
        <group horizontalCenter={0} top={206} layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
          <label id="labPlace" style="label" textColor="#FFE49A" text="排名" visible={false} />
          <label id="labRank" size={28} bold textColor="#FFE49A" />
        </group>
      </group>
      <group right={6} top={176} layout={{ type: 'vertical', gap: 8, horizontalAlign: 'center' }}>
        <SideBtn id="btnRecord" emblem="story" label="记录" />
        <SideBtn id="btnRank" emblem="rank" label="排行" />
        <SideBtn id="btnShop" emblem="store" label="商店" />
      </group>

      <group left={0} right={0} bottom={RAIL - 16} height={80}>
        <image source={`${A}rail.png`} {...FULL} />
        <group width={720} horizontalCenter={0} height={64}>
          <group left={24} top={0} height={64} layout={{ type: 'horizontal', gap: 14, verticalAlign: 'middle' }}>
            <label id="labRoleName" style="strong" textColor={INK} maxWidth={150} />
            <label style="label" bold={false} textColor={INK} text="搭配实力" />
            <label id="labStrength" size={30} bold textColor={color.blush[600]} />
          </group>
          <group id="grpRefresh" right={0} top={0} width={340} height={64}>
            <group right={176} top={0} height={64} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
              <label id="labFreeRefresh" style="caption" textColor={INK} />
              <group id="eRefreshConsumeGroup" layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
                <image id="imgRefresh" width={34} height={34} />
                <label id="labRefresh" style="label" bold textColor={INK} />
              </group>
            </group>
            <Btn id="btnRefresh" kind="plain" size="s" label="换一批" right={12} verticalCenter={0} width={150} />
          </group>
        </group>
      </group>

      <group id="eChallengeGroup" left={0} right={0} bottom={114} height={398}>
        <scroller id="scrChallenge" left={0} right={0} top={0} height={398}>
          <list id="eList" layout={{ type: 'horizontal', gap: 6 }} itemRenderer="ArenaEnemyList" />
        </scroller>
      </group>
      <group id="eSettlementGroup" left={0} right={0} bottom={78} height={440} touchEnabled={false}>
        <image source={`${A}clouds.png`} horizontalCenter={0} top={0} width={960} height={440} />
        <label style="strong" textColor={INK} text="正在数掌声。先别鼓，会数乱。" horizontalCenter={0} top={214} />
        <label id="labSettlementTime" size={34} bold textColor={color.blush[600]} horizontalCenter={0} top={264} />
      </group>

      <group left={0} right={0} bottom={0} height={108}>
        <image source="kit_json.foot" left={0} right={0} top={0} bottom={-60} />
        <group width={720} horizontalCenter={0} height={108}>
          <Count name="挑战次数" id="labChallengeTimes" top={16} />
          <Count name="奖励次数" id="labRewardNum" top={56} />
          <group id="imgAddChallenge" left={186} top={0} width={72} height={72} touchEnabled touchChildren={false}>
            <image source="kit_json.plus" horizontalCenter={0} verticalCenter={0} />
          </group>
          <group id="grpFast" left={256} top={12} width={206} height={84} touchEnabled touchChildren={false}>
            <image source="kit_json.check_off" width={44} height={44} left={8} verticalCenter={0} />
            <image id="imgFast" source="kit_json.check_on" width={44} height={44} left={8} verticalCenter={0} />
            <label style="body" textColor={role.text} text="快速挑战" left={62} verticalCenter={-1} />
          </group>
          <Btn id="btnMyClothes" kind="primary" label="我的搭配" right={20} verticalCenter={0} width={224} />
        </group>
        <group id="grpFastTips" horizontalCenter={64} top={-42} width={372} height={86} touchEnabled={false}>
          <image source={`${A}hint.png`} {...FULL} />
          <label style="label" textColor={INK} text="走累了？勾上，直接看结果。" horizontalCenter={0} top={14} />
        </group>
      </group>
    </Room>
  </skin>,
);

skin(
  'ArenaDanListSkin',
  <skin width={136} height={176}>
    <image id="imgDanLevel" width={136} height={140} />
    <label id="labDanLevel" size={30} fontFamily="title, syht" textColor="#FFF4DC" horizontalCenter={0} top={140} />
  </skin>,
);

skin(
  'ArenaEnemyListSkin',
  <skin width={227} height={398}>
    <image id="imgBg" {...FULL} />
    <component id="roleCom" class="RoleHeadCom" horizontalCenter={0} top={32} scaleX={0.56} scaleY={0.56} />
    <image id="imaDan" width={74} height={76} left={16} top={108} touchEnabled={false} />
    <group id="imgSee" width={88} height={88} right={2} top={10} touchEnabled touchChildren={false}>
      <image source="kit_json.round_light" width={48} height={48} horizontalCenter={6} verticalCenter={-6} />
      <image source="kit_json.glyph_search" width={26} height={26} horizontalCenter={6} verticalCenter={-7} />
    </group>
    <image id="imgName" width={186} height={34} horizontalCenter={0} top={180} />
    <label id="labName" size={22} bold textColor={role.text} horizontalCenter={0} top={185} maxWidth={186} />
    <group horizontalCenter={0} top={214} height={34} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
      <label id="labPlace" style="caption" textColor={role.textSoft} text="排名" />
      <label id="labDanRank" size={22} bold />
    </group>
    <group horizontalCenter={0} top={250} height={40} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
      <label style="caption" textColor={role.textSoft} text="实力" />
      <label id="labStrength" size={30} bold />
    </group>
    <image id="imgWord" width={184} height={64} horizontalCenter={0} top={304} />
    <image id="imgCaption" width={140} height={40} horizontalCenter={0} top={315} />
  </skin>,
);
