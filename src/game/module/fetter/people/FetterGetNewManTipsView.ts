import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { App } from '#core/App';
import { BaseUxView } from '#core/windows/BaseUxView';
import type { Group, Parts } from '#engine';
import type { Man } from '#proto/gen/fetter';
import { hangingAt, Visited } from './Visited.ts';

export interface FetterGetNewManTipsView extends Parts<'FetterGetNewManTipsViewSkin'> {}

const TOP = 77;
/** She can't close it by mistake, with a tap that was meant for something else. */
const LEAST = 1000;

/** Somebody comes into her life, and says something. */
export class FetterGetNewManTipsView extends BaseUxView {
  private readonly him: Visited;

  constructor(layer: Group) {
    super(layer);
    this.skinName = 'FetterGetNewManTipsViewSkin';
    this.him = new Visited(this);
  }

  override open(man: Man): void {
    super.open();
    const row = FetterConfHelp.getManConf(man.id)!;
    this.grpPosition.y = hangingAt(TOP, row);
    this.him.show(row, { str: row.newStr, face: row.newFace });
    this.labName.text = row.name;
    this.labDes.text = row.des;
    this.imgNameDi.source = `pic_name_${row.icon}_png`;
    this.imgZd.source = `bg_wb_${row.icon}_png`;
    this.imgBg.source = row.bgIcon;
    this.grpTouchClose.visible = false;
    const mayClose = () => {
      this.grpTouchClose.visible = true;
      this.addTouchEvent(this, this.closeSelf);
    };
    App.TimerMgr.doTimer(LEAST, 1, mayClose, this);
  }

  override close(): void {
    super.close();
    this.him.leave();
  }
}
