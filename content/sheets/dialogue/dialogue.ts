import { shadow } from '#engine/skin/tokens';
import { namePlate } from '../../art/kit/frames.ts';
import { dialogueBox } from '../../art/kit/panels.ts';
import { at, drawing } from '../../art/kit/svg.ts';
import { speakerRibbon } from '../../art/places/story/speakerRibbon.ts';
import { pictureFrame, shoutedBox, toldBox } from '../../art/places/story/storyBoxes.ts';
import type { Sprites } from '../../types.ts';

const { rest, float } = shadow;
const box = { bleed: rest.bleed, scale9: [40, 40, 40, 40] } as const;

/** What surrounds the words of a story. */
export default {
  dialogueBg_1: drawing(96, 96, dialogueBox(0, 0, 96, 96), { ...box, scale9: [40, 40, 40, 40] }),
  dialogueBg_2: drawing(96, 96, toldBox(96, 96), { ...box, scale9: [40, 40, 40, 40] }),
  dialogueBg_5: drawing(672, 220, shoutedBox(672, 220), { bleed: rest.bleed }),
  /** The player's name, and that of others. */
  'image-title-01': drawing(190, 56, namePlate(0, 0, 190), { bleed: 16, scale9: [27, 30, 27, 36] }),
  'image-title-02': drawing(190, 56, at(0, 0, speakerRibbon('#7482DC')), { bleed: 16, scale9: [27, 30, 27, 40] }),
  frame: drawing(200, 200, pictureFrame(200, 200, 63), { bleed: float.bleed, scale9: [80, 80, 80, 80] }),
} satisfies Sprites;
