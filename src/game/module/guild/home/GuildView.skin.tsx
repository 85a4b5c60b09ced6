import { color, FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { Field } from '#skins/fields';
import { RowGround, ScrollList, Tabs } from '#skins/panels';
import { BEYOND, Room, Wall } from '#skins/rooms';

const A = 'assets/ui/places/guild/';
const DARK = '#12352B';

/** A brass plate beside the banner. */
function Fact({ id, name, top, right }: { id: string; name: string; top: number; right?: boolean }) {
  return (
    <group width={172} height={100} top={top} {...(right ? { right: 20 } : { left: 20 })}>
      <image source={`${A}plaque.png`} {...FULL} />
      <label style="caption" textColor={role.textSoft} text={name} horizontalCenter={0} top={12} />
      <label id={id} size={32} bold textColor={role.text} horizontalCenter={0} top={38} />
    </group>
  );
}

/** A thing on the sideboard, with a drawer below that says what it leads to. */
function Door({ id, thing, name }: { id: string; thing: string; name: string }) {
  return (
    <group id={id} percentWidth={100 / 6} height={296} touchEnabled touchChildren={false}>
      <image source={`${A}${thing}.png`} width={110} height={122} horizontalCenter={0} top={0} />
      <label style="strong" size={24} textColor={role.text} text={name} horizontalCenter={0} top={169} />
    </group>
  );
}

skin(
  'GuildViewSkin',
  <skin>
    <Room ground={<Wall source={`${A}hall.jpg`} />}>
      <group id="grpHome" {...FULL}>
        <image source={`${A}banner.png`} width={344} height={456} horizontalCenter={0} top={104} />
        <group
          id="grpEmblem"
          width={216}
          height={216}
          anchorX={108}
          anchorY={108}
          horizontalCenter={0}
          top={160}
          touchEnabled
          touchChildren={false}
        >
          <image id="imgHead" {...FULL} />
        </group>
        <Fact id="labMembers" name="成员" top={190} />
        <Fact id="labActive" name="活跃度" top={296} />
        <Fact id="labRank" name="排名" top={190} right />
        <Fact id="labFunds" name="资金" top={296} right />
        <image id="imgFull" source="kit_json.tick" width={32} height={32} right={26} top={288} />
        <group horizontalCenter={0} top={394} width={500} height={90}>
          <image source={`${A}scroll.png`} {...FULL} />
          <label id="labName" size={30} bold textColor={role.text} horizontalCenter={0} top={25} />
        </group>

        <group id="btnCopy" horizontalCenter={0} verticalCenter={-68} height={40} touchEnabled touchChildren={false}>
          <rect fill={DARK} alpha={0.66} radius={20} {...FULL} />
          <group left={20} right={18} top={7} layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
            <image id="imgHighest" source="kit_json.star" width={24} height={24} />
            <label id="labLevel" style="caption" bold textColor="#FFE3A0" />
            <label id="labId" style="caption" textColor={color.white} />
            <image source={`${A}copy.png`} width={26} height={26} />
          </group>
        </group>

        <group left={24} right={24} bottom={304} height={176}>
          <image source="kit_json.glass" {...FULL} />
          <label style="strong" textColor={color.mint[700]} text="联盟公告" left={28} top={18} />
          <group id="btnNotice" left={0} top={-8} width={220} height={80} touchEnabled>
            <image source="kit_json.glyph_pen" width={30} height={30} left={142} top={27} />
          </group>
          <label id="labPresident" style="caption" textColor={role.textSoft} right={28} top={24} />
          <label id="labNotice" style="body" lineSpacing={12} textColor={role.text} left={28} right={28} top={60} />
        </group>
        <group id="grpWarn" left={24} right={24} bottom={488} visible={false}>
          <rect fill={color.plum[900]} alpha={0.84} radius={20} {...FULL} />
          <group
            left={24}
            right={24}
            top={14}
            bottom={14}
            layout={{ type: 'vertical', gap: 8, horizontalAlign: 'center' }}
          >
            <label
              id="labWarn"
              style="caption"
              lineSpacing={8}
              textColor={color.white}
              textAlign="center"
              percentWidth={100}
            />
            <label id="labTime" style="label" bold textColor="#FFE3A0" />
          </group>
        </group>

        <rect fill="#B8775A" left={0} right={0} bottom={BEYOND} height={2 - BEYOND} />
        <image source={`${A}sideboard.png`} left={0} right={0} bottom={0} />
        <group left={0} right={0} height={296} bottom={0} layout={{ type: 'horizontal', gap: 0 }}>
          <Door id="btnMembers" thing="members" name="成员" />
          <Door id="btnDonate" thing="donate" name="捐献" />
          <Door id="btnWelfare" thing="welfare" name="福利" />
          <Door id="btnRank" thing="rank" name="排行" />
          <Door id="btnFunds" thing="funds" name="资金" />
          <Door id="btnShop" thing="shop" name="商店" />
        </group>
      </group>

      <component id="search" class="GuildSearch" {...FULL} />
      <button id="btnClose" skinName="BackBtnSkin" left={8} top={16} />
      <component id="ruleBtn" class="RuleBtn" left={8} top={96} />
    </Room>
  </skin>,
);

skin(
  'GuildSearchSkin',
  <skin>
    <rect fill={DARK} alpha={0.5} left={0} right={0} top={BEYOND} bottom={BEYOND} />
    <group width={672} horizontalCenter={0} top={108} bottom={0}>
      <Tabs id="tabBar" width={564} left={108} top={0} />
      <group left={0} right={0} top={90} height={80}>
        <Field id="editStr" prompt="联盟名字或编号" maxChars={12} left={0} right={168} top={0} />
        <RoundBtn id="btnClear" glyph="close" right={174} top={0} />
        <Btn id="btnSeek" kind="primary" size="s" label="查找" right={0} top={0} width={156} />
      </group>
      <label id="labTitle" style="strong" textColor={color.white} left={8} top={196} />
      <Btn id="btnRefresh" kind="plain" size="s" label="换一批" right={0} top={180} width={156} />
      <ScrollList id="list" itemRenderer="GuildList" left={-24} right={-24} top={268} bottom={176} />
      <label id="labEmpty" style="body" textColor={color.white} horizontalCenter={0} top={420} />
      <Btn id="btnFound" kind="go" label="创建联盟" right={0} bottom={48} width={260} />
      <label id="labLeader" style="caption" lineSpacing={8} textColor="#CFEBD6" left={8} bottom={62} />
    </group>
  </skin>,
);

skin(
  'GuildListSkin',
  <skin height={148}>
    <RowGround />
    <image id="imgHead" width={96} height={96} left={20} verticalCenter={0} />
    <label id="labName" style="strong" textColor={role.text} left={134} top={22} />
    <label id="labInfo" style="caption" textColor={role.textLong} left={134} top={62} />
    <label id="labNotice" style="caption" textColor={role.textSoft} left={134} top={98} maxWidth={370} />
    <Btn id="btnJoin" kind="go" size="s" label="申请" right={18} verticalCenter={0} width={132} />
    <Btn id="btnCancel" kind="plain" size="s" label="撤回" right={18} verticalCenter={0} width={132} />
    <label id="labAsked" style="label" textColor={role.textDisabled} text="已申请" right={48} verticalCenter={0} />
  </skin>,
);
