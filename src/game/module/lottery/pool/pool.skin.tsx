/*
 * Lays out the wishing pool's room, its two pages and their buttons as skins registered by name.
 * Places are counted from the lower edge, around a bubble whose middle is at RISE, so that what
 * lies behind, within and in front of it lines up on both pages. Head and Wall are shared by the
 * page skins and give them the same ids for the rules, the owned count, the preview and btnWish3.
 * The view classes reach their parts by these ids, so a changed id or skin name has to be changed
 * there too.
 */
import { type Children, color, FULL, role, size, skin } from '#engine/skin';
import { Btn, RoundBtn, SideBtn } from '#skins/buttons';
import { Room } from '#skins/rooms';

/**
 * File names are put straight behind it, so the slash at the end belongs to it.
 */
const A = 'assets/ui/places/wish/';
/** The great bubble: its middle lies so far above the lower edge. */
const [RISE, RADIUS] = [772, 304];
/** Her soles, 20 above the edge of her picture. */
const FEET = RISE - 262 - 20;
/**
 * FEET comes to 772 - 262 - 20 = 490, so her picture would span 490 to 1050 on the page. Within
 * grpBubble this bottom is overridden with FEET - RISE + RADIUS = 22, because there the bubble's
 * own edge is the zero.
 */
const her = { width: 440, height: 560, horizontalCenter: 0, bottom: FEET };
/**
 * A square of 608 with its lower edge at 772 - 304 = 468. The back, the group of guests and the
 * front share this box.
 */
const bubble = { width: 2 * RADIUS, height: 2 * RADIUS, horizontalCenter: 0, bottom: RISE - RADIUS };

/** The pool in its garden; the two bubbles come and go before it. */
skin(
  'WishViewSkin',
  <skin>
    <Room
      ground={
        <>
          <image source={`${A}garden.jpg`} horizontalCenter={0} bottom={0} />
          <image id="imgEvening" horizontalCenter={0} bottom={0} alpha={0} />
        </>
      }
    >
      <image
        source={`${A}basin.png`}
        width={960}
        height={500 + size.stage.notch}
        horizontalCenter={0}
        bottom={-size.stage.notch}
      />
      <image source={`${A}cup.png`} width={360} height={134} horizontalCenter={0} bottom={350} />
      <component id="view1" class="CustomWishView" percentWidth={100} percentHeight={100} visible={false} />
      <component id="view2" class="WeekWishView" percentWidth={100} percentHeight={100} visible={false} />
      <image source={`${A}plane.png`} width={58} height={42} horizontalCenter={225} bottom={402} rotation={-24} />
      <image id="imgPlane" source={`${A}plane.png`} width={86} height={63} touchEnabled={false} />

      <button id="eBackBtn" skinName="BackBtnSkin" left={8} top={76} />
      <label style="title" textColor={role.text} text="祈愿" left={96} top={92} />
      <SideBtn id="grpGdyh" emblem="store" label="特供" right={12} top={172} />
      <RoundBtn id="btnL" glyph="back" left={14} bottom={RISE - 40} />
      <RoundBtn id="btnR" glyph="next" right={14} bottom={RISE - 40} />
    </Room>
  </skin>,
);

/** What a pool has above its bubble: its rules, and how much of it she owns. */
const Head = () => (
  <>
    <component id="ruleBtn" class="RuleBtn" left={172} top={76} />
    <group right={16} top={84} height={64}>
      <rect fill={color.white} alpha={0.86} radius={32} {...FULL} />
      <label id="labHasCount" style="label" textColor={role.text} left={24} right={84} verticalCenter={-1} />
    </group>
    <button id="btnPreview" skinName="WishPreviewBtnSkin" right={8} top={76} />
  </>
);

