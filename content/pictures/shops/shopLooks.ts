/*
 * Draws all that the repainting of a shop needs: scaffold, covers, ladder, buckets, paw prints and
 * the day behind them. Most pictures are the same for all shops. Two more are made for each entry
 * of SITES, the wet paint and the colour chart, with the colours found by the site's shop name in
 * SHOPS. Backgrounds that reach the screen's edge are made higher by the notch, so their canvas
 * and what fills it must grow together.
 */
import { size } from '#engine/skin/tokens';
import { at, C, drawing, mix, rect } from '../../art/kit/svg.ts';
import { rays } from '../../art/places/shops/keepsakes.ts';
import {
  brushStroke,
  bucket,
  cover,
  fallenCover,
  ladder,
  paintChart,
  paintedCat,
  paintingDay,
  pawPrints,
  rolledCover,
  scaffold,
  siteBoard,
  wetPaint,
} from '../../art/places/shops/paintSite.ts';
import { confetti } from '../../art/places/story/theatre.ts';
import { SHOPS } from '../../art/scenes/houses.ts';
import { SITES } from '../../art/scenes/plan.ts';
import type { Pictures } from '../../types.ts';

/**
 * Shared by the rolled, the fallen and the hanging cover, so that they pass for one cloth.
 */
const COVER = [C.mint[300], '#FFFFFF'] as const;
/**
 * Bucket, cat and paw prints take the same paint.
 */
const PINK = C.blush[400];
/** As wide as the widest screen. */
const WIDE = 960;
/** Paint and street go on behind a notch. */
const NOTCH = size.stage.notch;
/**
 * A plain strip fills the height of the notch and the wet paint starts right under it. The strip
 * is one unit higher than the notch, so the two overlap and no seam shows at their border. The
 * canvas that holds this must be higher by NOTCH as well, as in 210 + NOTCH.
 */
const paintFrom = (tone: string) =>
  rect(0, 0, WIDE, NOTCH + 1, 0, mix(mix(tone, C.white, 0.3), C.white, 0.28)) + at(0, NOTCH, wetPaint(WIDE, tone));

/** The building site where shops get another look, in each shop's own paint. */
export default {
  'ui/business/looks/paint_day.jpg': () =>
    drawing(WIDE, 1560 + NOTCH, paintingDay(WIDE, 1560) + rect(0, 1559, WIDE, NOTCH + 1, 0, '#FFF8EE')),
  'ui/business/looks/scaffold.png': () => drawing(640, 790, scaffold()),
  'ui/business/looks/cover_rolled.png': () => drawing(600, 72, rolledCover(600, COVER)),
  'ui/business/looks/cover_fallen.png': () => drawing(660, 116, fallenCover(660, COVER)),
  'ui/business/looks/cover_down.png': () => drawing(600, 700, cover(600, 700, COVER)),
  'ui/business/looks/bucket_pink.png': () => drawing(90, 90, at(2, 4, bucket(PINK)), { scale: 2 }),
  'ui/business/looks/bucket_mint.png': () => drawing(90, 90, at(2, 4, bucket(C.mint[200], false)), { scale: 2 }),
  'ui/business/looks/ladder.png': () => drawing(100, 404, ladder(), { scale: 1.5 }),
  'ui/business/looks/painted_cat.png': () => drawing(110, 90, paintedCat(PINK), { scale: 2 }),
  'ui/business/looks/paws.png': () => drawing(170, 24, pawPrints(PINK), { scale: 2 }),
  'ui/business/looks/stroke.png': () => drawing(330, 96, brushStroke(330, 84, C.mint[500]), { scale: 1.5 }),
  'ui/business/looks/paper_rain.png': () => drawing(720, 1000, confetti(720, 1000)),
  'ui/business/looks/site_rays.png': () => drawing(500, 500, rays(250)),
  'ui/business/looks/site_board.png': () => drawing(620, 330, siteBoard(620, 330)),
  ...Object.fromEntries(
    Object.entries(SITES).flatMap(([id, { shop }]) => [
      [`ui/business/shops/paint_${id}.png`, () => drawing(WIDE, 210 + NOTCH, paintFrom(SHOPS[shop].accent))],
      [`ui/business/looks/chart_${id}.png`, () => drawing(648, 140, at(4, 4, paintChart(640, 124, SHOPS[shop])))],
    ]),
  ),
} satisfies Pictures;
