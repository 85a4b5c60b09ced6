import { bind, type Children, color, FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { CheckBox, Field } from '#skins/fields';
import { ScrollList } from '#skins/panels';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/talk/';
const HEIGHT = 675;
/** Below the wire with its birds. */
const BELOW_WIRE = 66;
/** The window's ledge, on which one writes. */
const ROOF = 124;

/** The morning sky behind the wire: it slides up from the lower edge. */
function Sky({ children }: { children: Children }) {
  return (
    <>
      <rect id="touchBg" alpha={0} left={0} right={0} top={BEYOND} bottom={BEYOND} touchEnabled />
      <group id="grpInfo" left={0} right={0} height={HEIGHT} touchEnabled>
        <image source={`${A}sky.png`} left={0} right={0} top={-26} bottom={BEYOND} />
        <image source={`${A}wire.png`} left={0} right={0} height={60} top={-42} />
        {children}
        <RoundBtn id="btnClose" glyph="down" right={12} top={-10} />
      </group>
    </>
  );
}

skin(
  'ChatViewSkin',
  <skin states={['worldChat', 'guildChat', 'friendChat']}>
    <Sky>
      <component
        id="comChat"
        class="ComChatView"
        left={0}
        right={0}
        top={BELOW_WIRE}
        bottom={0}
        when={{ friendChat: { visible: false }, guildChat: { top: BELOW_WIRE + 44 } }}
      />
      <group left={0} right={0} top={BELOW_WIRE} bottom={0} only="friendChat">
        <ScrollList id="list" itemRenderer="ChatList" {...FULL} />
      </group>
      <group id="imgNoMsg" horizontalCenter={0} top={220} visible={false} only="friendChat">
        <image source={`${A}cat.png`} width={105} height={120} horizontalCenter={0} />
        <label
          style="body"
          textColor={color.plum[700]}
          text="电线上很安静，先去认识几个人吧"
          horizontalCenter={0}
          top={140}
        />
      </group>
      <CheckBox id="tbBtn" label="首页显示" right={24} top={52} only="guildChat" />
      <tabbar id="tabBar" left={28} top={-116} itemRenderer="ChatTab" layout={{ type: 'horizontal', gap: 6 }} />
    </Sky>
  </skin>,
);

skin(
  'FriendChatViewSkin',
  <skin>
    <Sky>
      <component id="comChat" class="ComChatView" left={0} right={0} top={BELOW_WIRE} bottom={0} />
      <group left={28} top={-116} height={170}>
        <image id="imgType" width={114} height={135} left={23} top={2} />
        <group left={10} top={100} height={66}>
          <image source={`${A}sign_wide.png`} {...FULL} />
          <label id="labName" style="strong" size={24} textColor={color.white} left={34} right={34} top={25} />
        </group>
      </group>
    </Sky>
  </skin>,
);

skin(
  'ChatTabSkin',
  <skin width={160} height={170} states={['up', 'down']}>
    <group id="grpBird" width={160} height={140}>
      <image source={`${A}notes.png`} width={34} height={41} left={138} top={2} rotation={10} only="down" />
      <image source={bind('data.picture')} width={114} height={135} left={23} top={2} only="up" />
      <image source={bind('data.singing')} width={114} height={135} left={23} top={2} only="down" />
    </group>
    <image source={`${A}sign.png`} width={140} height={66} left={10} top={100} only="up" />
    <image source={`${A}sign_on.png`} width={140} height={66} left={10} top={100} only="down" />
    <label
      text={bind('data.name')}
      style="strong"
      size={24}
      textColor={role.textSoft}
      left={10}
      width={140}
      textAlign="center"
      top={125}
      when={{ down: { textColor: color.white } }}
    />
  </skin>,
);

skin(
  'ComChatViewSkin',
  <skin>
    <scroller id="eScroller" left={0} right={0} top={0} bottom={ROOF}>
      <list id="list" layout={{ type: 'vertical', paddingTop: 14, paddingBottom: 14, horizontalAlign: 'justify' }} />
    </scroller>

    <group left={0} right={0} bottom={0} height={ROOF + 14}>
      <image source={`${A}roof.png`} left={0} right={0} top={0} bottom={BEYOND} />
      <image source={`${A}cat.png`} width={70} height={80} left={12} top={36} />
      <Field id="editStr" prompt="说点什么…" maxChars={60} left={92} right={192} top={34} />
      <Btn id="btnSend" kind="primary" label="发送" right={20} top={34} width={160} />
    </group>

    <group id="grpNewMsg" horizontalCenter={0} bottom={ROOF - 6} height={52} visible={false}>
      <rect fill={color.blush[600]} radius={26} {...FULL} />
      <group id="btnDown" left={0} right={52} height={52} touchEnabled touchChildren={false}>
        <label id="labNewMsg" style="label" bold textColor={color.white} left={28} right={12} top={15} />
      </group>
      <group id="btnCloseTips" right={0} width={52} height={52} touchEnabled touchChildren={false}>
        <image source="kit_json.glyph_close" width={24} height={24} horizontalCenter={0} verticalCenter={0} />
      </group>
    </group>
  </skin>,
);

skin(
  'ChatListSkin',
  <skin height={112} states={['up', 'down']}>
    <image id="imgBgItem" source="kit_json.card" {...FULL} />
    <group id="grpHead" left={18} top={18} width={76} height={76}>
      <component id="roleCom" class="RoleHeadCom" scaleX={0.36} scaleY={0.36} left={-6} top={-6} />
    </group>
    <label id="labName" style="strong" size={24} textColor={role.text} left={116} top={24} />
    <label id="labDes" style="label" textColor={role.textSoft} left={116} top={64} />
    <label id="labTime" style="caption" textColor={role.textSoft} right={24} top={26} />
  </skin>,
);
