import type { AnimationData, KeyFrame } from '#engine/skeleton/format';
import { pill } from '../../art/kit/buttons.ts';
import { sparkle } from '../../art/kit/marks.ts';
import { tag, tagRibbon } from '../../art/kit/panels.ts';
import { at, C, circle, drawing, line, range, rect, ring, shadow, text } from '../../art/kit/svg.ts';
import type { Skeleton } from '../../types.ts';

/**
 * The tag on which a new player writes her name: "cj_2" lets it swing in, "cj_1" keeps it alive. Its middle is the
 * origin. "ui1" and "id1" stand for the input and the button until the real ones are there.
 */
const [W, H] = [620, 420];
/** Room for the shadow and the ribbon. */
const M = 84;

/**
 * The margin is the same on all four sides (788 x 588 in total), which keeps the tag's middle at
 * the drawing's middle, 394 by 294. A margin changed on one side alone would shift the card
 * against the ornaments, whose places are counted from the card's bone.
 */
const card = drawing(
  W + 2 * M,
  H + 2 * M,
  shadow(M, M, W, H, 28, 'float') +
    tag(M, M, W, H) +
    tagRibbon(M + W / 2, M) +
    text(M + W / 2, M + 88, '该怎么称呼你呢？', 'heading', C.plum[900], { anchor: 'middle' }) +
    line(`M${M + 96} ${M + 88}H${M + 150}M${M + W - 150} ${M + 88}H${M + W - 96}`, C.gold[400], 2) +
    text(M + W / 2, M + 140, '写清楚点，司机要念的', 'label', C.plum[500], { anchor: 'middle' }),
);

/**
 * Five petals, 72 degrees apart. Their inner edges stop 1 px short of the centre (14 - 13), and
 * the gold disc, drawn last, covers that gap.
 */
const flower = (tone: string) =>
  drawing(
    64,
    64,
    range(5, i => at(32, 32, `<g transform="rotate(${i * 72})">${circle(0, -14, 13, tone)}</g>`)) +
      circle(32, 32, 9, C.gold[300]),
  );

/**
 * At 24 frames a second this is about 0.8 s. The durations in `rotateFrame` below add up to it: 8
 * + 6 + 6.
 */
const FRAMES = 20;
/**
 * Control points of a Bézier curve, x and y in turn: a quick start that slows towards the next
 * key.
 */
const SOFT = [0.2, 0.8, 0.3, 1];
/**
 * A closing key of no length: the value that the key before it moves towards.
 */
const hold = <F>(frame: F): (KeyFrame & F)[] => [{ duration: 0, ...frame }];

/**
 * The fall is over after 12 frames, while the tilt swings on through 3 and -1 degrees to 0 at
 * frame 20. The values are offsets from the bone's resting pose, so ending on 0 leaves the card
 * exactly in place.
 */
const swingIn: AnimationData = {
  name: 'cj_2',
  duration: FRAMES,
  playTimes: 1,
  bone: [
    {
      name: 'card',
      translateFrame: [{ duration: 12, curve: SOFT, y: -1100 }, ...hold({ y: 0 })],
      rotateFrame: [
        { duration: 8, tweenEasing: 0, rotate: -9 },
        { duration: 6, curve: SOFT, rotate: 3 },
        { duration: 6, curve: SOFT, rotate: -1 },
        ...hold({ rotate: 0 }),
      ],
    },
  ],
};

/**
 * Four seconds at 24 frames a second; `twinkle` and `nod` both fill it exactly.
 */
const LOOP = 96;
/**
 * Rests, shrinks to 0.4, grows back, rests again. The last rest gives back what `late` took, so
 * the sum stays 96: with 30 it is 38 + 14 + 14 + 30. `late` must not exceed 60, or that rest
 * becomes negative.
 */
const twinkle = (late: number) => [
  { duration: 8 + late, tweenEasing: 0, x: 1, y: 1 },
  { duration: 14, curve: SOFT, x: 1, y: 1 },
  { duration: 14, curve: SOFT, x: 0.4, y: 0.4 },
  { duration: LOOP - 36 - late, tweenEasing: 0, x: 1, y: 1 },
  { duration: 0, x: 1, y: 1 },
];
/**
 * First and last values agree, so the loop closes without a jerk. A negative `by` starts on the
 * other side, which makes the two flowers lean in opposite directions.
 */
const nod = (by: number) => [
  { duration: LOOP / 2, tweenEasing: 0, rotate: -by },
  { duration: LOOP / 2, tweenEasing: 0, rotate: by },
  { duration: 0, rotate: -by },
];

/** What lies on the card: its place there, and how it moves while the player thinks of a name. */
const ORNAMENTS = [
  { name: 'star1', sprite: 'star', x: -238, y: -150, scaleFrame: twinkle(0) },
  { name: 'star2', sprite: 'star', x: 246, y: 182, scaleFrame: twinkle(30) },
  { name: 'flower1', sprite: 'rose', x: -284, y: 186, rotateFrame: nod(10) },
  { name: 'flower2', sprite: 'cream', x: -240, y: 204, rotateFrame: nod(-8) },
];

/**
 * Bones, slots and skin entries find each other by name, and a display's name is a key in
 * `sprites`. The order of the slots is the order of drawing: tag first, then input and button,
 * ornaments on top.
 */
const cj: Skeleton = {
  data: {
    name: 'cj',
    frameRate: 24,
    armature: [
      {
        name: 'cj',
        bone: [{ name: 'card' }, ...ORNAMENTS.map(({ name, x, y }) => ({ name, parent: 'card', transform: { x, y } }))],
        slot: [
          ...['tag', 'ui1', 'id1'].map(name => ({ name, parent: 'card' })),
          ...ORNAMENTS.map(({ name }) => ({ name, parent: name })),
        ],
        skin: [
          {
            slot: [
              { name: 'tag', display: [{ name: 'tag' }] },
              { name: 'ui1', display: [{ name: 'input', transform: { y: 2 } }] },
              { name: 'id1', display: [{ name: 'button', transform: { y: 118 } }] },
              ...ORNAMENTS.map(({ name, sprite }) => ({ name, display: [{ name: sprite }] })),
            ],
          },
        ],
        animation: [
          swingIn,
          {
            name: 'cj_1',
            duration: LOOP,
            bone: ORNAMENTS.map(({ name, scaleFrame, rotateFrame }) => ({ name, scaleFrame, rotateFrame })),
          },
        ],
      },
    ],
  },
  sprites: {
    tag: card,
    input: drawing(500, 80, rect(0, 0, 400, 80, 20, C.white) + ring(1, 1, 398, 78, 19, C.cream[400], 2)),
    button: drawing(340, 96, pill(0, 0, 340, 92, 'primary')),
    star: drawing(44, 44, sparkle(22, 22, 20, C.gold[400])),
    rose: flower(C.blush[300]),
    cream: flower(C.cream[300]),
  },
};
export default [cj];
