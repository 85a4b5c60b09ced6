import { GiftOpenMiniGameEvents } from '#common/events/GiftOpenMiniGameEvents';
import { GiftGameAwardConfHelp } from '#config/helpers/GiftGameAwardConfHelp';
import type { Award } from '#config/rows/award';
import type { SEnter, SInfo } from '#proto/gen/giftgame';

declare module '#core/App' {
  interface Models {
    GiftOpenMiniGameModel: GiftOpenMiniGameModel;
  }
}

/** In place of a gift. */
export const BOMB = -1;
/** Whoever has met more bombs than these knows them. */
const LESSONS = 5;

/** The game with the wrapped gifts: her energy, and the run that she is in. */
export class GiftOpenMiniGameModel extends GiftOpenMiniGameEvents {
  gameInfo: SInfo | null = null;
  /** All floors are passed. */
  bTongGuan = false;
  /** The last box that was opened held a bomb. */
  bBoom = false;
  /** She is in a run. `level` doesn't tell: the ready view has its first floor in mind already. */
  isRunning = false;
  private _hasDoneLv = 0;

  /** How many floors of the run are passed. The one in play is the next. */
  get hasDoneLv(): number {
    return this._hasDoneLv;
  }
  private set hasDoneLv(floors: number) {
    this._hasDoneLv = floors;
    this.bTongGuan = floors > 0 && floors >= GiftGameAwardConfHelp.maxLv;
  }

  setInfo(info: SInfo): void {
    info.level ||= 0;
    this.gameInfo = info;
    this.isRunning ||= info.level > 0;
    this.hasDoneLv = Math.max(0, info.level - 1);
    this.dispatch(GiftOpenMiniGameModel.UPDATE_GAME_INFO);
  }

  setEnter({ energy, energyRecTime }: SEnter): void {
    if (!this.gameInfo) return;
    Object.assign(this.gameInfo, { energy, energyRecTime, level: 1 });
    this.isRunning = true;
    this.hasDoneLv = 0;
    this.dispatch(GiftOpenMiniGameModel.ENTER_GAME);
  }

  /** What a box has held. */
  getGift(awardId: number, position: number, noRetry: boolean, bombFlag: boolean, bombCnt: number): void {
    const info = this.gameInfo;
    if (!info) return;
    this.bBoom = awardId === BOMB;
    if (this.bBoom) {
      info.bombCnt = bombCnt;
      if (!info.bombPos.includes(position)) info.bombPos = [...info.bombPos, position];
    } else {
      info.awardIds = [...info.awardIds, awardId];
      info.bombPos = [];
      // She may have left the window meanwhile, which has set `level` back.
      info.level = this.hasDoneLv + 1;
      this.hasDoneLv = info.level;
    }
    Object.assign(info, { noRetry, bombFlag });
    this.dispatch(GiftOpenMiniGameModel.GET_AWARD, [position, awardId]);
  }

  /** The bomb is forgiven: she may choose again. */
  cancelBomb(): void {
    this.bBoom = false;
    if (this.gameInfo) this.gameInfo.bombFlag = false;
  }

  clientGoNextLv(): void {
    if (this.gameInfo) this.gameInfo.level++;
  }

  /** A point of energy that has come back by the client's own clock. */
  clientAddEnergy(): void {
    const info = this.gameInfo;
    if (!info || info.energy === info.energyMax) return;
    info.energy++;
    info.energyRecTime += GiftGameAwardConfHelp.getGiftGameMiscConf().energyRecTime;
    this.dispatch(GiftOpenMiniGameModel.UPDATE_GAME_INFO);
  }

  exitReset(): void {
    this.isRunning = this.bBoom = false;
    this.hasDoneLv = 0;
    if (this.gameInfo) {
      Object.assign(this.gameInfo, { level: 0, awardIds: [], bombPos: [], bombFlag: false, noRetry: false });
    }
    this.dispatch(GiftOpenMiniGameModel.EXIT_RESET);
  }

  /** Forgets a floor that was only looked at. */
  resetLv(): void {
    if (this.gameInfo) this.gameInfo.level = this.hasDoneLv;
  }

  /** Whether she has to be told of the bombs that begin with this floor. */
  bNeedTeaching(): boolean {
    if (!this.gameInfo) return false;
    const { bombLevel1, bombLevel2 } = GiftGameAwardConfHelp.getGiftGameMiscConf();
    return [bombLevel1, bombLevel2].includes(this.gameInfo.level || 1) && this.gameInfo.bombCnt <= LESSONS;
  }

  /** The bonuses of the floors that are passed. */
  getHasGetBigAwards(): Award[] {
    return GiftGameAwardConfHelp.getExtraBigGiftList(this.hasDoneLv);
  }
}
