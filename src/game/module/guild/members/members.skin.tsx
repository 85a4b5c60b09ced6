import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Switch } from '#skins/fields';
import { Answers, Popup } from '#skins/frames';
import { EmptyState, RowGround, ScrollList } from '#skins/panels';
import { BEYOND, Room, RoomHead } from '#skins/rooms';

const A = 'assets/ui/places/members/';

skin(
  'GuildMemerTipsViewSkin',
  <skin>
    <Room ground={<image source={`${A}wall.jpg`} {...FULL} />}>
      <scroller id="scroller" width={720} horizontalCenter={0} top={322} bottom={132}>
        <list id="list" itemRenderer="GuildMemerList" layout={{ type: 'vertical' }} />
      </scroller>

      <group id="grpApproval" width={720} horizontalCenter={0} top={98} height={212}>
        <image id="imgWaiting" width={688} height={212} left={16} />
        <image source={`${A}bell.png`} width={96} height={84} right={10} top={-14} />
        <label id="labWaiting" style="strong" textColor={role.text} left={444} top={36} />
        <Btn id="btnApproval" kind="go" label="审批" left={440} top={82} width={232} />
      </group>

      <RoomHead title="联盟成员" backId="btnBack" />
      <label id="labOnline" style="label" textColor={color.plum[700]} right={134} top={46} />
      <label id="labCount" style="label" bold textColor={role.text} right={24} top={46} />

      <image source={`${A}bench.png`} left={0} right={0} bottom={BEYOND} height={150 - BEYOND} />
      <label
        id="labTime"
        style="caption"
        bold
        textColor={color.plum[900]}
        horizontalCenter={0}
        bottom={134}
        visible={false}
      />
      <group
        width={680}
        horizontalCenter={0}
        bottom={26}
        height={80}
        layout={{ type: 'horizontal', gap: 10, horizontalAlign: 'justify' }}
      >
        <Btn id="btnRemove" kind="plain" size="s" label="移除" />
        <Btn id="btnSet" kind="plain" size="s" label="设副会长" />
        <Btn id="btnHand" kind="plain" size="s" label="转让会长" />
        <Btn id="btnDismiss" kind="plain" size="s" label="解散" />
        <Btn id="btnCancel" kind="primary" size="s" label="取消解散" />
        <Btn id="btnQuit" kind="plain" size="s" label="退出联盟" />
        <Btn id="btnOk" kind="primary" size="s" label="确定" />
      </group>
    </Room>
  </skin>,
);

skin(
  'GuildMemerListSkin',
  <skin width={720} height={133}>
    <image source={`${A}rail.png`} width={720} height={54} />
    <group id="grpCoat">
      <image source={`${A}coat_shadow.png`} left={20} top={18} />
      <image id="imgCoat" width={116} height={116} left={15} top={13} />
    </group>
    <component id="roleCom" class="RoleHeadCom" scaleX={0.35} scaleY={0.35} left={139} top={31} />
    <label id="labName" style="strong" size={24} textColor={role.text} left={238} top={38} />
    <label id="labActive" style="caption" textColor={color.plum[700]} left={238} top={76} />
    <group id="grpPos" right={20} top={28} width={150} height={48}>
      <image id="imgPlate" right={26} top={6} width={118} height={34} />
      <label id="labPos" style="caption" bold textColor={color.plum[700]} right={50} top={12} />
      <image id="imgPos" width={38} height={45} right={0} top={0} />
    </group>
    <label id="labTime" style="caption" bold right={24} top={80} />
    <Btn id="btnRemove" kind="primary" size="s" label="移除" right={16} top={44} width={120} />
    <group id="btnTick" right={20} top={56} width={80} height={72} touchEnabled touchChildren={false}>
      <image source="kit_json.check_off" horizontalCenter={0} verticalCenter={0} />
      <image id="imgTick" source="kit_json.check_on" horizontalCenter={0} verticalCenter={0} />
    </group>
  </skin>,
);

skin(
  'GuildApprovalTipsViewSkin',
  <skin>
    <Popup height={980} dismiss>
      <label style="body" textColor={role.textLong} text="加入需要审批" left={52} top={151} />
      <Switch id="tbMode" right={44} top={124} />
      <ScrollList id="list" itemRenderer="GuildApprovalList" left={16} right={16} top={212} bottom={150} />
      <EmptyState
        id="grpEmpty"
        text="玻璃后面一个人也没有"
        emblem="friend"
        horizontalCenter={0}
        top={330}
        visible={false}
      />
      <group id="grpButtons" {...FULL}>
        <Answers no={['btnRefuse', '全部拒绝']} yes={['btnAllow', '全部同意']} />
      </group>
    </Popup>
  </skin>,
);

skin(
  'GuildApprovalListSkin',
  <skin height={128}>
    <RowGround />
    <component id="roleCom" class="RoleHeadCom" scaleX={0.36} scaleY={0.36} left={12} verticalCenter={0} />
    <label id="labName" style="strong" size={24} textColor={role.text} left={112} top={22} />
    <label id="labPro" style="caption" textColor={role.textSoft} left={112} top={58} />
    <label id="labTime" style="caption" left={112} top={88} />
    <Btn id="btnRefuse" kind="plain" size="s" label="拒绝" right={128} verticalCenter={0} width={104} />
    <Btn id="btnAgree" kind="go" size="s" label="同意" right={14} verticalCenter={0} width={104} />
  </skin>,
);
