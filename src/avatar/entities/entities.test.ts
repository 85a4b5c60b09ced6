import { beforeEach, describe, expect, it, vi } from 'vitest';
import { App } from '#core/App';
import { CommonUtils } from '#core/utils/CommonUtils';
import { Group, stage } from '#engine';
import { fileAt, openWardrobe, passFrames } from '../testing/wardrobe.ts';
import { BaseUIEntity } from './BaseUIEntity.ts';
import { CommonDBEffect } from './CommonDBEffect.ts';
import { eDragonType, type IDBEffectData } from './DBEffectData.ts';
import { UIDBEffect } from './UIDBEffect.ts';

let asked: string[];
let isOpen: boolean;
beforeEach(() => {
  asked = [];
  isOpen = true;
  // While `isOpen` is false the file comes only after a timer, so calls made right after
  // construction meet an entity without an armature.
  openWardrobe(url => {
    asked.push(url);
    return isOpen ? fileAt(url) : new Promise(resolve => setTimeout(() => resolve(fileAt(url))));
  });
});

let count = 0;
/**
 * A new name each time, so that no test finds a skeleton that another has already loaded.
 */
const newName = () => `effect${++count}`;
const make = (info: IDBEffectData = {}) =>
  new CommonDBEffect({ dbName: newName(), dbType: eDragonType.EFFECT, ...info });
const stateOf = (entity: BaseUIEntity) => {
  const { name, currentTime } = entity.dbAni!.getAnimation().lastState!;
  // Time becomes a frame number at 24 frames a second: 0.25 s reads as frame 6. Rounding absorbs
  // small errors in the time.
  return [name, Math.round(currentTime * 24)];
};
/** A second of the world's clocks: they count whole milliseconds. */
const SECOND = 63;

describe('an entity', () => {
  it('without a kind lies among the interface’s', async () => {
    const name = newName();
    // With no `dbType`, `getPath` fills in the UI kind before the load starts, hence the `ui`
    // folder in the expected paths.
    stage.addChild(new CommonDBEffect({ dbName: name }));
    await passFrames(1);
    expect(asked).toEqual(['ske.json', 'tex.json', 'tex.png'].map(end => `assets/dragon/ui/${name}_${end}`));
  });

  // Each row gives a description, what is asked of the entity before its skeleton comes, and the
  // animation and frame expected then. A request outranks `autoPlayEffect`, and of two requests
  // the later one counts.
  it.each<[string, IDBEffectData, (entity: BaseUIEntity) => void, [string, number]]>([
    ['nothing', {}, () => {}, ['idle', 0]],
    ['what its description says', { autoPlayEffect: 'happy' }, () => {}, ['happy', 0]],
    ['what it was asked for', { autoPlayEffect: 'idle' }, e => e.play('happy'), ['happy', 0]],
    ['the frame it was to stop at', { autoPlayEffect: 'idle' }, e => e.gotoAndStopByFrame('happy', 6), ['happy', 6]],
    ['its last wish', {}, e => [e.gotoAndStopByFrame('idle', 6), e.play('happy')], ['happy', 0]],
  ])('that was not there yet plays %s when it is', async (_, info, ask, expected) => {
    isOpen = false;
    const entity = stage.addChild(make(info));
    ask(entity);
    while (!entity.dbAni) await passFrames(1);
    expect(stateOf(entity)).toEqual(expected);
  });

  it('keeps its frame from one loop to the next, and only gets ready with -2', async () => {
    const entity = stage.addChild(make({ autoPlayEffect: 'idle' }));
    await passFrames(20);
    const [, frame] = stateOf(entity);
    // -2 must leave the running animation and its frame untouched; the plain `play` after it
    // switches and carries the frame over. Only the last call, with `false` as its fifth argument,
    // starts again from 0.
    entity.play('happy', -2);
    expect(stateOf(entity)).toEqual(['idle', frame]);
    entity.play('happy');
    expect(stateOf(entity)).toEqual(['happy', entity.getCurFrameNum()]);
    expect(entity.getCurFrameNum()).toBeGreaterThan(4);
    entity.play('idle', 0, 'idle', false, false);
    expect(stateOf(entity)).toEqual(['idle', 0]);
  });

  it('stops a frame later, and then says so; it goes on where it was paused', async () => {
    const entity = stage.addChild(make({ autoPlayEffect: 'idle' }));
    await passFrames(20);
    entity.pause();
    const paused = stateOf(entity);
    await passFrames(5);
    expect(stateOf(entity)).toEqual(paused);
    entity.resume();
    await passFrames(10);
    expect(stateOf(entity)[1]).toBeGreaterThan(paused[1] as number);
    const stopped = vi.fn();
    entity.gotoAndStopByFrame('happy', 12, stopped);
    // The callback has to come once, and the armature must really be at rest on the new animation,
    // not just show it.
    await passFrames(10);
    expect([stopped.mock.calls.length, stateOf(entity)[0], entity.dbAni!.isPlaying]).toEqual([1, 'happy', false]);
  });

  it('off the stage rests or is released, and comes back as it was told', async () => {
    const rests = stage.addChild(make({ autoPlayEffect: 'happy', autoClean: false }));
    const ends = stage.addChild(make({ autoPlayEffect: 'happy', autoClean: true }));
    await passFrames(2);
    for (const entity of [rests, ends]) entity.removeFromParent();
    // Read with no frame in between: leaving the stage acts at once. `autoClean` decides whether
    // the armature is kept and stopped, or given up.
    expect([rests.dbAni?.isPlaying, ends.dbAni]).toEqual([false, null]);
    stage.addChild(rests);
    expect(rests.dbAni!.getPlayName()).toBe('happy');
  });

  it('tells of taps where it shows something', async () => {
    const entity = stage.addChild(make({ bCanClick: true }));
    entity.x = entity.y = 100;
    const tapped = vi.fn();
    entity.on(BaseUIEntity.CLICK_ENTITY, tapped);
    await passFrames(2);
    stage.tap(100, 100);
    // The second tap lies off the skeleton, so the count of one shows that a tap elsewhere is not
    // reported.
    stage.tap(300, 300);
    expect(tapped).toHaveBeenCalledTimes(1);
  });

  it('released or renamed on its way is not built', async () => {
    isOpen = false;
    const gone = stage.addChild(make());
    const renamed = stage.addChild(make());
    await passFrames(1);
    gone.release();
    const dbName = newName();
    // The first load is still pending here. The five frames after the new armature appears leave
    // room for the old files to come in, and an armature built from them would show as a second
    // child.
    renamed.refreshDBAni({ dbName, dbType: eDragonType.EFFECT });
    while (!renamed.dbAni) await passFrames(1);
    await passFrames(5);
    expect([gone.dbAni, renamed.dbAni.getArmature().name, renamed.children.length]).toEqual([null, dbName, 1]);
  });
});

