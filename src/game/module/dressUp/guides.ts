import { getClass } from '#core/classes';

/** What starts tutorials. */
export enum GuideTrigger {
  openSys = 4,
  guideStoryEnd = 14,
}

interface Guide {
  checkAnDoGuideByType(trigger: number, argument: number): void;
}

export function checkGuides(trigger: GuideTrigger, argument: number): void {
  (getClass('NewGuideMgr') as unknown as Partial<Guide> | undefined)?.checkAnDoGuideByType?.(trigger, argument);
}
