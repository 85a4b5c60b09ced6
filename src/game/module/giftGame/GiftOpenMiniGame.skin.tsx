import { type Children, color, FULL, role, size, skin } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';
import { Bar, Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { BEYOND, Room } from '#skins/rooms';

const A = 'assets/ui/places/gift-game/';
const UNTOUCHED = { touchEnabled: false, touchChildren: false };
type Place = Omit<ElementProps<import('#engine').Group>, 'children'>;

/** A picture as wide as a phone. On a computer it goes on at both sides, as in a mirror. */
function Across({ source, height, top = 0 }: { source: string; height: number; top?: number }) {
  const picture = { source: `${A}${source}`, width: 720, height, top };
  return (
    <group width={720} horizontalCenter={0} {...UNTOUCHED}>
      <image {...picture} x={0} scaleX={-1} />
      <image {...picture} x={1440} scaleX={-1} />
      <image {...picture} x={0} />
    </group>
  );
}
const Step = ({ ...place }: Place) => (
  <group left={0} right={0} height={120} {...UNTOUCHED} {...place}>
    <Across source="step.png" height={120} />
  </group>
);

/** Words on a dark ground. */
const Pill = ({ children, tone = color.plum[900], ...place }: Place & { children: Children; tone?: string }) => (
  <group height={36} {...UNTOUCHED} {...place}>
    <rect fill={tone} alpha={0.78} radius={18} {...FULL} />
    {children}
  </group>
);

// ---- before a run -------------------------------------------------------------------------------------------------------

/** All four in one box, in its middle. */
const CROWD: [who: string, x: number, up: number, scale: number][] = [
  ['peacock', 352, 128, 1.12],
  ['fox', 546, 18, 1],
  ['panda', 176, 0, 1],
  ['rabbit', 362, -4, 0.98],
];
const EDGE = 604;

const Crowd = () => (
  <group horizontalCenter={0} bottom={0} width={720} height={1280} touchEnabled={false}>
    {/* Behind their box nobody is seen. */}
    <group width={720} height={EDGE + 60} clip={{ x: 0, y: -200, width: 720, height: EDGE + 230 }} {...UNTOUCHED}>
      <group id="grpCrowd" width={720} height={EDGE + 60}>
        {CROWD.map(([who, x, up, scale]) => (
          <image
            id={who === 'panda' ? 'imgSleeper' : undefined}
            source={`${A}crew/${who}.png`}
            width={372 * scale}
            height={330 * scale}
            x={x - 186 * scale}
            y={EDGE - up - 282 * scale}
          />
        ))}
      </group>
    </group>
    <image source={`${A}great.png`} width={640} height={308} left={40} top={EDGE} touchEnabled={false} />
    <group id="grpPaws" width={720} height={60} top={EDGE - 28} {...UNTOUCHED}>
      {CROWD.slice(1).map(([who, x]) => (
        <image source={`${A}crew/${who}_paws.png`} width={240} height={64} left={x - 120} top={0} />
      ))}
    </group>
    <group id="grpBar" left={140} top={EDGE + 68} width={440} height={200} touchEnabled={false}>
      <image source={`${A}tag.png`} {...FULL} />
      <image source="kit_json.emblem_energy" width={56} height={56} left={36} top={76} />
      <Bar id="barEnergy" width={300} height={30} tone="gold" left={102} top={88} slideDuration={500} />
      <label id="labEnergy" size={28} bold textColor={role.text} left={102} width={300} textAlign="center" top={83} />
      <group
        horizontalCenter={0}
        top={130}
        height={36}
        layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}
      >
        <label id="labTime" style="label" textColor={role.textLong} />
        <group id="imgFull" height={36} visible={false} includeInLayout={false}>
          <rect fill={color.mint[300]} radius={18} {...FULL} />
          <label
            style="label"
            bold
            textColor={color.mint[900]}
            text="体力已满"
            left={14}
            right={14}
            verticalCenter={-1}
          />
        </group>
      </group>
    </group>
  </group>
);

interface FilmProps {
  group: 'grpMax' | 'grpAdd';
  button: 'btnMax' | 'btnAdd';
  note: 'labMaxLeft' | 'labAddLeft';
  left: number;
}
/** A film for more: the button, and how often it still works. */
const Film = ({ group, button, note, left }: FilmProps) => (
  <group id={group} horizontalCenter={left} bottom={146} width={328} height={136}>
    <Btn id={button} kind="go" size="l" icon="kit_json.glyph_play" width={328} top={-4} />
    <Pill horizontalCenter={0} top={96} tone="#5A1230">
      <label id={note} size={20} textColor={color.white} left={16} right={16} verticalCenter={-1} />
    </Pill>
  </group>
);

