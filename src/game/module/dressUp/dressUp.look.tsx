/*
 * Defines named scenes of the dress-up screen for the look tool. Each one puts the game's layers
 * on the stage, opens the home and then the dress-up view over it, and later runs its own
 * preparation, mostly taps that open a certain page.
 */
import type { DressUpItemSelector } from '#common/dressUp/DressUpItemSelector';
import { ViewConf } from '#common/ViewConf';
import { App } from '#core/App';
import { type DisplayObject, stage } from '#engine';
import type { Scenes } from '#look';
import type { DressUpView } from './DressUpView.ts';

/** The dress-up screen over her home, once everything has found its place. */
function wardrobe(prepare: (view: DressUpView, sheet: DressUpItemSelector) => void = () => {}): () => DisplayObject {
  return () => {
    const ui = App.StageUtils.getUIStage();
    const { GAME_SCENE, UI_SCENE, UI_POPUP, UI_TIPS } = App.LayerManager;
    stage.addChildAt(GAME_SCENE, 1);
    for (const layer of [UI_SCENE, UI_POPUP, UI_TIPS]) ui.addChild(layer);
    App.ViewMgr.open(ViewConf.ClothesWallSceneView);
    const view = App.ViewMgr.open<DressUpView>(ViewConf.DressUpView)!;
    // Waits longer than the controls' entrance of 400, so that taps meet them at rest.
    App.TimerMgr.doTimer(600, 1, () => prepare(view, view.viewItemSelector), view);
    return stage.addChild(ui);
  };
}

function tap(object: DisplayObject): void {
  // Lays the object out first, since its centre is computed from its size.
  object.validateNow();
  const { x, y } = object.localToStage(object.width / 2, object.height / 2);
  stage.tap(x, y);
}

export default {
  DressUpView: wardrobe(),
  'wardrobe-dresses': wardrobe((_, sheet) => tap(sheet.listType.getRow(1)!)),
  'wardrobe-accessories': wardrobe((_, sheet) => tap(sheet.listType.getRow(8)!)),
  'wardrobe-suits': wardrobe((_, sheet) => tap(sheet.listType.getRow(10)!)),
  'wardrobe-suit': wardrobe((_, sheet) => {
    tap(sheet.listType.getRow(10)!);
    tap(sheet.listSuit.getRow(5)!);
  }),
  'wardrobe-plans': wardrobe(view => tap(view.btnLeft)),
  'wardrobe-theme': wardrobe((_, sheet) => {
    App.getModel('DressUpModel').theme = 1;
    sheet.updateUI();
  }),
} satisfies Scenes;
