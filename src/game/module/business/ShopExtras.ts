import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import type { BusinessExpandConf } from '#config/rows/business';
import type { SBusinessLink, STargetList } from '#proto/gen/business';
import { ShopRecords } from './ShopRecords.ts';

const SHOWN_EXPANSIONS = 10;
const INCOME = 1;

/** Expansions, targets and links, which no window shows. */
export class ShopExtras extends ShopRecords {
  private linkageData: SBusinessLink = { linkId: 0 };
  /** The last target that each shop has reached. */
  private readonly taskData = new Map<number, number>();

  onTaskChanged(push: STargetList): void {
    for (const { businessId, lastTargetId } of push.list) this.taskData.set(businessId, lastTargetId);
    this.dispatch(ShopExtras.TASK_LIST_CHANGE, push);
  }

  onLinkageChange(link: SBusinessLink): void {
    this.linkageData = link;
    this.dispatch(ShopExtras.LINKAGE_DATA_CHANGE, link);
  }

  getLinkageData(): SBusinessLink {
    return this.linkageData;
  }

  getTaskTargetId(businessId: number): number {
    return this.taskData.get(businessId) ?? 1;
  }

  /** What the reached targets multiply the shop's income by. */
  getTaskBuff(businessId: number): number {
    const last = this.taskData.get(businessId) ?? 0;
    const reached = Object.values(BusinessConfHelp.getTaskConfs(businessId)).filter(({ targetId }) => targetId <= last);
    const buffs = reached.flatMap(({ buffReward }) => buffReward).filter(([kind]) => kind === INCOME);
    return buffs.reduce((all, [, value]) => all * value, 1);
  }

  /** The next expansions that her shops can have. */
  getExpandList(): BusinessExpandConf[] {
    const isMissing = ({ id, businessId }: BusinessExpandConf) =>
      this.getBusinessData(businessId)?.expands.includes(id) === false;
    return Object.values(BusinessConfHelp.getBusinessExpandConfs()).filter(isMissing).slice(0, SHOWN_EXPANSIONS);
  }
}
