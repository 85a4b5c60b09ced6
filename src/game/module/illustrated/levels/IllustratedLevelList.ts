import { BaseItemRender } from '#common/widgets/BaseItemRender';
import { IllustratedConfHelp, type TypeSuitItem } from '#config/helpers/IllustratedConfHelp';
import { App } from '#core/App';
import { CallFunc } from '#core/CallFunc';
import type { Parts } from '#engine';
import { buffOf, picturesOf, titleOf } from './handbookTexts.ts';

export interface IllustratedLevelList extends Parts<'IllustratedLevelListSkin'> {}

/** A bound volume of the magazine: its level, what that does for clothes, and how far it is to the next. */
export class IllustratedLevelList extends BaseItemRender<TypeSuitItem> {
  /** It heads the list of its suits: it shows how it grows, and calls nobody. */
  private isHeader = false;
  private shown: { id: number; level: number; exp: number } | null = null;

  constructor() {
    super();
    this.skinName = 'IllustratedLevelListSkin';
    this.touchChildren = false;
  }

  setIsRed(isHeader: boolean): void {
    this.isHeader = isHeader;
    this.imgRed.visible = !isHeader && Boolean(this._data && IllustratedConfHelp.getLevelRedPoind(this._data));
  }

  protected override dataChanged(): void {
    const book = this._data;
    if (!book) return;
    const { level = 0, exp = 0 } = App.getModel('IllustratedModel').getLevelData(book.type, book.typeId) ?? {};
    const { buff = 0 } = IllustratedConfHelp.getLevelConf(book, level) ?? {};
    const { sign, ground } = picturesOf(book);
    this.name = `IllustratedLevel_${book.id}`;
    this.imgGround.source = ground;
    this.imgSign.source = sign;
    this.labTitle.text = titleOf(book);
    this.labBuff.text = buffOf(book, buff);
    this.labCount.text = `${IllustratedConfHelp.getCollectNum(book)}/${book.maxNum}`;
    this.setIsRed(this.isHeader);
    const before = this.shown;
    this.shown = { id: book.id, level, exp };
    const isSame = this.isHeader && before?.id === book.id;
    if (isSame && level > before.level) this.grow(1);
    else if (isSame && exp > before.exp) this.grow(0);
    else this.rest();
  }

  /** At the top there is nothing more to gather. */
  private get progress(): { text: string; value: number; whole: number } {
    const { level, exp } = this.shown!;
    const next = IllustratedConfHelp.getLevelConf(this._data!, level)?.exp ?? 0;
    return !next || exp >= next
      ? { text: '满级', value: 1, whole: 1 }
      : { text: `${exp}/${next}`, value: exp, whole: next };
  }

  private writeLevel(): void {
    this.labLevel.text = `图鉴等级：${this.shown!.level}级`;
    this.labProgress.text = this.progress.text;
  }

  private rest(): void {
    const { value, whole } = this.progress;
    this.bar.stop(value, whole);
    this.glow.stop();
    this.writeLevel();
  }

  /** However many levels have been gained, the bar fills once and begins anew. */
  private grow(sweeps: number): void {
    const { value, whole } = this.progress;
    const isTop = value === whole;
    const write = new CallFunc(this.writeLevel, this);
    if (sweeps && isTop) this.bar.changeEx(0, 1, 1, null, write);
    else this.bar.changeEx(sweeps, value, whole, write, new CallFunc(this.writeLevel, this));
    if (!sweeps) this.writeLevel();
    this.glow.follow(this.bar);
  }
}
