import { App } from '#core/App';
import { getClass } from '#core/classes';
import { eLoadingStep } from '#core/eLoadingStep';
import type { Group } from '#engine';
import type { LoadingCtrl } from './LoadingCtrl.ts';

type Avatar = Group & { bShowLoadingBar: boolean; stopFrame(): void; recoverDbs(): void };
type AvatarData = { initData(fields: object): void; setDressByArr(clothes: readonly number[]): void };
interface DressUpModel {
  data?: { suitId: number } | null;
  getSuitClothes(suitId: number): readonly number[];
}

/** However much is missing then, the player comes in. */
const MAX_PRELOAD_TIME = 10_000;

/** Dresses a figure that nobody sees, so that the player's first one on the screen is complete at once. */
export class OutfitPreload {
  private avatar: Avatar | null = null;
  private running = false;

  constructor(private readonly ctrl: LoadingCtrl) {}

  start(): void {
    const login = App.models.LoginModel as { getActorInfo?(): object | undefined } | undefined;
    if (!login?.getActorInfo?.() || !getClass('AvatarDBEffect')) return this.report(100);
    this.running = true;
    this.report(1);
    App.TimerMgr.doTimer(1, 0, this.lookForOutfit, this);
    App.TimerMgr.doTimer(MAX_PRELOAD_TIME, 1, this.end, this);
  }

  /** The outfit comes with what the server tells at the entry. */
  private lookForOutfit(): void {
    const model = App.models.DressUpModel as unknown as DressUpModel;
    if (!model.data) return;
    App.TimerMgr.remove(this.lookForOutfit, this);
    const screen = App.ViewMgr.getView('LoadingView');
    if (!screen) return this.end();
    const data = new (getClass<AvatarData>('AvatarDBData') as new () => AvatarData)();
    data.initData({
      dbName: 'body',
      dbType: 1,
      autoClean: false,
      autoPlayEffect: 'idle',
      loopTime: -2,
      bCanClick: false,
    });
    data.setDressByArr(model.getSuitClothes(model.data.suitId));
    const Figure = getClass<Avatar>('AvatarDBEffect') as unknown as new (data: AvatarData) => Avatar;
    const avatar = new Figure(data);
    avatar.bShowLoadingBar = avatar.visible = false;
    avatar.on('EVENT_DRESS_PROGRESS', ({ data: { progress } }) => this.report(Math.min(progress, 99)));
    avatar.on('EVENT_DRESS_COMPLETED', () => this.end());
    this.avatar = screen.addChild(avatar);
  }

  private end(): void {
    if (!this.running) return;
    this.running = false;
    App.TimerMgr.removeAll(this);
    const { avatar } = this;
    this.avatar = null;
    avatar?.removeFromParent();
    avatar?.stopFrame();
    avatar?.recoverDbs();
    this.report(100);
  }

  private report(percent: number): void {
    this.ctrl.setProgress(eLoadingStep.loadingClothes, percent, 100);
  }
}
