import { expect, it } from 'vitest';
import { resources } from '#engine/assets/ResourceLoader';
import { startClient } from '#testing/client';
import { WorldFiles } from '#testing/worldFiles';
import { BIG_REWARD_SCRIPT_ID, GiftOpenLinesMgr } from './GiftOpenLinesMgr.ts';

it('each seller has his lines, as long as their floor is loaded; what all of them say comes last', async () => {
  const game = await startClient();
  const files = new WorldFiles();
  files.instead['assets/config/giftGame/3/plc.json'] = new TextEncoder().encode('["嘀嗒。"]');
  resources.readFile = files.read;
  const lines = GiftOpenLinesMgr.getInstance();
  let loaded = 0;
  for (const script of [3, BIG_REWARD_SCRIPT_ID]) lines.loadCfg(script, () => loaded++);
  game.pass(500);
  expect([loaded, lines.getCfg(3, 2).length, lines.getCfg(3, 2).at(-1)]).toEqual([2, 4, '嘀嗒。']);
  expect([lines.getCfg(BIG_REWARD_SCRIPT_ID, 1).length, lines.getCfg(4, 1)]).toEqual([4, []]);
  lines.freeConf(3);
  expect(lines.getCfg(3, 2)).toEqual([]);
});
