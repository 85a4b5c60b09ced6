import { table } from '#config/ConfigUtil';
import { BusinessConfHelp } from '#config/helpers/BusinessConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { eUnlock, type SysUnlockConfig } from '#config/rows/mainUI';
import { formatLang, formatLang2 } from '#core/texts/StringUtils';

type Condition = SysUnlockConfig['unlockCond'][number];

/** What a condition is called on a lock, and what a tap on that lock says. The server alone knows whether it is met. */
interface Wording {
  label(param: number[]): string;
  toast(param: number[], system: string): string;
}

const LOCKED = '未解锁';
/** The personal goals, which say themselves what is to be done. */
const GOALS = 2;

const wordings: Record<eUnlock, Wording> = {
  [eUnlock.GOAL]: {
    label: ([task]) => `任务${task}解锁`,
    toast([task], system) {
      const row = table('TaskConfig')?.[task!];
      if (row?.taskline !== GOALS) return `完成任务${task}解锁${system}系统`;
      return `${formatLang2(row.des, row.targets[0]!.slice(1))}解锁${system}系统`;
    },
  },
  [eUnlock.DAYS]: {
    label: ([day]) => `第${day}天解锁`,
    toast: ([day], system) => `创号第${day}天解锁${system}系统`,
  },
  [eUnlock.STORY]: {
    label: ([id]) => story(id!, '故事{0}-{1}后解锁'),
    toast: ([id], system) => story(id!, `故事{0}-{1}后可解锁${system}系统`),
  },
  [eUnlock.SHOPS]: {
    label: ([count]) => `创建${count}个企业解锁`,
    toast: ([count], system) => `创建${count}个企业解锁${system}系统`,
  },
  [eUnlock.CARDS]: {
    label: ([count]) => `获得${count}张记忆相册解锁`,
    toast: ([count], system) => `获得${count}张记忆相册解锁${system}系统`,
  },
  [eUnlock.SHOP_LEVEL]: {
    label: ([shop, level]) => business(shop!, `{0}达到${level}级解锁`),
    toast: ([shop, level], system) => business(shop!, `{0}达到${level}级解锁${system}系统`),
  },
};

/** The words on a lock. */
export function lockLabel(condition?: Condition): string {
  return condition && wordings[condition.type] ? wordings[condition.type]!.label(condition.param) : LOCKED;
}

/** What a tap on a lock says: nothing for a condition that the client doesn't know. */
export function lockToast(condition: Condition | undefined, system: string): string {
  return (condition && wordings[condition.type]?.toast(condition.param, system)) ?? '';
}

function story(sectionId: number, template: string): string {
  const row = PlotConfHelp.getPlotSectionConf(sectionId);
  return row ? formatLang(template, row.chapterId, row.section) : LOCKED;
}

function business(id: number, template: string): string {
  const row = BusinessConfHelp.getBusinessConf(id);
  return row ? formatLang(template, row.name) : LOCKED;
}
