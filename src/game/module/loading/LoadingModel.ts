import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import type { eLoadingStep } from '#core/start/eLoadingStep';

declare module '#core/App' {
  interface Models {
    LoadingModel: LoadingModel;
  }
}

export interface ProgressInfo {
  loadingStep: eLoadingStep;
  curNum: number;
  totalNum: number;
}

/** How far the client has come on its way to the main screen. */
export class LoadingModel extends BaseModel {
  /** With a `ProgressInfo`. */
  static readonly EVENT_PROGRESS_INFO: EventName<[ProgressInfo]> = 'EVENT_PROGRESS_INFO';
  /** With `{ step }`. */
  static readonly EVENT_STEP_COMPLETED: EventName<[{ step: eLoadingStep }]> = 'EVENT_STEP_COMPLETED';
  /** It goes no further by itself. With a function that tries again. */
  static readonly EVENT_FAILED: EventName<[retry: () => void]> = 'EVENT_FAILED';

  private _progressInfo: ProgressInfo | null = null;

  get progressInfo(): ProgressInfo | null {
    return this._progressInfo;
  }
  set progressInfo(value: ProgressInfo) {
    this.dispatch(LoadingModel.EVENT_PROGRESS_INFO, value);
    this._progressInfo = value;
  }

  stepCompleted(step: eLoadingStep): void {
    this.dispatch(LoadingModel.EVENT_STEP_COMPLETED, { step });
  }

  failed(retry: () => void): void {
    this.dispatch(LoadingModel.EVENT_FAILED, retry);
  }
}
