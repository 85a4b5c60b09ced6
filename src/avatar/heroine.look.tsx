/*
 * Offers three scenes for viewing the heroine: whole suits, chance mixtures of garments, and her
 * face in each animation. `suits` and `mixes` turn the closet's configuration into lists of
 * garment ids and hand them to `lineUp`, which makes one avatar for each and scales it to its
 * cell; `moods` places bare avatars in clipped frames instead.
 */
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { eClosetSlot } from '#config/outfits/closetTypes';
import { Group } from '#engine';
import type { Scenes } from '#look';
import { ActionStateConst } from './ActionStateConst.ts';
import { AvatarDBData } from './AvatarDBData.ts';
import { AvatarDBEffect } from './AvatarDBEffect.ts';

const { CLS_HAIR, CLS_SKIRT, CLS_CLOTHES, CLS_PANTS, CLS_SHOE } = eClosetSlot;
const OFTEN = [CLS_HAIR, CLS_SHOE];
const PAGE = { width: 720, height: 1280 };

/** Outfits side by side, small: `--size 1440x2560` shows more of them. */
function lineUp(outfits: readonly (readonly number[])[], columns: number): Group {
  const group = Object.assign(new Group(), PAGE);
  const width = PAGE.width / columns;
  // Rows are rounded up so that a last, partly filled one fits: 40 outfits in 8 columns make 5
  // rows of cells 90 by 256, and the scale is the smaller of 90/375 and 256/800, 0.24.
  const height = PAGE.height / Math.ceil(outfits.length / columns);
  const scale = Math.min(width / 375, height / 800);
  for (const [i, ids] of outfits.entries()) {
    const x = ((i % columns) + 0.5) * width;
    const y = (Math.floor(i / columns) + 1) * height - 24 * scale;
    group.addChild(Object.assign(heroine(ids), { x, y, scaleX: scale, scaleY: scale }));
  }
  return group;
}

function heroine(ids: readonly number[], animation: string = ActionStateConst.IDLE): AvatarDBEffect {
  const data = new AvatarDBData();
  data.initData({ dbName: 'body', autoClean: false, dbType: 1, autoPlayEffect: animation, bShowClotheEff: true });
  data.setDressByArr(ids);
  return Object.assign(new AvatarDBEffect(data), { bShowLoadingBar: false });
}

/** Her face in every mood, silent and talking. */
function moods(): Group {
  const group = Object.assign(new Group(), { width: PAGE.width, height: 400 });
  for (const [i, animation] of Object.values(ActionStateConst).entries()) {
    const frame = group.addChild(Object.assign(new Group(), { width: 136, height: 190 }));
    // Fills downwards in pairs, two rows to a column: entry 3 stands in column 1, row 1, at x 148
    // and y 205.
    frame.x = Math.floor(i / 2) * 144 + 4;
    frame.y = (i % 2) * 200 + 5;
    frame.clip = { x: 0, y: 0, width: 136, height: 190 };
    frame.addChild(Object.assign(heroine([], animation), { x: 68, y: 1010, scaleX: 1.35, scaleY: 1.35 }));
  }
  return group;
}

function suits(): Group {
  const outfits = Object.values(ClosetConfHelp.getSuitConfs()).map(({ id, effClosetId }) => {
    const pieces = ClosetConfHelp.getConfListBySuitId(id)?.map(row => row.id) ?? [];
    return effClosetId ? [...pieces, effClosetId] : pieces;
  });
  return lineUp(outfits, 6);
}

/** Forty chance outfits, always the same ones: `--args '[1]'` shows the next forty. */
function mixes(page = 0): Group {
  const all = ClosetConfHelp.getClotheList();
  const slots = [...new Set(all.map(row => row.slot))];
  const outfit = (number: number) => {
    // A fraction from 0 up to 1 that depends only on the outfit's number and `of`, so a page looks
    // the same on every run.
    const chance = (of: number) => Math.abs(Math.sin(number * 127.1 + of * 311.7) * 43_758.5) % 1;
    const hasDress = chance(0) < 0.4;
    const worn = slots.filter(slot => {
      // A skirt excludes clothes and pants: with `hasDress` only the skirt passes, without it only
      // the other two.
      if ([CLS_SKIRT, CLS_CLOTHES, CLS_PANTS].includes(slot)) return hasDress === (slot === CLS_SKIRT);
      return chance(slot) < (OFTEN.includes(slot) ? 0.9 : 0.3);
    });
    return worn.map(slot => {
      const rows = all.filter(row => row.slot === slot);
      // The added 1000 makes this a different draw from the one that let the slot in. The slots
      // come from `all`, so `rows` has at least one entry.
      return rows[Math.floor(chance(slot + 1000) * rows.length)]!.id;
    });
  };
  return lineUp(
    Array.from({ length: 40 }, (_, i) => outfit(page * 40 + i)),
    8,
  );
}

export default { suits, mixes, moods } satisfies Scenes;
