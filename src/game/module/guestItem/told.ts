/*
 * Names the picture of a guest's thing and fills its two labels, for the shelf page and the box
 * alike.
 */
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import type { GuestItemConf } from '#config/rows/guest';
import { App } from '#core/App';
import { formatLang } from '#core/texts/StringUtils';
import type { Label } from '#engine';

/**
 * Id 5 gives guestItem_5_png.
 */
export const pictureOf = (id: number) => `guestItem_${id}_png`;

/** Says what it is, and in which shop it was found. */
export function tell({ name, businessId }: GuestItemConf, labName: Label, labPlace: Label): void {
  labName.text = formatLang(App._T.find('guestItemTips1'), name);
  labPlace.text = formatLang(App._T.find('guestItemTips2'), BusinessConfHelp.getBusinessConf(businessId)?.name);
}
