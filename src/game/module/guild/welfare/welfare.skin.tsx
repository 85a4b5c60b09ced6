import type { RowName } from '#engine';
import { type Children, color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { ScrollList, Tabs } from '#skins/panels';
import { RankingRoom, Ropes } from '#skins/ranking';
import { BEYOND, RoomHead } from '#skins/rooms';
import { CabinetRoom } from '../cabinet.tsx';

const A = 'assets/ui/places/donate/';
const WHOLE = { percentWidth: 100, percentHeight: 100 };

skin(
  'GuildWelfareTipsViewSkin',
  <skin>
    <CabinetRoom title="联盟福利">
      <Tabs id="tabBar" width={360} right={20} top={20} />
      <component
        id="viewStack"
        class="ViewStackEx"
        width={720}
        horizontalCenter={0}
        top={112}
        bottom={0}
        elementsContent={[{ t: 'GuildWelfarePanel' }, { t: 'GuildBuyPanel' }]}
      />
      <group horizontalCenter={0} bottom={22} height={44}>
        <rect fill={color.plum[900]} alpha={0.7} radius={22} {...FULL} />
        <label id="labFunds" style="label" bold textColor={color.white} left={24} right={24} top={11} />
      </group>
    </CabinetRoom>
  </skin>,
);

/** A gift in its drawer; a tap on it shows what it holds. */
const Gift = () => (
  <group id="grpGift" left={24} top={14} width={110} height={110} touchEnabled touchChildren={false}>
    <image source="assets/ui/places/guild/welfare.png" width={100} height={111} horizontalCenter={0} />
  </group>
);

/** Each covers two rows of the cabinet. */
const Rows = ({ row, bottom, children }: { row: RowName; bottom: number; children?: Children }) => (
  <skin {...WHOLE}>
    <ScrollList id="list" itemRenderer={row} left={-4} right={-4} top={-3} bottom={bottom} gap={4} />
    {children}
  </skin>
);

skin(
  'GuildWelfarePanelSkin',
  <Rows row="GuildWelfareList" bottom={176}>
    <label id="labEmpty" style="body" textColor={color.white} text="抽屉还是空的" horizontalCenter={0} top={280} />
    <Btn id="btnAll" kind="go" label="一键领取" horizontalCenter={0} bottom={84} width={300} />
  </Rows>,
);
skin('GuildBuyPanelSkin', <Rows row="GuildBuyList" bottom={84} />);

skin(
  'GuildWelfareListSkin',
  <skin height={172}>
    <image source={`${A}drawer.png`} {...FULL} />
    <Gift />
    <label id="labName" style="strong" textColor={role.text} left={156} top={32} />
    <group left={156} top={78} layout={{ type: 'horizontal', gap: 2 }}>
      <label id="labTime" style="label" bold textColor={color.blush[600]} />
      <label id="labText" style="label" textColor={role.textLong} />
    </group>
    <image id="imgRed" source="commom_json.com_red" width={22} height={22} right={22} top={14} />
  </skin>,
);

skin(
  'GuildBuyListSkin',
  <skin height={172}>
    <image id="imgDrawer" {...FULL} />
    <Gift />
    <label id="labName" style="strong" textColor={role.text} left={156} top={24} />
    <label id="labTimes" style="caption" textColor={role.textLong} left={156} top={64} />
    <group left={156} top={92} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
      <image source="assets/icon/item/guildFund.png" width={28} height={28} />
      <label id="labPrice" style="caption" textColor={role.textLong} />
    </group>
    <Btn id="btnBuy" kind="primary" size="s" label="购买" right={30} top={28} width={140} />
    <group id="grpLock" left={96} top={84}>
      <image source="kit_json.lock" width={40} height={40} />
    </group>
  </skin>,
);

const RANK = 'assets/ui/places/rank/';
const RUNG = { left: -14, top: -14, width: 438, height: 144 };

/** The banner of the busiest guild hangs before the moon, above the cup that it has won. */
skin(
  'GuildRankTipsViewSkin',
  <skin>
    <RankingRoom beside>
      <RoomHead ink={color.white} title="联盟排行" />
      <group id="grpFirst" width={280} height={745} horizontalCenter={-208} bottom={206} touchEnabled={false}>
        <image source="assets/ui/places/guild/banner.png" width={280} height={371} />
        <image id="imgFirst" width={166} height={166} horizontalCenter={0} top={60} />
        <image source="assets/ui/places/guild/rank.png" width={165} height={183} horizontalCenter={0} bottom={-8} />
      </group>
      <group right={12} top={0} bottom={0} width={410}>
        <Ropes left={0} top={BEYOND} bottom={BEYOND} />
        <scroller left={-14} right={-14} top={110} bottom={24}>
          <list
            id="list"
            itemRenderer="GuildRankList"
            layout={{ type: 'vertical', gap: 17, paddingLeft: 14, paddingTop: 8, paddingBottom: 30 }}
          />
        </scroller>
      </group>
    </RankingRoom>
  </skin>,
);

skin(
  'GuildRankListSkin',
  <skin width={410} height={112}>
    <image source={`${RANK}plain.png`} {...RUNG} />
    <image id="imgFirst" source={`${RANK}chosen.png`} {...RUNG} />
    <image id="imgPlace" width={56} height={66} left={13} top={22} />
    <label
      id="labPlace"
      size={30}
      bold
      textColor="#7A6BB5"
      fontFamily="title, syht"
      left={8}
      width={68}
      textAlign="center"
      verticalCenter={0}
    />
    <image id="imgHead" width={80} height={80} left={78} top={15} />
    <label id="labName" size={24} bold textColor={role.text} left={170} top={19} maxWidth={226} />
    <label id="labLevel" style="caption" textColor={role.textSoft} left={170} top={65} />
    <label id="labActive" size={20} bold textColor={color.blush[600]} right={18} top={64} />
  </skin>,
);
