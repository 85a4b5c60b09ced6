import { expect, it } from 'vitest';
import { eGuideStep } from '#config/rows/guide';
import { equal } from '#core/utils/records';
import guides from './guides.ts';

it('no step of a guide holds a player, or keeps what it has to say to itself', () => {
  const faults = Object.entries(guides.NewGuideInfoConf).flatMap(([guide, rows]) => {
    const steps = Object.values(rows);
    return steps.flatMap((step, i) => {
      const before = steps[i - 1];
      const isAnywhere = step.stepType === eGuideStep.area || step.stepType === eGuideStep.areaAndGame;
      return [
        isAnywhere && !step.area && `${guide}.${step.step} takes a tap nowhere`,
        // The hand stands there already: nobody waits for it to arrive.
        step.useArrow &&
          equal(step.useArrow, before?.useArrow) &&
          `${guide}.${step.step} points where the last one did`,
      ].filter(Boolean);
    });
  });
  expect(faults).toEqual([]);
});
