import type { BoneTimeline, SlotTimeline } from '#engine/skeleton/format';
import { C, drawing, glow, lin, path } from '../../art/kit/svg.ts';
import type { Skeleton } from '../../types.ts';

/** The lights that the city has by night only. Their origin is on the ground, in the middle of the street. */
const FRAME_RATE = 24;
const round = (n: number) => Math.round(n * 100) / 100;

/** What an effect shows, each piece on a bone of its own, with one endless animation of the effect's own name. */
function effect(
  name: string,
  duration: number,
  pieces: {
    sprite: string;
    x: number;
    y: number;
    bone: Omit<BoneTimeline, 'name'>;
    slot?: Omit<SlotTimeline, 'name'>;
  }[],
  sprites: Skeleton['sprites'],
): Skeleton {
  const names = pieces.map((_, i) => `piece${i}`);
  const armature = {
    name,
    bone: pieces.map(({ x, y }, i) => ({ name: names[i]!, transform: { x, y } })),
    slot: names.map(piece => ({ name: piece, parent: piece })),
    skin: [{ slot: pieces.map(({ sprite }, i) => ({ name: names[i]!, display: [{ name: sprite }] })) }],
    animation: [
      {
        name,
        duration,
        bone: pieces.map(({ bone }, i) => ({ name: names[i]!, ...bone })),
        slot: pieces.flatMap(({ slot }, i) => (slot ? [{ name: names[i]!, ...slot }] : [])),
      },
    ],
  };
  return { data: { name, frameRate: FRAME_RATE, armature: [armature] }, sprites };
}

/** Two beams behind the roofs, as on the evening of a first night. */
const SWING = 480;
const beam = (x: number, from: number, to: number) => ({
  sprite: 'beam',
  x,
  y: -200,
  bone: {
    rotateFrame: [from, to, from].map((rotate, i) => ({ duration: i < 2 ? SWING / 2 : 0, tweenEasing: 0, rotate })),
  },
});

/** Fireflies among the trees and above the pavement. */
const FLIGHT = 240;
const STEPS = 8;
const flies = Array.from({ length: 22 }, (_, i) => {
  const turn = (i * 2.4) % 6.28;
  const way = (step: number) => ({
    x: round(34 * Math.sin((step / STEPS) * 6.283 + turn)),
    y: round(18 * Math.sin((step / STEPS) * 12.566 + turn * 2)),
  });
  const shine = (step: number) => Math.round(15 + 85 * Math.max(0, Math.sin((step / STEPS) * 6.283 + i * 1.7)));
  const steps = Array.from({ length: STEPS + 1 }, (_, step) => step);
  const duration = (step: number) => (step < STEPS ? FLIGHT / STEPS : 0);
  return {
    sprite: 'fly',
    x: -1040 + i * 98 + ((i * 37) % 40),
    y: -30 - ((i * 83) % 260),
    bone: { translateFrame: steps.map(step => ({ duration: duration(step), tweenEasing: 0, ...way(step) })) },
    slot: {
      colorFrame: steps.map(step => ({ duration: duration(step), tweenEasing: 0, value: { aM: shine(step) } })),
    },
  };
});

export default [
  effect('zcj_light', SWING, [beam(-560, -24, 8), beam(420, 18, -14)], {
    beam: drawing(
      260,
      1400,
      [
        [8, 0.1],
        [40, 0.1],
        [70, 0.1],
      ]
        .map(([inset, alpha]) =>
          path(
            `M126 700L${inset} 0H${260 - inset!}L134 700Z`,
            lin([
              ['#FFF1CF', 0, 0],
              ['#FFE3A6', 0.8, alpha!],
              ['#FFE3A6', 1, 0],
            ]),
          ),
        )
        .join(''),
    ),
  }),
  effect('zcj_xsp', FLIGHT, flies, { fly: drawing(28, 28, glow(14, 14, 13, C.gold[200], 0.95)) }),
];
