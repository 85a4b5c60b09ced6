import { CommEvents } from '#common/events/CommEvents';
import { PopupConst } from '#common/rewards/PopupConst';
import { eItemType } from '#config/itemTypes';
import type { Award } from '#config/rows/award';
import { GameLogic } from '#core/time/GameLogic';
import { dayStart } from '#core/time/newDay';
import { deepCopy } from '#core/utils/records';
import type { SClientData } from '#proto/gen/comm';

declare module '#core/App' {
  interface Models {
    CommModel: CommModel;
  }
}

type ClientValue = number | string;

/** The awards that wait to be shown, and the flags that the server keeps for the client. */
export class CommModel extends CommEvents {
  commData: Record<string, ClientValue> = {};
  /** The server's copy has arrived. */
  bClientDataInit = false;
  private awardList: Award[] = [];
  private skipAwardList: Award[] = [];

  // ---- awards

  setAwardList(list: readonly Award[]): void {
    this.awardList.push(...list.filter(award => award.type !== eItemType.FETTER_MAN));
    if (this.awardList.length > PopupConst.SHOW_SKIP_BTN_LIMIT) this.skipAwardList = deepCopy(this.awardList);
  }

  /** What the reward popups show next. */
  getSkipAwardList(): readonly Award[] {
    return this.skipAwardList;
  }

  clearAwardList(): void {
    this.awardList = [];
    this.skipAwardList = [];
  }

  // ---- client data

  /** What has been written before the server's copy came is newer than that. */
  setClientData({ data }: Pick<SClientData, 'data'>): void {
    const written = this.bClientDataInit ? {} : this.commData;
    this.bClientDataInit = true;
    this.commData = { ...readRecord(data), ...written };
    this.dispatch(CommModel.CLIENT_DATA_CHANGE);
  }

  /** Set a key, then have `CommCtrl.sendClientData` save it. */
  setClientDataByKey(key: string, value: ClientValue): void {
    this.commData[key] = value;
  }

  /** Nothing for any key before the server's copy has come. */
  getClientDataValue(key: string): ClientValue | undefined {
    return this.bClientDataInit ? this.commData[key] : undefined;
  }

  getDataStr(): string {
    return JSON.stringify(this.commData);
  }

  /** A new day, which begins at five, has begun since the player came. */
  get IsRecommendOneRed(): boolean {
    return dayStart(GameLogic.getInstance().serverTime) > Number(this.commData.oldTime);
  }
}

/** Whatever isn't a record of values counts as an empty one. */
function readRecord(text: string): Record<string, ClientValue> {
  try {
    const value: unknown = JSON.parse(text || '{}');
    return value && typeof value === 'object' && !Array.isArray(value) ? (value as Record<string, ClientValue>) : {};
  } catch {
    return {};
  }
}
