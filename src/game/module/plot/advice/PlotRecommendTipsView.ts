import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import type { ClosetConf } from '#config/rows/closet';
import { App } from '#core/App';
import { RES_DIR_CLOSET_ICON } from '#core/res/directories';
import { getClotheAttrBigIcon } from '#core/res/iconPaths';
import { UxUtils } from '#core/stage/UxUtils';
import { BaseUxView } from '#core/windows/BaseUxView';
import { type DisplayObject, Ev, type Group, Image, type Parts, Tween } from '#engine';
import { explainMust, isOwned } from '../contest/must.ts';
import { tryAgain } from '../startSection.ts';
import { type Advised, waysTo } from './ways.ts';

const A = 'assets/ui/places/advice/';
/** The rainbow's slices, each of so many degrees; it stands for the score that is asked for. */
const SLICES = { count: 30, degrees: 6, first: -87, size: 80, radius: 330 };
const GROWS = 700;
/** Where the piece that is a must hangs: over the way back to her clothes, or in its place. */
const MUST = { above: 112, alone: 20 };
/** The picture of the street: so much of it lies above the rows at its own size. */
const STREET = { above: 528, sky: 1120, width: 720, largest: 1.1 };

/** She has been on this contest's stage. */
const hasTried = (contest: number) => App.getModel('PlotModel').getSuit()?.sectionId === contest;

export interface PlotRecommendTipsView extends Parts<'PlotRecommendTipsViewSkin'> {}

/** After a contest that was lost: how far the player could come with what she has, and what would bring her further. */
export class PlotRecommendTipsView extends BaseUxView {
  private contest = 0;
  private must: ClosetConf | null = null;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'PlotRecommendTipsViewSkin';
  }

  protected override initUI(): void {
    super.initUI();
    this.addTouchEvent(this.grpClothes, () => explainMust(this.must));
    this.addTouchEvent(this.btnDress, this.dress);
    this.addEvent(Ev.RESIZE, this.list, this.place);
  }

  override open(row: Advised, theme: number, power: number, clothes = 0): void {
    super.open();
    this.contest = row.id;
    this.must = clothes ? ClosetConfHelp.getClosetConf(clothes) : null;
    const best = App.getModel('ClosetModel').getClotheMaxList(theme, this.must);
    const ids = best.map(({ id }) => id);
    const [, score] = App.getModel('GuardHeartModel').getAttrCardList(theme, ids);
    this.labAttr.text = `${power}`;
    this.labCurAttr.text = `${score}`;
    this.labTitle.text = score < power ? '雨停了，再来一次' : '答案就在你的衣柜里';
    this.imgAttr.source = getClotheAttrBigIcon(theme);
    // Others ask for advice too: only a contest of the story begins here.
    const isNext = row === App.getModel('PlotModel').getPlotSectionConf();
    this.btnDress.visible = isNext;
    this.btnDress.label = hasTried(row.id) ? '再换一身' : '去换衣服';
    this.grpClothes.bottom = isNext ? MUST.above : MUST.alone;
    this.showClothes();
    UxUtils.setList(this.list, waysTo(theme, row));
    this.list.validateNow();
    this.place();
    this.drawRainbow(power ? score / power : 1);
  }

  private dress(): void {
    App.SoundMgr.playUIClick();
    this.closeSelf();
    tryAgain(PlotConfHelp.getPlotSectionConf(this.contest)!);
  }

  private showClothes(): void {
    const { must, grpClothes } = this;
    grpClothes.visible = must !== null;
    if (!must) return;
    this.labClothes.text = must.name;
    this.imgGarment.source = `${RES_DIR_CLOSET_ICON}${must.icon}.png`;
    this.imgIsHave.visible = isOwned(must);
  }

  // ---- its look

  /** It ends as far from the ground as the best outfit is from what is asked for. */
  private drawRainbow(part: number): void {
    const { count, degrees, first, size, radius } = SLICES;
    const lit = Math.min(count, Math.round(part * count));
    this.grpRainbow.removeChildren();
    for (let i = 0; i < count; i++) {
      const slice = new Image(`${A}bow_${i < lit ? 'on' : 'off'}.png`);
      const [rotation, alpha] = [first + i * degrees, 0];
      Object.assign(slice, { width: size, height: size, anchorX: size / 2, anchorY: radius, rotation, alpha });
      this.grpRainbow.addChild(slice);
      Tween.get<DisplayObject>(slice)
        .wait((i * GROWS) / count)
        .to({ alpha: 1 }, 120);
    }
  }

  override resetViewSize(): void {
    super.resetViewSize();
    this.place();
  }

  /** The street ends where the rows begin. */
  private place(): void {
    const { content, backdrop, list, grpStreet, grpAbove } = this;
    const top = content.height - 20 - list.height;
    // The sky goes on behind a notch.
    const sky = top + content.y - backdrop.y;
    const near = Math.max(Math.min(STREET.largest, top / STREET.above), sky / STREET.sky, content.width / STREET.width);
    const to = { y: top, scaleX: near, scaleY: near };
    grpAbove.y = top - grpAbove.height;
    if (!grpStreet.y) Object.assign(grpStreet, to);
    else Tween.get(grpStreet, { override: true }).to(to, 200);
  }

  override close(): void {
    super.close();
    for (const object of [this.grpStreet, ...this.grpRainbow.children]) Tween.removeTweens(object);
  }
}
