import { tell } from '#engine/assets/files';
import type { ViewParam } from '../utils/CommonUtils.ts';
import type { BaseUxView } from './BaseUxView.ts';

/** The windows of a layer on which only the newest shows, and the requests that wait until they have all closed. */
export class ViewLayerMover {
  /** The top window first. */
  private views: BaseUxView[] = [];
  private prepareViews: ViewParam[] = [];

  constructor(readonly parentName: string) {}

  /** The window becomes the top one. The others hide, unless it is still to come. */
  moveToTop(view: BaseUxView, isComing = false): void {
    this.deleteView(view);
    this.views.unshift(view);
    if (isComing) return;
    for (const other of this.views) if (other !== view && other.isShow()) tell(() => other.setVisible(false));
  }

  getTopView(): BaseUxView | null {
    return this.views[0] ?? null;
  }

  deleteView(view: BaseUxView): void {
    this.views = this.views.filter(v => v !== view);
  }

  bShowTopView(): boolean {
    return this.getTopView()?.isShow() ?? false;
  }

  insertPrepareView(request: ViewParam): void {
    this.prepareViews.push(request);
  }

  popPrepareView(): ViewParam | null {
    return this.prepareViews.shift() ?? null;
  }
}
