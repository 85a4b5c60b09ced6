import { expect, it } from 'vitest';
import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { getClass } from '#core/classes';
import type { BaseUxView } from '#core/windows/BaseUxView';
import { Button, type DisplayObject, Group, Image, Label, stage, ToggleButton } from '#engine';
import { startClient, type TestClient } from '#testing/client';
import type { MainUIView } from './module/mainUI/MainUIView.ts';

type Key = keyof typeof ViewConf;

/** What windows are opened with, from the folders of those that need anything. */
const samples: Record<string, () => unknown[]> = Object.assign(
  {},
  ...Object.values(import.meta.glob<{ default: object }>('../**/windowSamples.ts', { eager: true })).map(
    module => module.default,
  ),
);

/** Buttons that have nothing to do in a window that has just opened. */
const IDLE: Partial<Record<Key, string[]>> = {
  DressUpView: ['btnPrev', 'btnNext'],
  CustomerClothesTipsView: ['btnPrev', 'btnNext', 'btnClear'],
  QuickBuyPanelEx: ['btnReduce'],
  DiamondPanelEx: ['btnReduce'],
  ShopClothesBuyTipsView: ['btnReduce'],
  GuardHeartFastUpgradeTipsView: ['btnLess'],
  PassCheckFastUpgradeTipsView: ['btnReduce'],
  ScreenAutoFitView: ['btnTopLess', 'btnBottomLess'],
  // She wears it already.
  SelectHeadPanel: ['btnOk'],
  // Only a browser has a clipboard.
  RoleInfoPanel: ['btnCopy'],
  OtherRoleInfoPanel: ['btnCopy'],
  // She hasn't written anything.
  FriendChatView: ['btnSend'],
  GmView: ['btnCmd'],
};
/** The login screen belongs to nobody who plays; the other is for trying out what a renderer does. */
const ELSEWHERE: Key[] = ['LoginView', 'TestMain'];

async function open(key: Key): Promise<{ game: TestClient; view: BaseUxView | null }> {
  const game = await startClient();
  const { Parent } = ViewConf[key];
  if (!Parent.stage) App.StageUtils.getUIStage().addChild(Parent);
  const main = game.openWindow<MainUIView>('MainUIView');
  main.setVisible(true);
  main.grpViewContent.addChild(App.LayerManager.UI_SCENE);
  if (key === 'DressUpView') main.gotoDress();
  else if (key !== 'MainUIView') game.openWindow(key, samples[key]?.());
  game.pass(1500);
  if (key === 'ArenaView') closeNews(game);
  return { game, view: game.window(key) };
}

/** The settlement, then the new themes, then what follows from them. */
function closeNews(game: TestClient): void {
  for (let i = 0; i < 5; i++) {
    for (const key of App.ViewMgr.openViews()) if (key !== 'ArenaView' && key !== 'MainUIView') App.ViewMgr.close(key);
    game.pass(1000);
  }
}

/** Those that can be seen, each with its id. */
function buttonsOf(object: DisplayObject | null, owner = object): [id: string, button: Button][] {
  // A notice has gone by itself.
  if (!object?.visible || object instanceof ToggleButton) return [];
  const id = Object.entries(owner ?? {}).find(([, part]) => part === object)?.[0];
  if (object instanceof Button) return [[id ?? object.name, object]];
  // Rows and components own their parts.
  const next = object instanceof Group && 'skinName' in object ? object : owner;
  return object instanceof Group ? object.children.flatMap(child => buttonsOf(child, next)) : [];
}

/** It lies beyond the edge of a list: she has to scroll first. */
function isScrolledAway(button: Button): boolean {
  const { x, y } = button.localToStage(button.width / 2, button.height / 2);
  for (let o = button.parent; o; o = o.parent) {
    const place = o.stageToLocal(x, y);
    if (!o.showsPoint(place.x, place.y)) return true;
  }
  return false;
}

/** All that can be seen, as text. */
function picture(object: DisplayObject): string {
  if (!object.visible) return '';
  const own = [object.constructor.name, object.x, object.y, object.alpha];
  if (object instanceof Label) own.push(object.text);
  if (object instanceof Image) own.push(String(object.source));
  return `${own} ${object instanceof Group ? object.children.map(picture).join() : ''}`;
}

const keys = (Object.keys(ViewConf) as Key[]).filter(key => getClass(key) && !ELSEWHERE.includes(key));

it.each(keys)('every button of %s does something', async key => {
  const dead: string[] = [];
  const { length } = buttonsOf((await open(key)).view);
  for (let i = 0; i < length; i++) {
    const { game, view } = await open(key);
    const [id, button] = buttonsOf(view)[i]!;
    if (IDLE[key]?.includes(id) || !button.enabled || isScrolledAway(button)) continue;
    const before = picture(stage);
    game.tap(button);
    await game.webAnswers();
    if (picture(stage) === before) dead.push(id);
    // What is still on its way would go out again for the next one.
    game.pass(300);
  }
  expect(dead).toEqual([]);
});