// The alpha stands on the group, so the disc and the eye fade together while pressed. The disc is
// 64 wide, the button itself as large as size.touch.
skin(
  'WishPreviewBtnSkin',
  <skin width={size.touch} height={size.touch} states={['up', 'down', 'disabled']}>
    <group {...FULL} when={{ down: { alpha: 0.8 } }}>
      <image source="kit_json.round_rose" width={64} height={64} horizontalCenter={0} verticalCenter={0} />
      <image source="kit_json.glyph_eye_w" horizontalCenter={0} verticalCenter={0} />
    </group>
  </skin>,
);

/** The buttons stand on the basin's wall, close together on the widest screen too. */
const Wall = ({ children }: { children: Children }) => (
  <group width={720} height={290} horizontalCenter={0} bottom={0} touchEnabled={false}>
    {children}
    <component id="btnWish3" class="WishButton" left={20} right={20} bottom={26} height={100} />
  </group>
);
/**
 * The upper row of the wall: 20 + 332 + 332 + 20 in 720 leaves 16 between the two. It starts at
 * 184, above the notes, which end at 139 + 34 = 173, and btnWish3, which ends at 126.
 */
const half = { width: 332, height: 80, bottom: 184 };
/**
 * The view starts the clips and plays them again, so they neither run on being added nor go away
 * at their end. They lie over buttons and must let the taps through.
 */
const clip = { playOnAdd: false, autoRemove: false, touchEnabled: false, touchChildren: false };
/** Foam on a button, drawn half as large. */
const fizz = { horizontalCenter: 0, verticalCenter: 0, scaleX: 2, scaleY: 2, ...clip };
/**
 * At twice the size 166 by 40 become 332 by 80, just the box of half; the two have to change
 * together.
 */
const Fizz = ({ id }: { id: string }) => (
  <component id={id} class="MovieClipSetter" effectSource="eff_wish" width={166} height={40} {...fizz} playCount={-1} />
);

/** A line below a button, dark on light: some of its numbers are red or green. */
const Note = ({ id, groundId, left, right }: { id: string; groundId?: string; left?: number; right?: number }) => (
  <group width={292} height={34} left={left} right={right} bottom={139} touchEnabled={false}>
    <rect id={groundId} fill={color.white} alpha={0.86} radius={17} {...FULL} />
    <label id={id} style="caption" textColor={role.text} horizontalCenter={0} verticalCenter={-1} />
  </group>
);

/**
 * The number picks both the id and the picture, so 2 gives imgDrift2 and drift_2.png; at is width
 * and height in one.
 */
const Drifting = ({ i, at, ...place }: { i: number; at: number; left?: number; right?: number; bottom: number }) => (
  <image id={`imgDrift${i}`} source={`${A}drift_${i}.png`} width={at} height={at} {...place} />
);

// What comes later is drawn on top: back, guests, front, and imgBg1 over imgBg2. The last group
// follows Wall because Wall adds btnWish3 after its children, and the effects have to lie over
// that button; it repeats the button's bottom of 26 and height of 100. Its clips come to 660 by 96
// at their scales of 1.5 and 2, within the button's 680 by 100.
skin(
  'CustomWishViewSkin',
  <skin>
    <group id="content" {...FULL} touchEnabled={false}>
      <image source={`${A}bubble_back.png`} {...bubble} />
      <group id="grpBubble" {...bubble} touchEnabled={false}>
        <image id="imgBg2" {...her} bottom={FEET - RISE + RADIUS} />
        <image id="imgBg1" {...her} bottom={FEET - RISE + RADIUS} />
      </group>
      <image source={`${A}bubble_front.png`} {...bubble} />
      <Drifting i={1} at={156} left={-14} bottom={474} />
      <Drifting i={2} at={118} right={6} bottom={474} />
      <Drifting i={3} at={96} left={10} bottom={834} />
      <Head />
      <Wall>
        <group left={20} {...half} touchEnabled={false}>
          <Btn id="btnWish1" kind="go" icon="kit_json.glyph_play" {...FULL} />
          <Fizz id="mcWish1Eff" />
        </group>
        <Note id="labAdFreeWishCount" left={40} />
        <group id="grpBtn2" right={20} {...half}>
          <component id="btnWish2" class="WishButton" {...FULL} />
          <Fizz id="mcWish2Eff" />
        </group>
        <Note id="labFreeWishCountDown" groundId="imgFreeWish" right={40} />
      </Wall>
      <group width={720} height={100} horizontalCenter={0} bottom={26} touchEnabled={false} touchChildren={false}>
        <component
          id="mcWish3Eff1"
          class="MovieClipSetter"
          effectSource="eff_shine"
          width={440}
          height={64}
          horizontalCenter={0}
          verticalCenter={0}
          scaleX={1.5}
          scaleY={1.5}
          {...clip}
          playCount={-1}
        />
        <component
          id="mcWish3Eff2"
          class="MovieClipSetter"
          effectSource="eff_wish_ten"
          width={330}
          height={48}
          {...fizz}
        />
      </group>
    </group>
  </skin>,
);

