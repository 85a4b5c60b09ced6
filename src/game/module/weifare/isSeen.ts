import { App } from '#core/App';

/** Nothing covers the pages: what she has been given is shown first, and would hide what moves here. */
export function isSeen(): boolean {
  return !App.RewardPopupViewCtrl.tipsType && App.ViewMgr.getStageTopView()?.viewKey === 'WeifareView';
}

/** How often those who wait for that look. */
export const LOOK = 200;