it('a character returns to its idle after a one-off expression', async () => {
  const entity = stage.addChild(make({ dbType: eDragonType.NPC, autoPlayEffect: 'idle' }));
  await passFrames(2);
  // One round of `happy`, with `idle` named as what follows it.
  entity.play('happy', 1, 'idle');
  await passFrames(SECOND * 2);
  expect(stateOf(entity)[0]).toBe('idle');
});

it('an effect calls back after every round', async () => {
  const rounds = vi.fn();
  stage.addChild(make({ autoPlayEffect: 'idle', loopTime: 2, onceCB: rounds, onceTar: {} }));
  await passFrames(SECOND * 3);
  // The callback counts rounds, not the end of the whole play: a `loopTime` of 2 gives two calls.
  expect(rounds).toHaveBeenCalledTimes(2);
});

it('a copy of a loaded skeleton keeps the data that both need', async () => {
  const entity = stage.addChild(make({ autoClean: false }));
  await passFrames(2);
  const copy = CommonUtils.copyCommonDBEffect(entity.dBEffectData!);
  // A copy did not load the skeleton itself, so `onLoadCompleted` retains it. Releasing the copy
  // must give back that one reference and leave the entity's own, or `next` could not be built.
  // The data may go only after the last two holders are released.
  copy.release();
  const next = CommonUtils.copyCommonDBEffect(entity.dBEffectData!);
  expect([next.dbAni, App.DragonBonesFactory.getDragonTextureData(entity.dbName, 'blank')]).not.toContain(null);
  entity.release();
  next.release();
  expect(App.DragonBonesFactory.getDragonTextureData(entity.dbName, 'blank')).toBeNull();
});

it('an interface effect comes in once, then repeats its loop until it is stopped', async () => {
  const group = stage.addChild(new Group());
  const effect = new UIDBEffect(newName(), group, 'happy', 'idle');
  await passFrames(10);
  const played = [effect.dbAni!.getPlayName()];
  await passFrames(SECOND * 2);
  played.push(effect.dbAni!.getPlayName());
  effect.stop();
  played.push(effect.dbAni!.getPlayName());
  effect.destroy();
  // The names follow the effect's life: the entrance, the loop, and an empty name once stopped.
  // After `destroy` the armature has also left its group.
  expect([played, group.children.length]).toEqual([['happy', 'idle', ''], 0]);
});
