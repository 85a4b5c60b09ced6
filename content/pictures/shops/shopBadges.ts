/*
 * Draws the bubble, with its shadow, that stands behind a shop's sign on the map.
 */
import { C, drawing, lin, path, shadow } from '../../art/kit/svg.ts';
import type { Pictures } from '../../types.ts';

/**
 * An arc of radius 32 around (37.5, 36), closed by a point at y 80. It is centred on a canvas 75
 * wide and leaves 5 below the tip.
 */
const BUBBLE = 'M37.5 4A32 32 0 0 1 50 65.4L37.5 80L25 65.4A32 32 0 0 1 37.5 4Z';

export default {
  /** Behind the signs over the shops of the map. */
  'ui/scene/buildingState.png': () =>
    drawing(
      75,
      85,
      shadow(8, 6, 59, 60, 30) +
        path(BUBBLE, lin([C.white, C.cream[100]]), {
          stroke: C.gold[300],
          'stroke-width': 2.5,
          'stroke-linejoin': 'round',
        }),
      { scale: 2 },
    ),
} satisfies Pictures;
