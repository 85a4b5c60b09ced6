import { PassCheckEvents } from '#common/events/PassCheckEvents';
import { type Quest, SInfo, type SUpdateCoin } from '#proto/gen/pass';

declare module '#core/App' {
  interface Models {
    PassCheckModel: PassCheckModel;
  }
}

/** The season's pass, as the server last told it. */
export class PassCheckModel extends PassCheckEvents {
  private passInfo: SInfo | undefined;
  private passCoin = 0;

  onPassInfoChange(info: SInfo): void {
    this.passInfo = info;
    this.dispatch(PassCheckEvents.PASS_INFO_CHANGE, info);
  }

  onPassUpdateQuestChange(quest: Quest): void {
    this.passInfo ??= SInfo.create({});
    this.passInfo.questList ??= [];
    const { questList } = this.passInfo;
    const place = questList.findIndex(({ id }) => id === quest.id);
    if (place < 0) questList.push(quest);
    else questList[place] = quest;
    this.dispatch(PassCheckEvents.PASS_UPDATA_QUEST_CHANGE, quest);
  }

  onPassUpdateCoinChange(message: SUpdateCoin): void {
    this.passCoin = message.coin;
    this.dispatch(PassCheckEvents.PASS_UPDATA_COIN_CHANGE, message);
  }

  getPassInfo(): SInfo | undefined {
    return this.passInfo;
  }

  getPassCoin(): number {
    return this.passCoin;
  }
}
