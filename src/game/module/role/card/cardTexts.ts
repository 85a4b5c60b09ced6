import { App } from '#core/App';

/** Takes a player's number to the clipboard. */
export function copyId(actorId: number | undefined): void {
  const success = () => App.TipsCtrl.popTip(App._T.find('PopTips35'));
  App.platform.copy({ data: String(actorId), success });
}

export function collectionText(owned: number, all: number): string {
  return `收集度:${owned}/${all}`;
}
