import { color, FULL, role, skin } from '#engine/skin';
import { Tabs } from '#skins/panels';
import { NobodyYet, OutfitPanels, RANK_INK, RankingRoom, Ropes, SeeOutfit } from '#skins/ranking';

const A = 'assets/ui/places/rank/';

skin(
  'TowerRankViewSkin',
  <skin>
    <RankingRoom beside>
      <group id="grpTitle" left={92} top={28} touchEnabled={false}>
        <image id="imgTitle" width={200} height={56} />
      </group>
      <SeeOutfit />
      <group id="grpRight" right={12} top={0} bottom={0} width={410}>
        <group right={4} top={16} width={400}>
          <Tabs id="tabBar" width={400} items={['大家', '好友']} />
        </group>
        <Ropes left={0} top={92} bottom={60} />
        <scroller left={-14} right={-14} top={110} bottom={154}>
          <list
            id="list"
            itemRenderer="TowerRankList"
            layout={{ type: 'vertical', gap: 17, paddingLeft: 14, paddingTop: 8, paddingBottom: 30 }}
          />
        </scroller>
        <NobodyYet />
        <component id="eMyRankBase" class="TowerRankList" left={0} bottom={24} />
      </group>
      <group id="grpDetails" {...FULL} visible={false}>
        <OutfitPanels />
        <label style="caption" textColor={RANK_INK} text="点击空白处返回" horizontalCenter={0} bottom={122} />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </RankingRoom>
  </skin>,
);

skin(
  'TowerRankListSkin',
  <skin width={410} height={112} states={['up', 'down']}>
    <image source={`${A}plain.png`} left={-14} top={-14} width={438} height={144} />
    <image id="imgOwn" source={`${A}own.png`} left={-14} top={-14} width={438} height={144} visible={false} />
    <image source={`${A}chosen.png`} left={-14} top={-14} width={438} height={144} only="down" />
    <image id="imgRank" width={56} height={69} left={13} top={22} />
    <group left={8} top={0} width={68} height={112}>
      <label
        id="labRank"
        size={30}
        bold
        textColor="#7A6BB5"
        fontFamily="title, syht"
        horizontalCenter={0}
        verticalCenter={0}
      />
    </group>
    <component id="roleHeadCom" class="RoleHeadCom" left={74} top={14} scaleX={0.35} scaleY={0.35} />
    <label id="labName" size={24} bold left={166} top={19} maxWidth={230} />
    <label id="labFloor" size={20} bold textColor={color.blush[600]} left={166} top={64} />
    <label id="labTime" style="caption" textColor={role.textSoft} right={16} top={65} />
    <label id="labNone" style="label" textColor="#FFE49A" left={166} top={62} />
  </skin>,
);
