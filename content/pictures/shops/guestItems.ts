/*
 * Makes one icon for each thing that guests have left. A table leads from the thing's id to a
 * function, mostly one that looks up a garment, and the export turns the ids into paths and sets a
 * common scale.
 */
import { GARMENTS } from '../../art/heroine/closet/index.ts';
import { ribbon } from '../../art/heroine/clothes/crowns.ts';
import { garmentIcon } from '../../art/heroine/icon.ts';
import { drawing } from '../../art/kit/svg.ts';
import { shears } from '../../art/places/shops/keepsakes.ts';
import { LEFT } from '../../ids/guests.ts';
import type { Drawing, Pictures } from '../../types.ts';

const SIZE = 128;
/**
 * The id must be in GARMENTS. The "!" only quiets the type check, and a wrong id shows up when the
 * icon is drawn, not on import.
 */
const garment = (id: number) => garmentIcon(GARMENTS.find(one => one.id === id)!)(SIZE);

/** What guests have left in the shops: most of it is worn by somebody else too. */
const THINGS: Record<number, () => Drawing> = {
  [LEFT.素描本]: () => garment(130013),
  [LEFT.小银剪]: () => drawing(SIZE, SIZE, shears()),
  [LEFT.格纹围巾]: () => garment(110012),
  [LEFT.停走的表]: () => garment(120004),
  [LEFT.胶片相机]: () => garment(139003),
  [LEFT.忘带的伞]: () => garment(130007),
  // Stands in no closet: this object offers the icon just a way of wearing and its layers.
  [LEFT.红色发带]: () => garmentIcon({ wearing: 'clip', look: () => ({ layers: ribbon('#d8405a') }) })(SIZE),
  [LEFT.帆布袋]: () => garment(130003),
};

/**
 * The scale comes after the spread, so 2.5 wins over one that the drawing brings along.
 */
export default Object.fromEntries(
  Object.entries(THINGS).map(([id, draw]) => [`ui/guestItem/guestItem_${id}.png`, () => ({ ...draw(), scale: 2.5 })]),
) satisfies Pictures;
