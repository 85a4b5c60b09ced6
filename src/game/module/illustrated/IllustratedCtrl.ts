import { BaseController } from '#core/BaseController';
import { ProtoMap } from '#proto/ProtoMap';
import { IllustratedModel } from './IllustratedModel.ts';

declare module '#core/App' {
  interface Ctrls {
    IllustratedCtrl: IllustratedCtrl;
  }
}

export class IllustratedCtrl extends BaseController<IllustratedModel> {
  constructor() {
    super();
    new IllustratedModel(this);
  }

  /** The player has looked at a piece of hers: it is no longer new. */
  CIllustrationCheckClothe(clotheId: number): void {
    this.sendRequest(ProtoMap.closetIllustrationCheckClothe, { clotheId });
  }
}
