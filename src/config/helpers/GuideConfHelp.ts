import { registerClasses } from '#core/classes';
import { derived, table } from '../ConfigUtil.ts';
import type { NewGuideConf, NewGuideInfoConf } from '../rows/guide.ts';

export class GuideConfHelp {
  static initConf(): void {
    byType();
  }

  /** The tutorials that something of this type starts. */
  static getNewGuideConfs(type: number): NewGuideConf[] {
    return byType().get(type) ?? [];
  }

  static getNewGuideConf(id: number, type: number): NewGuideConf | undefined {
    return table('NewGuideConf')[id]?.[type];
  }

  static getGuideInfoConf(id: number, step: number): NewGuideInfoConf | null {
    return table('NewGuideInfoConf')?.[id]?.[step] ?? null;
  }
}

const byType = derived(() => {
  const guides = new Map<number, NewGuideConf[]>();
  for (const row of Object.values(table('NewGuideConf') ?? {}).flatMap(rows => Object.values(rows))) {
    guides.set(row.type, [...(guides.get(row.type) ?? []), row]);
  }
  return guides;
});

registerClasses({ GuideConfHelp });
