/** Her hairstyles. Any front goes with any back: a new style is a few masses more. */
import { type Colour, shades } from './colour.ts';
import { bow } from './cut/trim.ts';
import {
  bangs,
  behind,
  braid,
  dusk,
  fall,
  glow,
  type HairShades,
  mass,
  nape,
  parted,
  skull,
  tendrils,
  twice,
} from './hair.ts';
import { band, type Line, lock, points, shifted, smooth, stretch } from './line.ts';
import { cloth, fill, see } from './paint.ts';
import type { Layers } from './slots.ts';

/** `tie` colours ribbons and scrunchies. */
export type Hairstyle = (c: HairShades, tie: Colour) => Layers;

/** The long mass behind the shoulders, ending in big soft locks. */
const WAVES = [
  ['40,200 70,360 44,480 74,600', 90],
  ['96,160 142,330 112,460 140,590', 92],
  ['130,100 166,250 150,380 178,500', 70],
] as const;
/**
 * One body reaches from the skull to y 440, and the three locks in WAVES are laid over its lower
 * half on both sides. The locks use plain fill rather than mass, so they get no outline of their
 * own and melt into the body. Each tapers to nothing: a lock of width 90 goes 45, 90, 90, 63, 0.
 */
const longBack = (c: HairShades) => {
  // One paint serves body and locks, so no seam shows between them. It is called without a tip,
  // which gives the sideways shadow, darkest from about x -56 to 56 behind the neck; dyed ends
  // therefore do not show in this mass.
  const paint = behind(c);
  // The skull's points run from the left ear over the crown to the right ear, so the added points
  // must go down the right side and come back up the left. In another order the outline would
  // cross itself.
  const body = smooth([...skull(), ...points('152,60 164,200 150,380 0,440 -150,380 -164,200 -152,60')]);
  return (
    mass(body, c, { paint }) +
    twice(() => WAVES.map(([line, w]) => fill(band(line, [w * 0.5, w, w, w * 0.7, 0], { n: 18 }), paint)).join('')) +
    twice(() => glow(c, '128,200 150,330 126,440 140,540', 26, 0.35))
  );
};
/**
 * The front lock for one side only, at positive x; callers wrap it in twice to get the other. The
 * inner strand is drawn first and the wider outer one partly covers it, which gives depth without
 * an outline. Shadow and light on the outer strand start at 0.3 and 0.25 of its length, so its
 * root stays plain.
 */
const tress = (c: HairShades) => {
  const outer = '126,-40 130,90 158,210 150,330 168,430 136,540';
  const inner = '112,60 116,170 134,280 116,380 134,460 104,530';
  return (
    mass(band(inner, [10, 34, 40, 38, 24, 0], { n: 20 }), c, {
      line: 0,
      inside: dusk(c, shifted(inner, -8), 18, 0.7),
    }) +
    mass(band(outer, [44, 56, 60, 58, 40, 0], { n: 22 }), c, {
      line: 0,
      inside:
        dusk(c, shifted(stretch(outer, 0.3, 1, 6), -24), 20, 0.65) +
        glow(c, shifted(stretch(outer, 0.25, 0.9, 6), 8), 26, 0.55),
    })
  );
};
/**
 * A band of cloth with three creases, at 0.2, 0.5 and 0.8 of its length. Only the first point of
 * each short stretch is used. A crease reaches 0.55 of the width above and below the line: at
 * width 26 that is 14.3, a little more than the band's half width of 13, so it runs from edge to
 * edge.
 */
const scrunchie = (line: Line, width: number, tie: Colour) =>
  cloth(band(line, width, { round: true }), tie, {
    line: 1.4,
    inside: [0.2, 0.5, 0.8]
      .map(t => stretch(line, t, t + 0.05, 2)[0]!)
      .map(([x, y]) =>
        fill(
          lock(`${x - 2},${y - width * 0.55} ${x},${y} ${x - 4},${y + width * 0.55}`, 5),
          shades(tie).dark,
          see(0.5),
        ),
      )
      .join(''),
  });

/**
 * Each style gives the same three layers as functions, so nothing is drawn until a layer is
 * called. Each back needs something that closes the head: nape where the hair is tied away, or
 * skull continued by the style's own points where it hangs down. Styles without ribbons simply
 * leave out the second parameter.
 */
