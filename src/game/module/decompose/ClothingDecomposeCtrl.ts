import { BaseController } from '#core/ctrl/BaseController';
import type { clothe as Clothe } from '#proto/gen/closet';
import { ProtoMap } from '#proto/ProtoMap';
import { ClothingDecomposeModel } from './ClothingDecomposeModel.ts';

declare module '#core/App' {
  interface Ctrls {
    ClothingDecomposeCtrl: ClothingDecomposeCtrl;
  }
}

export class ClothingDecomposeCtrl extends BaseController<ClothingDecomposeModel> {
  constructor() {
    super();
    new ClothingDecomposeModel(this);
  }

  /** Takes clothes apart; then tells whether it was done. */
  CDecompose(list: readonly Clothe[], done: (isDone: boolean) => void): void {
    this.sendRequest(
      ProtoMap.closetDecompose,
      { list: [...list] },
      ({ status }) => {
        this.getModel().updateDecompose(status);
        done(status !== 0);
      },
      this,
    );
  }
}
