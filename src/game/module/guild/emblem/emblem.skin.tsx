import { type Children, color, FULL, role, size, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Field } from '#skins/fields';
import { Answers, Popup } from '#skins/frames';
import { Tabs } from '#skins/panels';
import { BEYOND, Room, RoomHead } from '#skins/rooms';

const A = 'assets/ui/places/guild/';
const WHOLE = { percentWidth: 100, percentHeight: 100 };
/** Its seams stay with what is sewn on it: on a higher screen there is more denim between the hem and the waistband. */
const JacketRoom = ({ children }: { children: Children }) => (
  <Room ground={<rect fill="#6079BF" {...FULL} />}>
    <image source={`${A}denim.jpg`} left={0} right={0} top={BEYOND} height={size.stage.maxH - BEYOND} />
    <image source={`${A}waistband.png`} left={0} right={0} bottom={BEYOND} />
    {children}
  </Room>
);

/** The woven label on which the guild's name is written. */
function NameLabel({ top }: { top: number }) {
  return (
    <group horizontalCenter={0} top={top} width={476} height={108}>
      <image source={`${A}label.png`} {...FULL} />
      <input
        id="editStr"
        size={32}
        bold
        textColor={role.text}
        prompt="给联盟取个名字"
        maxChars={7}
        textAlign="center"
        left={60}
        right={60}
        top={22}
        bottom={22}
      />
      <image source="kit_json.glyph_pen" right={46} top={38} touchEnabled={false} />
    </group>
  );
}

skin(
  'GuildFoundTipsViewSkin',
  <skin>
    <JacketRoom>
      <RoomHead ink={color.white} title="创建联盟" />
      <image source={`${A}pins.png`} width={130} height={120} right={22} top={14} />
      <component id="choice" class="EmblemChoice" width={720} horizontalCenter={0} top={130} bottom={142} />
      <NameLabel top={572} />
      <Btn id="btnFound" kind="primary" size="l" icon="" label="" horizontalCenter={0} bottom={18} width={420} />
    </JacketRoom>
  </skin>,
);

skin(
  'EmblemChoiceSkin',
  <skin width={720}>
    <group horizontalCenter={0} top={66} width={340} height={340}>
      <image id="imgHead" width={340} height={340} />
    </group>
    <image source={`${A}sewing.png`} width={300} height={150} left={352} top={336} />
    <scroller left={0} right={0} top={574} bottom={0}>
      <list
        id="list"
        itemRenderer="GuildAvatarList"
        requireSelection
        layout={{
          type: 'tile',
          requestedColumnCount: 4,
          paddingLeft: 36,
          horizontalGap: 1,
          verticalGap: -18,
        }}
      />
    </scroller>
  </skin>,
);

skin(
  'GuildAvatarListSkin',
  <skin width={160} height={155} states={['up', 'down']}>
    <image source={`${A}chalk.png`} width={155} height={155} left={2} only="down" />
    <image id="imgHead" width={126} height={126} left={17} top={14} />
    <image id="imgUsed" source="kit_json.tick" width={34} height={34} right={12} top={10} />
  </skin>,
);

skin(
  'GuildInfoTipsViewSkin',
  <skin>
    <JacketRoom>
      <RoomHead ink={color.white} title="联盟信息" />
      <Tabs id="tabBar" width={330} right={20} top={22} />
      <component
        id="viewStack"
        class="ViewStackEx"
        width={720}
        horizontalCenter={0}
        top={130}
        bottom={0}
        elementsContent={[{ t: 'GuildChangeNamePanel' }, { t: 'GuildChangeAvatarPanel' }]}
      />
      <label id="labFunds" style="caption" bold textColor={color.white} left={98} top={84} />
    </JacketRoom>
  </skin>,
);

/** What the change costs, and the button that makes it. */
const Change = () => (
  <group horizontalCenter={0} bottom={18} layout={{ type: 'horizontal', gap: 18, verticalAlign: 'middle' }}>
    <group layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
      <image source="assets/icon/item/guildFund.png" width={40} height={40} />
      <label id="labPrice" style="label" bold textColor={color.white} />
    </group>
    <Btn id="btnChange" kind="primary" label="修改" width={260} />
  </group>
);

skin(
  'GuildChangeNamePanelSkin',
  <skin {...WHOLE}>
    <image id="imgHead" width={340} height={340} horizontalCenter={0} top={66} />
    <NameLabel top={442} />
    <Change />
  </skin>,
);

skin(
  'GuildChangeAvatarPanelSkin',
  <skin {...WHOLE}>
    <component id="choice" class="EmblemChoice" left={0} right={0} top={0} bottom={142} />
    <Change />
  </skin>,
);

skin(
  'GuildNoticeTipsViewSkin',
  <skin>
    <Popup height={560}>
      <Field
        id="editStr"
        prompt="写给大家的话，六十个字以内"
        multiline
        maxChars={60}
        left={40}
        right={40}
        top={136}
        height={230}
      />
      <Answers no={['btnBack', '取消']} yes={['btnOk', '确定']} />
    </Popup>
  </skin>,
);
