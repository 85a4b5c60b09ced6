import { type Children, color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/chat/';
/** What lies behind a text is as large as that, and has no size of its own. */
const STRETCHED = { ...FULL, width: 0, height: 0 };
const STATES = ['custom', 'addSpeed', 'oneself', 'reply', 'thing', 'getItem', 'icon', 'clothes', 'tips', 'block'];
const GUEST = ['custom', 'addSpeed', 'clothes'];
const SLIP = ['clothes', 'icon'];

/** A slip of paper on the cloth. */
const Slip = ({ id, height, only, children }: { id?: string; height: number; only: string[]; children: Children }) => (
  <group id={id} width={640} height={height} only={only}>
    <image source={`${A}slip.png`} {...FULL} />
    {children}
  </group>
);

skin(
  'CustomerChatListSkin',
  <skin width={720} states={STATES} layout={{ type: 'vertical', gap: 20, horizontalAlign: 'center' }}>
    <label id="labMeasure" style="body" lineSpacing={12} visible={false} includeInLayout={false} />

    <group width={720} only={[...GUEST, 'oneself']}>
      <image id="imgGuest" width={76} height={76} left={18} top={0} only={GUEST} />
      <component id="head" class="RoleHeadCom" scaleX={0.3} scaleY={0.3} right={14} top={-4} only="oneself" />
      <group id="grpBubble" top={4} left={104} when={{ oneself: { left: Number.NaN, right: 104 } }}>
        <image source="kit_json.card" {...STRETCHED} when={{ oneself: { source: 'kit_json.choice_down' } }} />
        <group left={24} right={24} top={18} bottom={18}>
          <label id="labText" style="body" textColor={role.text} lineSpacing={12} />
          <group id="grpDots" width={150} height={30} visible={false} only="addSpeed">
            {Array.from({ length: 7 }, (_, i) => (
              <rect
                fill={color.blush[400]}
                radius={6}
                x={i * 22}
                y={10}
                width={12}
                height={12}
                includeInLayout={false}
              />
            ))}
          </group>
          <label id="labWait" style="body" textColor={role.textLong} only="addSpeed" />
        </group>
      </group>
      <Btn id="btnAdd" kind="go" size="s" label="加速" left={560} top={0} width={130} only="addSpeed" />
    </group>

    <group width={720} only="reply">
      <list
        id="listOptions"
        itemRenderer="CustomerChatStrList"
        virtual={false}
        right={24}
        top={0}
        layout={{ type: 'vertical', gap: 12, horizontalAlign: 'right' }}
      />
    </group>
    <group width={720} height={84} only="reply">
      <Btn id="btnReply" kind="primary" size="s" label="回复" right={24} width={170} />
      <Btn id="btnReplyAgain" kind="reward" size="s" label="重新回复" right={24} width={190} />
    </group>

    <Slip id="grpThing" height={320} only={['thing']}>
      <image id="imgThing" width={150} height={150} left={46} top={40} />
      <label id="labThing" style="heading" textColor={role.text} left={230} top={52} />
      <label id="labRemark" style="body" textColor={role.textLong} lineSpacing={10} left={230} top={104} width={360} />
      <group horizontalCenter={0} top={206} layout={{ type: 'horizontal', gap: 20 }}>
        <Btn id="btnReturn" kind="plain" width={240} />
        <Btn id="btnKeep" kind="primary" width={240} />
        <Btn id="btnRechoose" kind="reward" label="重新选择" width={240} />
      </group>
    </Slip>

    <Slip height={190} only={['getItem']}>
      <component id="slotGift" class="SlotItem" width={120} height={120} left={70} verticalCenter={0} />
      <Btn id="btnAccept" kind="go" label="收下" right={70} verticalCenter={0} width={240} />
    </Slip>

    <Slip id="grpSlip" height={460} only={SLIP}>
      <label style="heading" text="穿搭委托" horizontalCenter={0} top={28} />
      <image id="imgLine" left={40} top={72} width={560} height={60} />
      <list
        id="listWishes"
        itemRenderer="CustomerWishList"
        horizontalCenter={0}
        top={116}
        layout={{ type: 'horizontal', gap: 8 }}
      />
      <Btn id="btnOutfit" kind="primary" size="l" label="去搭配" horizontalCenter={0} top={330} width={360} />
      <Btn id="btnRematch" kind="reward" size="l" label="重新搭配" horizontalCenter={0} top={330} width={360} />
    </Slip>

    <group width={720} only={['tips', 'block']}>
      <group horizontalCenter={0}>
        <rect
          fill={color.white}
          alpha={0.8}
          radius={22}
          {...FULL}
          when={{ block: { fill: color.plum[700], alpha: 0.7 } }}
        />
        <label
          id="labTips"
          style="label"
          textColor={color.plum[500]}
          left={22}
          right={22}
          top={9}
          bottom={9}
          only="tips"
        />
        <label
          id="labBlock"
          style="label"
          textColor={color.white}
          left={22}
          right={22}
          top={9}
          bottom={9}
          only="block"
        />
      </group>
    </group>
  </skin>,
);

skin(
  'CustomerChatStrListSkin',
  <skin>
    <image source="kit_json.choice" {...STRETCHED} />
    <image id="imgSelect" source="kit_json.choice_down" {...STRETCHED} visible={false} />
    <label id="labMeasure" style="body" visible={false} includeInLayout={false} />
    <label id="labText" style="body" textColor={role.text} left={30} right={30} top={20} bottom={20} />
  </skin>,
);

skin(
  'CustomerWishListSkin',
  <skin width={180} height={220}>
    <group id="container" width={180} height={220}>
      <image source="kit_json.slot_empty" width={132} height={132} horizontalCenter={0} />
      <image id="imgWish" width={104} height={104} horizontalCenter={0} top={14} />
      <label id="labName" style="label" bold textColor={role.text} horizontalCenter={0} top={142} />
      <label id="labMarks" style="caption" textColor={color.blush[700]} horizontalCenter={0} top={174} />
    </group>
  </skin>,
);