const Ready = () => (
  <group
    id="grpReady"
    fadesAsWhole
    percentWidth={100}
    percentHeight={100}
    horizontalCenter={0}
    touchEnabled={false}
    visible={false}
  >
    <group left={0} right={0} bottom={0} height={360} {...UNTOUCHED}>
      <rect fill="#B5430F" left={0} right={0} bottom={BEYOND} height={size.stage.beyond + 2} />
      <Across source="stall.jpg" height={360} />
    </group>
    <Step bottom={268} />
    <Crowd />
    <group id="grpTitle" width={420} horizontalCenter={0} top={82} height={150} {...UNTOUCHED}>
      <rect id="rope1" fill={'#8A3A1C'} width={4} height={0} left={94} top={0} />
      <rect id="rope2" fill={'#8A3A1C'} width={4} height={0} left={322} top={0} />
      <group id="grpBoard" width={420} height={150}>
        <image source={`${A}title.png`} {...FULL} />
        <label style="title" size={54} textColor={color.white} text="拆拆礼物" horizontalCenter={0} top={63} />
      </group>
    </group>
    <rect id="rectDark" fill={color.scrim} {...FULL} top={BEYOND} bottom={BEYOND} alpha={0} visible={false} />
    <group id="grpButtons" left={0} right={0} bottom={0} height={300} touchEnabled={false}>
      <Film group="grpMax" button="btnMax" note="labMaxLeft" left={-172} />
      <Film group="grpAdd" button="btnAdd" note="labAddLeft" left={172} />
      <group id="grpStart" horizontalCenter={0} bottom={28} width={672} height={104}>
        <button id="btnStart" skinName="GiftGameStartSkin" {...FULL} />
      </group>
    </group>
  </group>
);

skin(
  'GiftGameStartSkin',
  <skin height={104} states={['up', 'down', 'disabled']}>
    <image source="kit_json.btn_primary_l" {...FULL} when={{ down: { source: 'kit_json.btn_primary_l_down' } }} />
    <group horizontalCenter={0} verticalCenter={-1} layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
      <label style="button" size={34} textColor={color.white} text="开始" />
      <image source="kit_json.emblem_energy" width={48} height={48} />
      <label id="labelDisplay" style="button" size={32} textColor={color.white} />
    </group>
  </skin>,
);

// ---- a run --------------------------------------------------------------------------------------------------------------

/** The upper edges of the boxes in both rows. */
const ROWS = [438, 808];
/** Above its edge a box has room for who sells it. */
const ABOVE = 270;
/** The first two stand on the left, one above the other. */
const BOXES = [
  [186, 0],
  [186, 1],
  [534, 0],
  [534, 1],
] as const;
/** Her sack begins here, and has all that is below. */
const SACK = 1009;

const Boxes = () => (
  <group id="grpBoxes" width={720} height={1000} horizontalCenter={0} touchEnabled={false}>
    {BOXES.map(([x, row], i) => (
      <component
        id={`bcGiftItem_${i}` as 'bcGiftItem_0'}
        class="GiftOpenMiniGameBox"
        left={x - 180}
        top={ROWS[row]! - ABOVE}
      />
    ))}
  </group>
);

const Head = () => (
  <group width={720} height={150} horizontalCenter={0} touchEnabled={false}>
    <group id="grpFloor" width={220} height={98} horizontalCenter={-46} top={-4} {...UNTOUCHED}>
      <image source={`${A}floor.png`} {...FULL} />
      <label id="labFloor" style="heading" textColor={color.white} horizontalCenter={0} top={34} />
    </group>
    <group id="grpProgress" right={12} top={12} width={260} height={130} touchEnabled={false}>
      <group id="grpTrack" right={120} top={34} height={26} width={0} {...UNTOUCHED}>
        <image source="kit_json.bar_track" {...FULL} />
        <image id="imgFill" source="kit_json.bar_mint" left={3} top={3} bottom={3} width={0} />
      </group>
      <Pill right={146} top={66} height={32}>
        <label id="labProgress" size={20} bold textColor={color.white} left={16} right={16} verticalCenter={-1} />
      </Pill>
      <component id="bcBigReward" class="GiftGameBigBox" right={0} top={0} />
    </group>
  </group>
);

const Sack = () => (
  <group left={0} right={0} top={SACK} bottom={0} touchEnabled={false}>
    <rect fill="#8E1F48" left={0} right={0} bottom={BEYOND} height={size.stage.beyond + 2} touchEnabled={false} />
    <image source={`${A}sack.png`} left={0} right={0} height={565} top={-14} touchEnabled={false} />
    <group width={720} top={0} bottom={0} horizontalCenter={0} touchEnabled={false}>
      <scroller id="scrBag" left={36} width={650} top={96} bottom={BEYOND} scrollPolicyX="off">
        <list
          id="listBag"
          itemRenderer="SlotItemHaveName"
          layout={{
            type: 'tile',
            requestedColumnCount: 5,
            horizontalGap: 10,
            verticalGap: 6,
            paddingLeft: 4,
            paddingTop: 4,
            paddingBottom: size.stage.beyond,
          }}
        />
      </scroller>
      <label
        id="labEmpty"
        style="label"
        textColor="#B58A6A"
        text="口袋空着，先拆一个"
        horizontalCenter={0}
        top={150}
        touchEnabled={false}
      />
      <Btn id="btnLeave" kind="go" label="见好就收" right={24} top={-16} width={220} height={88} />
    </group>
  </group>
);

