import { drawing } from '../../art/kit/svg.ts';
import { streetTab, TAB } from '../../art/places/shops/shopStreet.ts';
import { SHOPS, type ShopName } from '../../art/scenes/houses.ts';
import { DAY } from '../../art/scenes/light.ts';
import type { Sprites } from '../../types.ts';

const tab = (name: ShopName, look: Parameters<typeof streetTab>[2]) => () =>
  drawing(TAB.w, TAB.h, streetTab(name, DAY, look));

/** The shops as miniatures along the kerb, and the lots that tell what is to come. */
export default Object.fromEntries(
  (Object.keys(SHOPS) as ShopName[]).flatMap(name => [
    [`icon_${name}_normal`, tab(name, {})],
    [`icon_${name}_selected`, tab(name, { chosen: true })],
    [`lot_${name}_normal`, tab(name, { built: false })],
    [`lot_${name}_selected`, tab(name, { built: false, chosen: true })],
  ]),
) satisfies Sprites;
