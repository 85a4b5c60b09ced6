/*
 * Draws the characters on two pages, one with a clipped cell for each pairing of character and
 * mood, one with them all in a row. Both get their skeletons from the same helper, which sets the
 * mood as autoplay and as idle. The skeletons load by themselves, so the grid sets their height
 * only in the load callback.
 */
import { Group } from '#engine';
import { color } from '#engine/skin';
import { type Scenes, wear } from '#look';
import { CommonDBEffect } from './entities/CommonDBEffect.ts';
import { eDragonType } from './entities/DBEffectData.ts';

const PEOPLE = ['designer', 'partner', 'photographer', 'shopGirl', 'grandmother', 'student', 'officeWorker', 'rival'];
const MOODS = ['idle', 'happy', 'beishang', 'fennu', 'haixuan'];

type Place = Partial<Pick<CommonDBEffect, 'x' | 'y' | 'scaleX' | 'scaleY'>>;
function person(dbName: string, mood: string, place: Place, funcObj: object | null = null, loaded = () => {}) {
  const info = { dbName, dbType: eDragonType.NPC, autoClean: false, autoPlayEffect: mood, defaultIdle: mood };
  return Object.assign(new CommonDBEffect({ ...info, loadCompleteCallFunc: loaded, funcObj }), place);
}

/** Everybody's face in every mood. `--args '["_say"]'` lets them speak. */
function castMoods(suffix = ''): Group {
  const page = Object.assign(new Group(), { width: 720, height: 1280 });
  page.addChild(
    wear(
      <skin width={720} height={1280}>
        <rect fill={color.cream[100]} width={720} height={1280} />
      </skin>,
    ),
  );
  for (const [row, name] of PEOPLE.entries())
    for (const [column, mood] of MOODS.entries()) {
      // Five columns of 144 and eight rows of 160 fill the 720 by 1280 page exactly; another name
      // or mood would run over its edge.
      const [width, height, scale] = [144, 160, 0.75];
      const frame = page.addChild(Object.assign(new Group(), { width, height, x: column * width, y: row * height }));
      frame.clip = { x: 0, y: 0, width, height };
      const him = person(name, mood + suffix, { x: width / 2, scaleX: scale, scaleY: scale }, frame, () => {
        // Puts the top of the skeleton 8 below the cell's edge: with bounds.y at -400, y becomes 8
        // + 300 = 308.
        him.y = 8 - him.dbAni!.getArmature().bounds.y * scale;
      });
      frame.addChild(him);
    }
  return page;
}

/** Side by side, as tall as they are. */
function cast(): Group {
  const page = Object.assign(new Group(), { width: 720, height: 560 });
  for (const [i, name] of PEOPLE.entries())
    page.addChild(person(name, 'idle', { x: 46 + i * 90, y: 520, scaleX: 0.42, scaleY: 0.42 }));
  return page;
}

export default { cast, castMoods } satisfies Scenes;
