import { registerClasses } from '#core/classes';
import { Component, type Parts } from '#engine';

export interface RedPoint extends Parts<'RedPointSkin'> {}

/** Something waits: a plain dot, or how many things do. `RedPointUtils` puts it on buttons. */
export class RedPoint extends Component {
  private _num = 0;

  constructor() {
    super();
    this.skinName = 'RedPointSkin';
    this.touchEnabled = this.touchChildren = false;
    this.redNum = 0;
  }

  get redNum(): number {
    return this._num;
  }
  set redNum(value: number) {
    this._num = value;
    this.labRed.text = value > 99 ? '99+' : String(value);
    this.labRed.visible = this.labRed.includeInLayout = value > 0;
    this.imgRed.source = value > 0 ? 'commom_json.img_tips_xx' : 'commom_json.com_red';
    this.validateNow();
  }
}

registerClasses({ RedPoint });
