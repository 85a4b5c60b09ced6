import { ClothingDecomposeConfHelp } from '#config/helpers/ClothingDecomposeConfHelp';
import { BaseModel } from '#core/ctrl/BaseModel';

declare module '#core/App' {
  interface Models {
    ClothingDecomposeModel: ClothingDecomposeModel;
  }
}

export class ClothingDecomposeModel extends BaseModel {
  /** Other clothes are chosen, or they have been taken apart. */
  static readonly UPDATA_DECOMPOSE = 'UPDATA_DECOMPOSE';

  /** What has been taken apart (any status but 0) is no longer chosen. */
  updateDecompose(status: number): void {
    if (status) ClothingDecomposeConfHelp.updataDecomposeArr();
    else this.dispatch(ClothingDecomposeModel.UPDATA_DECOMPOSE);
  }
}