/** A guest of the week, and what lies behind her. */
const Guest = ({ i }: { i: 1 | 2 }) => (
  <group id={`grp${i}`} {...FULL}>
    <image id={`imgBg${i}`} {...FULL} alpha={0.72} />
    <image id={`imgClothe${i}`} {...her} bottom={FEET - RISE + RADIUS} />
  </group>
);

// Guest 2 comes before Guest 1, so grp1 lies on top. The plate with the name spans 432 to 506 and
// covers the bubble's lower edge at 468. grpStar is empty here, as the view adds one star for each
// step of quality.
skin(
  'WeekWishViewSkin',
  <skin>
    <group id="content" {...FULL} touchEnabled={false}>
      <image source={`${A}bubble_back.png`} {...bubble} />
      <group id="grpBubble" {...bubble} touchEnabled={false} touchChildren={false}>
        <Guest i={2} />
        <Guest i={1} />
      </group>
      <image source={`${A}bubble_front.png`} {...bubble} />
      <group width={300} height={74} horizontalCenter={0} bottom={432}>
        <image source="kit_json.choice" {...FULL} />
        <label id="labSuitName" style="strong" textColor={role.text} horizontalCenter={0} top={5} />
        <group id="grpStar" horizontalCenter={0} top={40} layout={{ type: 'horizontal', gap: 0 }} />
      </group>
      <Head />
      <Wall>
        <Btn id="btnNextWeek" kind="go" icon="kit_json.glyph_skip" label="下周预告" left={20} {...half} />
        <Note id="labLeftTime" left={40} />
        <component id="btnWish2" class="WishButton" right={20} {...half} />
        <Note id="labSuitShow" right={40} />
      </Wall>
    </group>
  </skin>,
);

/** What it is called, and what it takes; ten at once are the larger thing. */
skin(
  'WishButtonSkin',
  <skin states={['up', 'down', 'disabled']}>
    <image id="imgBtn" {...FULL} when={{ down: { alpha: 0.8 } }} />
    <group horizontalCenter={0} verticalCenter={-1} layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
      <label id="labName" style="button" />
      <group id="grpConsume" layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
        <image id="imgMoney" width={44} height={44} />
        <label id="labConsume" style="strong" />
      </group>
    </group>
    <group id="grpDiscount" width={116} height={92} right={14} verticalCenter={0}>
      <image id="imgDiscount" source={`${A}discount.png`} {...FULL} />
      <group horizontalCenter={0} top={38} layout={{ type: 'horizontal', verticalAlign: 'middle' }}>
        <label id="labZe" style="strong" textColor={color.white} />
        <image id="imgTips" source="wish_json.zhe" />
      </group>
      <label id="labCard" style="caption" bold textColor={color.plum[900]} left={40} top={8} />
      <image id="imgXin" width={26} height={26} left={7} top={7} />
    </group>
  </skin>,
);
