import { beforeEach, describe, expect, it } from 'vitest';
import { AvatarPartLoading } from '#avatar/AvatarPartLoading';
import { avatarServices } from '#avatar/services';
import { App } from '#core/App';
import { StageUtils } from '#core/stage/StageUtils';
import { type DisplayObject, pass, stage } from '#engine';
import { DragonFileLoadingCom } from './DragonFileLoadingCom.ts';
import { EasyLoading, eEasyLoadingType } from './EasyLoading.ts';
import { loadingServices } from './services.ts';
import { TurnAreaLoadingCom } from './TurnAreaLoadingCom.ts';

App.provide({ ...avatarServices, ...loadingServices, StageUtils: () => StageUtils.getInstance() });

const find = <T extends DisplayObject>(cls: new () => T) =>
  stage.children.find(child => child instanceof cls) as T | undefined;
const isSeen = (cls: new () => DisplayObject) => find(cls)?.visible ?? false;

const parts = AvatarPartLoading.getInstance();
const [ANNA, BELLA] = [1, 2];
beforeEach(() => {
  for (const avatar of [ANNA, BELLA]) parts.removeListener(avatar);
});

describe('the spinner', () => {
  it('takes every touch until the last who waits is gone', () => {
    App.EasyShowLoading.showLoading();
    App.EasyShowLoading.showLoading();
    pass(16);
    expect(stage.objectAt(10, 10).parent).toBe(find(TurnAreaLoadingCom));
    App.EasyShowLoading.hideLoading();
    expect(isSeen(TurnAreaLoadingCom)).toBe(true);
    App.EasyShowLoading.hideLoading();
    App.EasyShowLoading.hideLoading();
    expect([find(TurnAreaLoadingCom), stage.objectAt(10, 10)]).toEqual([undefined, stage]);
  });

  it('goes by itself ten seconds after somebody began to wait', () => {
    App.EasyShowLoading.showLoading();
    pass(6000);
    App.EasyShowLoading.showLoading();
    pass(9000);
    expect(isSeen(TurnAreaLoadingCom)).toBe(true);
    pass(1200);
    expect(isSeen(TurnAreaLoadingCom)).toBe(false);
  });

  it('is not for requests and windows', () => {
    for (const kind of [eEasyLoadingType.socket, eEasyLoadingType.ui]) {
      const before = stage.children.length;
      EasyLoading.getInstance(kind).showLoading();
      pass(3000);
      expect(stage.children.length).toBe(before);
      EasyLoading.getInstance(kind).hideLoading();
    }
  });
});

describe('the progress of clothes', () => {
  const percent = () => Number.parseInt(find(DragonFileLoadingCom)!.bLabProgress.text, 10);

  it('is not seen during short waits', () => {
    parts.setCompleted(ANNA, 1, false, '1');
    App.EasyDragonLoading.showLoading();
    pass(700);
    App.EasyDragonLoading.hideLoading();
    pass(1000);
    expect(isSeen(DragonFileLoadingCom)).toBe(false);
  });

  it('follows the parts, creeps on between them, and goes when all are there', () => {
    for (const id of [1, 2, 3, 4]) parts.setCompleted(ANNA, id, false, `${id}`);
    App.EasyDragonLoading.showLoading();
    pass(900);
    expect([isSeen(DragonFileLoadingCom), percent()]).toEqual([true, 0]);
    parts.setPartCompleted('1', true);
    pass(600);
    expect(percent()).toBe(25);
    pass(1000);
    expect(percent()).toBeGreaterThan(25);
    expect(percent()).toBeLessThan(30);
    for (const id of [2, 3, 4]) parts.setPartCompleted(`${id}`, true);
    pass(900);
    expect(isSeen(DragonFileLoadingCom)).toBe(false);
  });
});

it('the list of parts counts for all avatars, and has default parts first', () => {
  expect([parts.getLoadingProgress(), parts.checkAllPartCompleted()]).toEqual([[0, 0], true]);
  for (const id of [70001, -40000, 10001]) parts.setCompleted(ANNA, id, false, `${id}`);
  parts.setCompleted(BELLA, 10001, false, '10001');
  parts.sortLoadingList(ANNA);
  expect(parts.getInfo(ANNA)!.map(entry => entry.id)).toEqual([-40000, 10001, 70001]);
  parts.setPartCompleted('10001', true);
  parts.setCompleted(ANNA, 10001, true, 'other');
  expect(parts.getLoadingProgress()).toEqual([0.5, 0.75]);
  expect([parts.checkCompleted(BELLA), parts.checkCompleted(ANNA), parts.hasSetting(BELLA, 70001)]).toEqual([
    true,
    false,
    false,
  ]);
});
