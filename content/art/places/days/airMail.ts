import { at, blurBox, C, circle, glow, group, lin, line, mix, path, range, rect } from '../../kit/svg.ts';
import { DAY } from '../../scenes/light.ts';
import { airship, cloud } from '../../scenes/sky.ts';

/** Daily tasks come by airship: it carries the day's gifts, and every task is a boarding pass. */

export const skyWay = (w: number, h: number) =>
  rect(0, 0, w, h, 0, lin(['#8CC9EC', ['#BFE3F5', 0.28], ['#E3F3FA', 0.6], '#F3E9F3'])) +
  glow(w * 0.82, 130, 330, '#FFF8DC', 1) +
  range(12, i =>
    cloud(
      [90, 640, 40, 690, 330, 120, 610, 20, 700, 300, 90, 620][i]!,
      170 + i * 98,
      0.6 + ((i * 7) % 5) * 0.16,
      DAY,
      0.95,
    ),
  );

/** Where the four gifts hang. */
const NETS = [205, 350, 495, 640];

/** The ship with a garland of ropes for four gifts. 720 x 420; they end 268 below its upper edge. */
export const cargoShip = () =>
  NETS.map((x, i) =>
    line(
      `M${[250, 346, 470, 564][i]} ${[176, 196, 196, 176][i]}Q${[214, 338, 494, 630][i]} 236 ${x} 268`,
      '#B98560',
      3.4,
    ),
  ).join('') +
  at(408, 116, airship(0, 0, DAY, { banner: '' }), 1.36) +
  NETS.map(x => circle(x, 268, 6, C.gold[400])).join('');

/** The net in which a gift hangs, 110 x 110 behind it. */
export const net = () =>
  line('M55 0L16 50M55 0L94 50M55 0V40', '#B98560', 2.6) +
  path(
    'M10 50H100Q96 104 55 106Q14 104 10 50Z',
    lin([
      ['#FFF6EA', 0, 0.9],
      ['#F0D2B0', 1, 0.9],
    ]),
  ) +
  range(5, i => line(`M${18 + i * 18} 52Q${26 + i * 14} 84 55 104`, '#D0A47C', 1.4, { opacity: 0.7 })) +
  rect(6, 44, 98, 10, 5, lin([C.gold[300], C.gold[500]]));

/** A boarding pass, 672 x 128, its stub 176 wide; a striped edge in the task's colour. */
export function pass(tone: readonly [string, string], { w = 672, h = 128, stub = 176, used = false } = {}): string {
  const x = w - stub;
  const d = `M20 0H${x - 12}A12 12 0 0 0 ${x + 12} 0H${w - 20}Q${w} 0 ${w} 20V${h - 20}Q${w} ${h} ${w - 20} ${h}H${x + 12}A12 12 0 0 0 ${x - 12} ${h}H20Q0 ${h} 0 ${h - 20}V20Q0 0 20 0Z`;
  return (
    group(path(d, '#2E6A8F'), { transform: 'translate(0 6)', opacity: 0.2, filter: blurBox(5, 0, 0, w, h + 10) }) +
    path(d, used ? '#F1F4F8' : lin([C.white, '#FBFDFF'])) +
    path(`M20 0H34V${h}H20Q0 ${h} 0 ${h - 20}V20Q0 0 20 0Z`, lin([...tone])) +
    range(6, i =>
      path(`M0 ${10 + i * 24}L34 ${-6 + i * 24}V${4 + i * 24}L0 ${20 + i * 24}Z`, C.white, {
        opacity: i * 24 + 20 < h ? 0.5 : 0,
      }),
    ) +
    path(
      `M${x + 12} 0H${w - 20}Q${w} 0 ${w} 20V${h - 20}Q${w} ${h} ${w - 20} ${h}H${x + 12}A12 12 0 0 0 ${x} ${h - 12}V12A12 12 0 0 0 ${x + 12} 0Z`,
      mix(tone[0], C.white, 0.62),
      { opacity: used ? 0.4 : 1 },
    ) +
    line(`M${x} 20V${h - 18}`, mix(tone[1], C.white, 0.2), 2.6, { 'stroke-dasharray': '1 9' })
  );
}
