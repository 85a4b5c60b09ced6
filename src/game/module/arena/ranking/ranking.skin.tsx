import { color, FULL, role, skin } from '#engine/skin';
import { Tabs } from '#skins/panels';
import { NobodyYet, OutfitPanels, RANK_INK, RankingRoom, Ropes, SeeOutfit } from '#skins/ranking';

const A = 'assets/ui/places/rank/';
const NUMBER = { fontFamily: 'title, syht', horizontalCenter: 0, verticalCenter: 0 } as const;

/** One outfit for each theme. */
const ThemeTabs = ({ bottom }: { bottom: number }) => (
  <group id="grpTabBar" horizontalCenter={0} bottom={bottom} width={360} height={72}>
    <Tabs id="tabBar2" width={360} items={['主题一', '主题二']} />
  </group>
);

skin(
  'ArenaRankViewSkin',
  <skin>
    <RankingRoom beside>
      <group id="grpTitle" left={0} top={0} touchEnabled={false}>
        <label style="title" textColor={color.white} text="排行榜" left={96} top={32} />
        <group id="grpTime" left={16} top={116} width={272} height={64} visible={false}>
          <rect fill={RANK_INK} alpha={0.66} radius={20} {...FULL} />
          <label id="labTime" style="caption" textColor={color.white} horizontalCenter={0} verticalCenter={0} />
        </group>
      </group>
      <SeeOutfit />
      <group id="grpRight" right={12} top={0} bottom={0} width={410}>
        <group right={4} top={16} width={400}>
          <Tabs id="tabBar" width={400} items={['赛季榜', '上周榜']} />
        </group>
        <Ropes left={0} top={92} bottom={60} />
        <group id="grpTabBar1" left={0} right={0} top={100} height={64}>
          <Tabs id="tabBar1" width={340} horizontalCenter={0} items={['上赛季', '本赛季']} />
        </group>
        <scroller id="scroller" left={-14} right={-14} top={184} bottom={154}>
          <list
            id="list"
            itemRenderer="ArenaRankList"
            layout={{ type: 'vertical', gap: 17, paddingLeft: 14, paddingTop: 4, paddingBottom: 30 }}
          />
        </scroller>
        <NobodyYet />
        <component id="eMyRankBase" class="ArenaRankList" left={0} bottom={24} />
      </group>
      <group id="grpDetails" {...FULL} visible={false}>
        <OutfitPanels>
          <ThemeTabs bottom={-90} />
        </OutfitPanels>
        <label style="caption" textColor={RANK_INK} text="点击空白处返回" horizontalCenter={0} bottom={130} />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </RankingRoom>
  </skin>,
);

skin(
  'ArenaDetailsTipsViewSkin',
  <skin>
    <RankingRoom>
      <OutfitPanels>
        <ThemeTabs bottom={45} />
      </OutfitPanels>
      <button id="btnBack" skinName="BackBtnSkin" left={8} bottom={40} />
    </RankingRoom>
  </skin>,
);

skin(
  'ArenaRankListSkin',
  <skin width={410} height={112}>
    <image id="imgBg1" source={`${A}plain.png`} left={-14} top={-14} width={438} height={144} />
    <image id="imgBg2" source={`${A}own.png`} left={-14} top={-14} width={438} height={144} visible={false} />
    <image id="imgBg" source={`${A}chosen.png`} left={-14} top={-14} width={438} height={144} />
    <image id="imgRank" width={56} height={69} left={13} top={22} />
    <group id="grpRank" left={8} top={0} width={68} height={112}>
      <label id="labRank" size={30} bold textColor="#7A6BB5" {...NUMBER} />
    </group>
    <group id="grpRank1" left={2} top={0} width={76} height={112}>
      <label id="labRank1" size={18} bold horizontalCenter={0} verticalCenter={0} />
    </group>
    <component id="roleHeadCom" class="RoleHeadCom" left={74} top={14} scaleX={0.35} scaleY={0.35} />
    <label id="labRoleName" size={24} bold textColor={role.text} left={166} top={18} maxWidth={230} />
    <label id="labStrength" style="caption" textColor={color.blush[600]} left={166} top={66} />
    <image id="imgDanDi" width={92} height={40} right={10} top={54} />
    <group
      width={92}
      height={51}
      right={10}
      top={48}
      layout={{ type: 'horizontal', gap: 2, horizontalAlign: 'center', verticalAlign: 'middle' }}
    >
      <image id="imgDanLevel" width={50} height={51} />
      <label id="labDanLevel" size={22} bold textColor={role.text} />
    </group>
    <image id="imgEff" source="kit_json.sparkle" width={26} height={26} right={14} top={8} />
  </skin>,
);
