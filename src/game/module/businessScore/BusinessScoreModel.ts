import { App } from '#core/App';
import { BaseModel, type EventName } from '#core/ctrl/BaseModel';
import { Process } from '#proto/gen/business';

declare module '#core/App' {
  interface Models {
    BusinessScoreModel: BusinessScoreModel;
  }
}

/** How many stages of its score each shop has passed. */
export class BusinessScoreModel extends BaseModel {
  /** With what has changed. */
  static readonly BUSINESSSCORE_INFO_CHANGE: EventName<[readonly Process[]]> = 'BUSINESS_LIST_CHANGE';
  static readonly BUSINESSSCORE_CLEAR_NEW_CHANGE = 'BUSINESSSCORE_CLEAR_NEW_CHANGE';

  private readonly processesMap = new Map<number, Process>();
  /** Shops that can be judged since a short time ago. */
  private newProcessesIds: number[] = [];

  /** Shops that the list leaves out stay as they are. */
  onBusinessScoreInfoChange(processes: readonly Process[]): void {
    for (const process of processes) this.processesMap.set(process.businessId, process);
    this.dispatch(BusinessScoreModel.BUSINESSSCORE_INFO_CHANGE, processes);
  }

  getProcessesData(businessId: number): Process | undefined {
    return this.processesMap.get(businessId);
  }

  /** One for every built shop, along the street. */
  getProcessesList(): Process[] {
    const built = App.getModel('BusinessModel')
      .getBusinessList()
      .filter(shop => shop.level);
    return built.map(({ businessId }) => this.getProcessesData(businessId) ?? Process.create({ businessId }));
  }

  addNewScore(businessId: number): void {
    if (!this.getIsNewScore(businessId)) this.newProcessesIds.push(businessId);
  }

  getNewScore(): readonly number[] {
    return this.newProcessesIds;
  }

  getIsNewScore(businessId: number): boolean {
    return this.newProcessesIds.includes(businessId);
  }

  clearNewScore(): void {
    this.newProcessesIds = [];
    this.dispatch(BusinessScoreModel.BUSINESSSCORE_CLEAR_NEW_CHANGE);
  }
}
