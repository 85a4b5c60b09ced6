/*
 * Fills one table of sprites from two lists of names, so a name added to either list in the art
 * modules gets its sprites here without another edit.
 */
import { emblem, emblemNames } from '../../art/kit/emblems.ts';
import { glyph, glyphNames } from '../../art/kit/glyphs.ts';
import { C, drawing } from '../../art/kit/svg.ts';
import type { Sprites } from '../../types.ts';

/** emblem_<name>, 64 wide: places and currencies. glyph_<name>, 32 wide: actions; glyph_<name>_w in white. */
const sprites: Sprites = {};
for (const name of emblemNames) sprites[`emblem_${name}`] = drawing(64, 64, emblem(32, 32, name));
for (const name of glyphNames) {
  sprites[`glyph_${name}`] = drawing(32, 32, glyph(16, 16, name));
  sprites[`glyph_${name}_w`] = drawing(32, 32, glyph(16, 16, name, 32, C.white));
}

export default sprites;
