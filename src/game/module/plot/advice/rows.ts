import { GameWinManager } from '#common/unlock/GameWinManager';
import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { App } from '#core/App';
import { UxUtils } from '#core/stage/UxUtils';
import type { Parts } from '#engine';
import { goTo, type Way, waysToClothes } from './ways.ts';

const A = 'assets/ui/places/advice/';
const CLOSED = 82;
const POCKET = 98;
/** With its first pocket. */
const OPENED = 160;

export interface PlotRecommendTipsList extends Parts<'PlotRecommendTipsListSkin'> {}

/** A way to a higher score: the first one unfolds, the others lead there. */
export class PlotRecommendTipsList extends BaseItemRender<Way> {
  constructor() {
    super();
    this.skinName = 'PlotRecommendTipsListSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnView, this.toggle);
    this.addTouchEvent(this.btnOk, () => leave(this._data!));
  }

  protected override dataChanged(): void {
    const { emblem, title, levels, view } = this._data!;
    // The tutorial points at it.
    this.name = `way_${this.itemIndex}`;
    this.imgBg.source = `${A}way_${(this.itemIndex % 4) + 1}.png`;
    this.imgStud.source = `${A}stud_${(this.itemIndex % 4) + 1}.png`;
    this.imgIcon.source = `kit_json.emblem_${emblem}`;
    this.lab.text = title;
    this.lab.top = levels ? 16 : 28;
    this.grpLv.visible = levels !== undefined;
    [this.labLevel.text, this.labCurLevel.text] = levels ?? ['', ''];
    this.btnView.visible = !view;
    this.btnOk.visible = view !== undefined;
    this.showWays();
  }

  private toggle(): void {
    App.SoundMgr.playUIClick();
    this._data!.isOpened = !this._data!.isOpened;
    this.showWays();
  }

  private showWays(): void {
    const { isOpened = false } = this._data!;
    const ways = isOpened ? waysToClothes() : [];
    this.btnView.label = isOpened ? '收 起' : '查 看';
    this.btnView.icon = `kit_json.glyph_${isOpened ? 'up' : 'down'}`;
    UxUtils.setList(this.listWays, ways);
    this.height = ways.length ? OPENED + POCKET * (ways.length - 1) : CLOSED;
  }
}

export interface PlotGetwayChild extends Parts<'PlotGetwayChildSkin'> {}

/** A way to better clothes, in a pocket of its own. */
export class PlotGetwayChild extends BaseItemRender<Way> {
  constructor() {
    super();
    this.skinName = 'PlotGetwayChildSkin';
  }

  override initData(): void {
    this.addTouchEvent(this.btnOk, () => leave(this._data!));
  }

  protected override dataChanged(): void {
    const { emblem, title, levels } = this._data!;
    this.imgIcon.source = `kit_json.emblem_${emblem}`;
    this.labTitle.text = title;
    this.labDes.text = levels![0];
  }
}

function leave(way: Way): void {
  App.SoundMgr.playUIClick();
  if (GameWinManager.getIsOpen(way.sysId)) goTo(way);
}
