import { App } from '#core/App';
import type { Group } from '#engine';
import { FunBtn } from './FunBtn.ts';
import { eFunIds, FunBtnConst, type FunBtnInfo, SubBtnConst } from './FunBtnConst.ts';

const GAP = 10;

/** What the main screen has for it. */
interface Parts {
  grpRight: Group;
  subBtnGroup: Group;
}

/** The column of buttons at the right of the main screen, and the buttons that one of them unfolds for testers. */
export class FunColumn {
  readonly funBtnDic = new Map<number, FunBtn>();

  constructor(private readonly parts: Parts) {}

  /** Systems have opened, or have been announced: other buttons take the place of all. */
  build(): void {
    this.clear();
    const infos = Object.values(FunBtnConst).sort((a, b) => a.sortId - b.sortId);
    for (const info of infos) this.add(info, this.parts.grpRight);
    this.layOut();
  }

  /** Those that show stand below each other. One that goes later leaves its place free until the column is built anew. */
  layOut(): void {
    const test = this.funBtnDic.get(eFunIds.Test);
    if (test) test.visible = App.GmMgr.isOpen;
    let place = 0;
    for (const button of this.parts.grpRight.children) {
      if (button.visible) button.y = place++ * (button.height + GAP);
    }
  }

  clear(): void {
    empty(this.parts.grpRight);
  }

  // ---- the buttons for testers

  unfold(group: string): void {
    this.fold();
    for (const [key, info] of Object.entries(SubBtnConst))
      if (key.includes(group)) this.add(info, this.parts.subBtnGroup);
    this.parts.subBtnGroup.visible = true;
  }

  fold(): void {
    empty(this.parts.subBtnGroup);
    this.parts.subBtnGroup.visible = false;
  }

  private add(info: FunBtnInfo, column: Group): void {
    const button = new FunBtn(info);
    button.horizontalCenter = 0;
    this.funBtnDic.set(info.funId, column.addChild(button));
  }
}

/** None of them is used again. */
function empty(column: Group): void {
  const buttons = [...column.children] as FunBtn[];
  column.removeChildren();
  for (const button of buttons) button.$onClose();
}