const Stage = () => (
  <group id="grpStage" percentWidth={100} percentHeight={100} horizontalCenter={0} touchEnabled={false} visible={false}>
    <Step top={ROWS[0]! + 140} />
    <Step top={ROWS[1]! + 140} />
    <Boxes />
    <Head />
    <Sack />
    <group width={720} horizontalCenter={0} top={SACK - 62} height={64} {...UNTOUCHED}>
      <group left={6} height={64}>
        <image id="imgTip" {...FULL} />
        <label id="labTip" size={20} textColor={role.text} left={26} right={26} top={15} />
      </group>
    </group>
  </group>
);

/** What comes before the second part of the game: a bomb. */
const Lesson = () => (
  <group id="grpLesson" {...FULL} touchEnabled touchChildren={false} visible={false}>
    <rect fill={color.scrim} alpha={0.62} {...FULL} top={BEYOND} bottom={BEYOND} />
    <group horizontalCenter={0} verticalCenter={0} width={640} height={360}>
      <image source="kit_json.card_raised" {...FULL} />
      <image source={`${A}bomb.png`} width={150} height={158} horizontalCenter={0} top={-70} />
      <label
        id="labLesson"
        style="body"
        lineSpacing={14}
        textColor={role.text}
        textAlign="center"
        horizontalCenter={0}
        top={112}
        maxWidth={590}
      />
      <image
        id="imgHand"
        source="assets/ui/places/guide/hand.png"
        width={84}
        height={108}
        x={330}
        y={272}
        anchorX={31}
        anchorY={3}
      />
    </group>
  </group>
);

skin(
  'openGiftMiniGameSkin',
  <skin>
    <Room ground={<Across source="tent.jpg" height={1560} />}>
      <Ready />
      <Stage />
      <group id="grpBonus" {...FULL} touchEnabled visible={false}>
        <rect fill={color.scrim} alpha={0.55} {...FULL} top={BEYOND} bottom={BEYOND} touchEnabled={false} />
        <label
          id="labBonus"
          style="strong"
          textColor={color.white}
          horizontalCenter={0}
          verticalCenter={250}
          touchEnabled={false}
        />
      </group>
      <group id="grpFly" {...FULL} {...UNTOUCHED} />
      <Clip id="mcShow" horizontalCenter={0} verticalCenter={0} width={160} height={160} scaleX={4} scaleY={4} />
      <Lesson />
      <component id="moneyBar" class="MoneyTopBar" right={4} top={16} />
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
      <component id="ruleBtn" class="RuleBtn" left={84} top={16} />
    </Room>
  </skin>,
);

// ---- what stands in it --------------------------------------------------------------------------------------------------

const Bubble = ({ id, children, ...place }: Place & { id: 'grpTalk'; children?: Children }) => (
  <group id={id} width={252} height={132} {...UNTOUCHED} visible={false} {...place}>
    <image id="imgTalk" source={`${A}says_2.png`} {...FULL} />
    <label
      id="labTalk"
      size={23}
      bold
      lineSpacing={9}
      textColor={role.text}
      textAlign="center"
      horizontalCenter={0}
      verticalCenter={-16}
    />
    {children}
  </group>
);

skin(
  'openGiftMiniGameBoxSkin',
  <skin width={360} height={ABOVE + 163}>
    <group id="grpSeller" width={360} height={ABOVE + 30} {...UNTOUCHED}>
      <image id="imgSeller" width={346} height={307} x={7} y={ABOVE - 262} />
    </group>
    <image id="imgOpen" width={218} height={163} left={71} top={ABOVE} touchEnabled={false} visible={false} />
    <image
      id="imgIcon"
      width={104}
      height={104}
      x={180}
      y={ABOVE + 74}
      anchorX={52}
      anchorY={52}
      touchEnabled={false}
    />
    <image
      id="imgBomb"
      source={`${A}bomb.png`}
      width={132}
      height={139}
      horizontalCenter={0}
      top={ABOVE - 10}
      touchEnabled={false}
    />
    <group
      id="btnGift"
      width={218}
      height={163}
      x={180}
      y={ABOVE + 82}
      anchorX={109}
      anchorY={82}
      touchEnabled
      touchChildren={false}
    >
      <image id="imgBox" {...FULL} />
      <image id="imgPaws" width={223} height={60} x={-3} y={-30} />
    </group>
    <image
      id="imgTick"
      source="kit_json.tick"
      width={64}
      height={64}
      right={48}
      bottom={-8}
      touchEnabled={false}
      visible={false}
    />
    <Clip id="mcEff" left={132} top={ABOVE + 20} width={96} height={96} scaleX={2.2} scaleY={2.2} />
    <Bubble id="grpTalk" horizontalCenter={-46} top={-42} />
  </skin>,
);

skin(
  'bigGiftSkin',
  <skin width={130} height={130}>
    <image id="imgBox" source={`${A}bonus.png`} width={130} height={130} x={65} y={65} anchorX={65} anchorY={65} />
    <Bubble id="grpTalk" right={40} top={96} />
  </skin>,
);
