/*
 * Lays out the dialogue's screen from back to front: backdrop, people, effect picture,
 * illustration, dark bars, text box and buttons. The ids are what the view and its helpers reach
 * through Parts, so renaming one here breaks the code that moves or fills it. Scene, people and
 * text box decline touches, which leaves taps on them to the view as a sign to go on. Control
 * picks one of the two button skins at the end, by whether the button has an icon.
 */
import type { Button } from '#engine';
import { color, FULL, opacity, size, skin } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';

/**
 * The strip above and below the stage; negative offsets of this size stretch a part into it.
 */
const { notch } = size.stage;
/** As far as anything of the screen can be seen. */
const SCREEN = { left: 0, right: 0, top: -notch, bottom: -notch };
/**
 * The bars start a notch outside the stage, so 120 of their height remains within it.
 */
const BAR = 120 + notch;
/**
 * Both flags are needed: one for the group itself, the other for what stands in it.
 */
const UNTOUCHED = { touchEnabled: false, touchChildren: false };
/** As large as any screen, and always in the middle. */
const PLACE = { width: 960, height: 1560 };
/** Feet stand so far below the lower edge that heads have room above the words. */
const FEET = 1280 + 516;
/**
 * Multiplies with the portraits' own scale: a skeleton at 0.8 is drawn at 0.8 × 2.02 = 1.616.
 */
const PEOPLE = 2.02;
/**
 * Anchored at its middle, at x 360 and y 875, the box spans 24 to 696 across and 765 to 985 down.
 * That leaves 44 below it in its group of 1029.
 */
const BOX = { width: 672, height: 220 };

/** Quiet buttons over the scene: dark glass, a sign and a word. */
const Control = ({ width = 124, ...button }: ElementProps<Button>) => (
  <button skinName={button.icon ? 'DialogueIconBtnSkin' : 'DialogueBtnSkin'} top={24} width={width} {...button} />
);

// The buttons at the upper right have fixed places with gaps of 12: auto play ends at 24 + 160 =
// 184, speed starts at 196 and ends at 280, then come 292 and 428. A change of one width means
// moving all those to its left. A hidden button leaves its gap open.
skin(
  'DialogueCommonViewSkin',
  <skin>
    <group id="backdrop" {...UNTOUCHED}>
      <group id="grpScreenBg" {...FULL}>
        <rect fill="#000000" {...FULL} />
        <group horizontalCenter={0} verticalCenter={0} {...PLACE}>
          <image id="imgBgBefore" {...PLACE} />
          <image id="eBgImage" {...PLACE} />
        </group>
      </group>
      <rect id="gameSceneMark" fill="#000000" {...FULL} visible={false} />
    </group>

    <group id="grpRole" horizontalCenter={0} bottom={0} width={720} height={1280} {...UNTOUCHED}>
      <group id="grpL" fadesAsWhole x={186} y={FEET} scaleX={PEOPLE} scaleY={PEOPLE} />
      <group id="grpC" fadesAsWhole x={360} y={FEET} scaleX={PEOPLE} scaleY={PEOPLE} />
      <group id="grpR" fadesAsWhole x={532} y={FEET} scaleX={PEOPLE} scaleY={PEOPLE} />
    </group>
    <image id="imgEffectPic" horizontalCenter={0} verticalCenter={0} touchEnabled={false} />

    <rect id="rectIllustration" fill={color.scrim} alpha={opacity.scrim} {...SCREEN} visible={false} />
    <group horizontalCenter={0} verticalCenter={-124} width={0} height={0} scaleX={0.8} scaleY={0.8} {...UNTOUCHED}>
      <image id="eIllustrationMarkImg" source="dialogue_json.frame" horizontalCenter={0} verticalCenter={0} />
      <image id="eIllustrationImg" horizontalCenter={0} verticalCenter={0} />
    </group>

    <rect id="rectTakeBg" fill={color.scrim} alpha={opacity.scrim} {...SCREEN} visible={false} touchEnabled={false} />
    <image id="imgDubaiTop" left={0} right={0} top={-notch} height={BAR} touchEnabled={false} />
    <image id="imgDubaiBottom" left={0} right={0} bottom={-notch} height={BAR} touchEnabled={false} />

    {/* Whatever is said has its place above the lower edge. */}
    <group horizontalCenter={0} bottom={0} width={720} height={1029} {...UNTOUCHED}>
      <group id="eStrGroup" x={360} y={875} anchorX={BOX.width / 2} anchorY={BOX.height / 2} {...BOX}>
        <image id="eStrBgImage" {...BOX} />
        <label id="eStrLabel" style="dialogue" x={44} y={57} width={590} />
        <group id="eNameGroup" y={-30} width={242} height={56}>
          <image id="eNameDiImage" left={34} />
          <label id="eNameLabel" style="button" textColor={color.white} stroke={1} top={13} />
        </group>
        <image id="eArrowImage" source="kit_json.sparkle_pink" width={26} height={26} x={614} y={164} />
      </group>
    </group>

    <Control id="eBackBtn" icon="kit_json.glyph_back_w" label="退出" left={24} />
    <Control id="btnJump" icon="kit_json.glyph_skip_w" label="跳过" right={428} />
    <Control id="eReviewBtn" icon="kit_json.glyph_log_w" label="回顾" right={292} />
    <Control id="btnSpeed" label="x1" width={84} right={196} />
    <Control id="eAutoPlayBtn" icon="kit_json.glyph_play_w" label="自动播放" width={160} right={24} />
    {/* For those who test the game; "退出" is hidden while a role is created. */}
    <Control id="btnFast" icon="kit_json.glyph_skip_w" label="快速创角" width={160} left={24} />
    <Control id="eJumpBtn" icon="kit_json.glyph_skip_w" label="GM跳过" width={160} top={104} left={24} />
    <label
      id="labSerial"
      style="caption"
      textColor={color.white}
      alpha={0.6}
      horizontalCenter={0}
      bottom={8}
      touchEnabled={false}
    />
  </skin>,
);

/**
 * Sign, ground and word are shared by both button skins, so a change here shows in both.
 */
const sign = <image id="iconDisplay" width={26} height={26} />;
/**
 * The glass is 56 high in a button of 80, so 12 above and 12 below it still belong to the button.
 * A radius of half its height makes the ends round.
 */
const ground = (
  <rect
    fill={color.plum[900]}
    alpha={0.5}
    radius={28}
    left={0}
    right={0}
    verticalCenter={0}
    height={56}
    when={{ down: { alpha: 0.72 } }}
  />
);
/**
 * The button's label is written into this part, found by its id.
 */
const word = <label id="labelDisplay" size={22} textColor={color.white} />;
/**
 * Just down has a look of its own, through the ground's alpha; up and disabled are drawn alike.
 */
const STATES = ['up', 'down', 'disabled'];
/**
 * Sign and word are centred together as one row, so the pair stays in the middle whatever the
 * label's length.
 */
const inRow = {
  horizontalCenter: 0,
  verticalCenter: -1,
  layout: { type: 'horizontal', gap: 8, verticalAlign: 'middle' },
} as const;

// For buttons without an icon, such as the speed, whose word then stands alone in the middle.
skin(
  'DialogueBtnSkin',
  <skin states={STATES} height={80}>
    {ground}
    <group {...inRow}>{word}</group>
  </skin>,
);
skin(
  'DialogueIconBtnSkin',
  <skin states={STATES} height={80}>
    {ground}
    <group {...inRow}>
      {sign}
      {word}
    </group>
  </skin>,
);
