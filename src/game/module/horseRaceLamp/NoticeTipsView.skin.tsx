import { color, FULL, role, skin } from '#engine/skin';
import { RoundBtn } from '#skins/buttons';
import { Room, Wall } from '#skins/rooms';

const A = 'assets/ui/places/news/';
/** Of the pillar, on which everything is pasted. */
const BODY = 560;

skin(
  'NoticeTipsViewSkin',
  <skin>
    <Room ground={<Wall source={`${A}square.jpg`} />}>
      <group width={720} height={1280} horizontalCenter={0} verticalCenter={0}>
        <image source={`${A}pillar.png`} left={40} top={20} />
        <group left={80} width={BODY} top={202} height={900}>
          <group horizontalCenter={0} top={14} layout={{ type: 'horizontal', gap: 18, verticalAlign: 'middle' }}>
            <image source="kit_json.sparkle" width={20} height={20} />
            <label style="title" textColor="#FFE9B8" text="消 息" />
            <image source="kit_json.sparkle" width={20} height={20} />
          </group>

          <image source={`${A}beside.png`} top={88} />
          <group id="grpPoster" horizontalCenter={0} anchorX={250} top={72} width={500} height={696}>
            <image source={`${A}poster.png`} {...FULL} />
            <image source={`${A}print.png`} width={440} height={280} left={30} top={28} />
            <label
              id="labTitle"
              size={32}
              bold
              textColor={role.text}
              left={30}
              width={440}
              textAlign="center"
              top={328}
            />
            <scroller id="scroller" left={34} right={34} top={384} bottom={40}>
              <group id="grpText">
                <label id="labContent" style="body" lineSpacing={14} textColor={role.textLong} width={432} />
              </group>
            </scroller>
          </group>

          <scroller left={0} right={0} top={762} height={138}>
            <list
              id="list"
              itemRenderer="NoticeBtn"
              requireSelection
              layout={{ type: 'horizontal', gap: -6, paddingLeft: 10, paddingRight: 10 }}
            />
          </scroller>
        </group>

        <group id="grpTick" horizontalCenter={0} top={1100} width={320} height={80} touchEnabled touchChildren={false}>
          <image source="kit_json.check_off" left={30} verticalCenter={0} />
          <image id="imgTick" source="kit_json.check_on" left={30} verticalCenter={0} />
          <label style="body" textColor={color.white} text="今日不再弹出" left={88} verticalCenter={0} />
        </group>
      </group>
      <RoundBtn id="btnClose" glyph="close" right={8} top={16} />
    </Room>
  </skin>,
);

skin(
  'NoticeBtnSkin',
  <skin width={172} height={136} states={['up', 'down']}>
    <group id="grpNote" width={172} height={132} top={2}>
      <image source={`${A}note.png`} {...FULL} when={{ down: { source: `${A}note_on.png` } }} />
      <label
        id="labDes"
        style="label"
        lineSpacing={8}
        textColor={color.plum[700]}
        textAlign="center"
        left={18}
        width={136}
        verticalCenter={-2}
        when={{ down: { textColor: color.plum[900] } }}
      />
    </group>
  </skin>,
);