export const HAIRSTYLES = {
  /** Long and wavy, parted. */
  waves: c => ({
    'hair-back': () => longBack(c),
    'hair-locks': () => twice(() => tress(c)),
    'hair-front': () => parted(c, 'loose'),
  }),
  /** Long and wavy, with a full fringe. */
  fringed: c => ({
    'hair-back': () => longBack(c),
    'hair-locks': () => twice(() => tress(c)),
    'hair-front': () => bangs(c),
  }),
  // The side locks begin at y -70, up beside the fringe, and end at y 226, just below the back
  // mass at 222, so the two lower edges read as one cut.
  bob: c => ({
    'hair-back': () =>
      mass(smooth([...skull(), ...points('160,60 166,150 130,214 0,222 -130,214 -166,150 -160,60')]), c, {
        line: 0,
        paint: behind(c),
      }),
    'hair-locks': () =>
      twice(() =>
        mass(smooth('120,-70 150,-30 160,50 168,130 156,196 116,226 84,214! 108,190 118,140 112,80 108,0'), c, {
          line: 0,
          inside: dusk(c, '110,30 118,100 120,160 96,212', 20, 0.7) + glow(c, '140,0 146,80 150,150 130,210', 28, 0.5),
        }),
      ),
    'hair-front': () => bangs(c),
  }),
  // Both tails spring from nearly the same spot at the crown and the narrower one lies on top.
  // They are not mirrored, so the tail swings to one side. The scrunchie belongs to the front
  // layer, added after the parted hair, and spans x 40 to 88 over the root of the tails near x 50.
  ponytail: (c, tie) => ({
    'hair-back': () =>
      nape(c) +
      fall(c, '56,-214 160,-262 222,-130 200,50 232,230', [44, 84, 96, 86, 0]) +
      fall(c, '50,-214 140,-232 186,-90 164,70 182,190', [30, 56, 62, 54, 0]),
    'hair-locks': () => tendrils(c),
    'hair-front': () => parted(c, 'tucked') + scrunchie('40,-238 66,-244 88,-222', 26, tie),
  }),
  // The knot reaches down to y -206 while the nape's top lies at -222, so they overlap and leave
  // no gap. The last and widest dusk darkens that overlap, which sets the knot on the head.
  updo: c => ({
    'hair-back': () =>
      nape(c) +
      mass(smooth('-66,-236 -70,-284 -26,-322 34,-320 74,-282 66,-234 0,-206'), c, {
        line: 0.8,
        inside:
          glow(c, '-50,-270 -20,-304 26,-304 54,-274', 26, 0.6) +
          dusk(c, '-60,-226 -10,-244 40,-262 66,-296', 13, 0.55) +
          dusk(c, '-66,-216 0,-226 66,-216', 34, 0.9),
      }),
    'hair-locks': () => tendrils(c),
    'hair-front': () => parted(c, 'tucked'),
  }),
  // The tuft starts exactly where the braid's line ends, at 148,430, and the tie is drawn last to
  // cover the joint. The braid has narrowed there from 62 to about 46 and the tuft starts at 22,
  // so moving one end means moving all three.
  braids: (c, tie) => ({
    'hair-back': () => nape(c),
    'hair-locks': () =>
      twice(
        () =>
          braid(c, '134,96 160,190 158,310 148,430', 8, 62) +
          fall(c, '148,430 154,470 140,530', [22, 38, 0]) +
          cloth(band('134,428 162,430', 15, { round: true }), tie, { line: 1 }),
      ),
    'hair-front': () => parted(c, 'loose'),
  }),
  /** Long and straight with a blunt fringe and two loops on top. */
  hime: c => ({
    'hair-back': () =>
      twice(() =>
        mass(band('22,-204 26,-262 64,-300 108,-280 104,-228 66,-200', [26, 30, 32, 30, 28, 24], { n: 20 }), c, {
          line: 0.8,
          inside: glow(c, '30,-256 62,-294 100,-276', 14, 0.6),
        }),
      ) +
      mass(
        smooth([...skull(), ...points('160,100 172,400 164,700 140,850! 0,866 -140,850! -164,700 -172,400 -160,100')]),
        c,
        { line: 0, paint: behind(c), inside: twice(() => glow(c, '120,160 140,400 130,700', 30, 0.35)) },
      ),
    'hair-locks': () =>
      twice(() =>
        mass(smooth('110,-60 148,-20 154,60 155,166! 114,172! 113,80 108,0'), c, {
          line: 0.6,
          inside: dusk(c, '110,20 114,90 116,170', 14, 0.6) + glow(c, '136,0 138,80 138,160', 20, 0.45),
        }),
      ),
    'hair-front': () => bangs(c),
  }),
  /** Two high tails with curled ends. */
  twinTails: (c, tie) => ({
    'hair-back': () => nape(c),
    'hair-locks': () =>
      twice(
        () =>
          fall(c, '118,-150 206,-150 232,-20 196,110 226,240 196,320', [30, 62, 78, 72, 56, 0]) +
          fall(c, '120,-146 180,-130 196,-10 166,100 184,220', [24, 44, 52, 44, 0]) +
          bow(128, -146, 1.7, tie, false),
      ),
    'hair-front': () => bangs(c),
  }),
  /** Two buns and a full fringe. */
  spaceBuns: (c, tie) => ({
    'hair-back': () =>
      nape(c) +
      twice(() =>
        mass(smooth('70,-196 62,-256 98,-292 148,-280 168,-232 142,-186 100,-176'), c, {
          line: 0.8,
          inside: glow(c, '82,-244 108,-276 146,-262', 20, 0.6) + dusk(c, '84,-200 122,-214 156,-240', 14, 0.6),
        }),
      ),
    'hair-locks': () =>
      tendrils(c) + twice(() => cloth(band('84,-186 118,-182 144,-196', 13, { round: true }), tie, { line: 1.6 })),
    'hair-front': () => bangs(c),
  }),
  /** A smooth knot low in the neck, for gowns. */
  lowBun: (c, tie) => ({
    'hair-back': () =>
      nape(c) +
      mass(smooth('-96,70 -104,120 -60,164 0,176 60,164 104,120 96,70 0,40'), c, {
        line: 0.8,
        paint: behind(c),
        inside: glow(c, '-80,110 -20,150 60,140 92,100', 18, 0.4),
      }),
    'hair-locks': () =>
      twice(() => mass(band('108,-30 122,40 106,100 126,170 112,214', [0, 16, 14, 11, 0], { n: 18 }), c, { line: 0 })),
    'hair-front': () =>
      parted(c, 'tucked') + cloth(smooth('120,-54 136,-74 148,-50 140,-26 124,-30'), tie, { line: 1.4 }),
  }),
  /** Down to the shoulders, the ends flicked out. */
  lob: c => ({
    'hair-back': () =>
      mass(
        smooth([...skull(), ...points('154,60 158,170 176,262! 120,272 0,276 -120,272 -176,262! -158,170 -154,60')]),
        c,
        {
          line: 0,
          paint: behind(c),
        },
      ),
    'hair-locks': () =>
      twice(() =>
        mass(band('126,-50 134,60 150,160 148,230 186,282', [44, 52, 54, 44, 0], { n: 22 }), c, {
          line: 0,
          inside:
            dusk(c, '112,0 116,120 130,220 150,262', 18, 0.65) + glow(c, '140,-10 146,100 158,190 168,250', 24, 0.5),
        }),
      ),
    'hair-front': () => parted(c, 'loose'),
  }),
  /** Long, with a part of it tied up by a ribbon. */
  halfUp: (c, tie) => ({
    'hair-back': () => longBack(c) + bow(0, -236, 2, tie),
    'hair-locks': () => twice(() => fall(c, '122,10 134,130 150,250 140,380 156,470', [26, 38, 42, 34, 0])),
    'hair-front': () => parted(c, 'tucked'),
  }),
  /** One thick braid over her left shoulder. */
  sideBraid: (c, tie) => ({
    'hair-back': () =>
      nape(c) + mass(smooth('-20,90 70,70 150,110 160,190 110,200 20,150'), c, { line: 0, paint: behind(c) }),
    'hair-locks': () =>
      braid(c, '132,120 150,220 132,340 146,470', 9, 82) +
      fall(c, '146,470 152,510 136,572', [26, 44, 0]) +
      cloth(band('130,466 162,468', 17, { round: true }), tie, { line: 1.2 }) +
      tendrils(c),
    'hair-front': () => parted(c, 'loose'),
  }),
  /** Doll's curls down to the waist. */
  ringlets: (c, tie) => {
    // Stacks n curls downwards from y0, each drawn over the foot of the one before. The step
    // follows the full width w while the curls shrink, so the overlap gets smaller: by their
    // outline points a tenth curl still meets the ninth, but an eleventh would leave a gap.
    const curl = (x: number, y0: number, n: number, w: number) =>
      Array.from({ length: n }, (_, i) => {
        // This is the height of the curl's left shoulder, not its top, which lies 0.34 k higher.
        // At width 66 the step is 47.5, so nine curls from 50 put the last one at about 430.
        const y = y0 + i * w * 0.72;
        // Each curl loses 3.5 percent of the first one's width: the ninth of width 66 is about
        // 47.5 wide.
        const k = w * (1 - 0.035 * i);
        return mass(
          smooth(
            `${x - k * 0.5},${y} ${x + k * 0.1},${y - k * 0.34} ${x + k * 0.54},${y - k * 0.1} ${x + k * 0.5},${y + k * 0.4} ${x},${y + k * 0.72} ${x - k * 0.52},${y + k * 0.46}`,
          ),
          c,
          {
            line: 0.8,
            inside:
              glow(
                c,
                `${x - k * 0.3},${y + k * 0.1} ${x + k * 0.1},${y + k * 0.02} ${x + k * 0.44},${y + k * 0.14}`,
                k * 0.26,
                0.6,
              ) +
              dusk(
                c,
                `${x - k * 0.5},${y + k * 0.5} ${x},${y + k * 0.66} ${x + k * 0.5},${y + k * 0.4}`,
                k * 0.24,
                0.7,
              ),
          },
        );
      }).join('');
    // The back curls start at 330, above the plain mass's lower edge at 430, and hang past it, so
    // that edge is broken up. In front the narrower, shorter column at x 164 is drawn over the
    // wide one at x 134.
    return {
      'hair-back': () =>
        mass(smooth([...skull(), ...points('154,60 170,220 150,400 0,430 -150,400 -170,220 -154,60')]), c, {
          line: 0,
          paint: behind(c),
        }) + twice(() => curl(64, 330, 4, 66)),
      'hair-locks': () => twice(() => curl(134, 50, 9, 66) + curl(164, 120, 6, 54)),
      'hair-front': () => bangs(c) + twice(() => bow(132, -96, 1.15, tie)),
    };
  },
  /** Long and smooth as water, parted. */
  sleek: c => ({
    'hair-back': () =>
      mass(
        smooth([
          ...skull(),
          ...points('158,100 176,400 182,640 150,760! 60,720 0,770! -60,720 -150,760! -182,640 -176,400 -158,100'),
        ]),
        c,
        {
          line: 0,
          paint: behind(c, c.tip),
          inside: twice(() => glow(c, '130,160 150,400 140,680', 30, 0.4)),
        },
      ),
    'hair-locks': () => twice(() => fall(c, '126,0 138,160 156,330 150,500 166,640', [40, 54, 56, 44, 0])),
    'hair-front': () => parted(c, 'loose'),
  }),
  /** Loops of hair like clouds above, the rest falling free. */
  cloudLoops: (c, tie) => ({
    'hair-back': () =>
      mass(
        smooth([...skull(), ...points('156,100 176,420 168,700 130,860! 0,880 -130,860! -168,700 -176,420 -156,100')]),
        c,
        {
          line: 0,
          paint: behind(c),
          inside: twice(() => glow(c, '126,160 146,420 132,760', 30, 0.35)),
        },
      ) +
      twice(
        () =>
          mass(band('14,-206 20,-290 76,-346 138,-320 132,-250 76,-204', [26, 30, 34, 34, 30, 24], { n: 22 }), c, {
            line: 0.8,
            inside: glow(c, '24,-280 72,-338 130,-314', 15, 0.6),
          }) +
          mass(band('8,-214 4,-300 30,-350 58,-330 50,-260 20,-210', [20, 24, 26, 24, 22, 18], { n: 20 }), c, {
            line: 0.8,
          }),
      ),
    'hair-locks': () => twice(() => fall(c, '120,10 130,150 146,300 138,450 150,560', [22, 34, 38, 28, 0])),
    'hair-front': () =>
      parted(c, 'tucked') + cloth(band('-30,-222 0,-230 30,-222', 12, { round: true }), tie, { line: 1.4 }),
  }),
} satisfies Record<string, Hairstyle>;
/**
 * The names stay exact because the table uses satisfies; a Record annotation would widen them to
 * string. A new entry joins this type by itself.
 */
export type HairstyleName = keyof typeof HAIRSTYLES;
