import { eUnlock } from '#config/rows/mainUI';
import { ePlotTarget, type PlotSectionConf } from '#config/rows/plot';
import { SystemInfo } from '#config/SystemInfo';
import { TARGET } from '#content/ids/targets';
import type { CMatchClothes } from '#proto/gen/plot';
import { ProtoMap } from '#proto/ProtoMap';
import { award, awardOnTheSpot } from '../belongings.ts';
import { commands } from '../commands.ts';
import { did, didInShow, possessions } from '../deeds.ts';
import { feature, on, type Start } from '../feature.ts';
import { isAdmitted, powerOf } from '../outfits.ts';
import type { Player } from '../Player.ts';
import { collect } from '../street/income.ts';
import { built, conditions } from '../systems.ts';
import { table } from '../tables.ts';
import { HOUR, seconds } from '../time.ts';
import { hasFinishedGoal } from './goals.ts';
import { tellSystems } from './systems.ts';

declare module '../feature.ts' {
  interface PlayerState {
    plot: PlotState;
  }
}

export interface PlotState {
  /** The section that she is at; one beyond the last once the story is finished. */
  sectionId: number;
  /** The chapter that she has entered: the section may lie in the next one already. */
  chapterId: number;
  /** When she came to the section, and the gold that her shops had made by then. */
  since: number;
  goldBefore: number;
  /** The sections for which she has had the chapter's reward. */
  awarded: number[];
  /** What the client notes about sections, by their ids. */
  notes: Record<number, string>;
  /** What she wore in her last contest. */
  suit?: CMatchClothes;
}

const NOTE_LENGTH = 20;
/** What comes within the next second counts: her clock may be ahead of ours. */
const NEARLY = 1;

built.add(SystemInfo.PLOT);

/** The story: its sections are read, won or earned one after the other, and lead through the town's chapters. */
export default feature({
  name: 'plot',
  create: firstSection,
  enter: tell,

  age(plot, passed) {
    plot.since -= passed;
  },

  requests: [
    on(ProtoMap.plotFinishDialogue, (player, { dialogueId }) => {
      const section = openSection(player);
      if (section?.target[0] === ePlotTarget.DIALOGUE && section.target[1] === dialogueId) advance(player);
    }),

    /** Always with a reply, since her mirror waits for it. */
    on(ProtoMap.plotMatchClothes, (player, request) => {
      const { sectionId } = request;
      const plot = player.state('plot');
      const section = sectionId < plot.sectionId ? sections()[sectionId] : openSection(player);
      const rule =
        section?.id === sectionId && section.target[0] === ePlotTarget.CONTEST && table('PlotMatchRuleConf')[sectionId];
      if (!rule || !isAdmitted(player, request, rule.clothes)) return { result: false, power: 0, sectionId };
      const power = powerOf(player, request, rule.theme);
      const result = power >= rule.power;
      plot.suit = request;
      if (result && sectionId === plot.sectionId) advance(player, didInShow);
      else tell(player);
      didInShow(player, TARGET.battles);
      return { result, power, sectionId, clothesMatch: true };
    }),

    on(ProtoMap.plotNextSection, player => {
      const section = openSection(player);
      if (section && isEarned(player, section)) advance(player);
      else tell(player);
    }),

    on(ProtoMap.plotGetAward, (player, { sectionId }) => {
      const { sectionId: current, awarded } = player.state('plot');
      const row = Object.values(table('PlotSectionAwardConf')).find(reward => reward.sectionId === sectionId);
      if (!row || sectionId >= current || awarded.includes(sectionId)) return;
      awarded.push(sectionId);
      award(player, row.awards);
      tell(player);
    }),

    on(ProtoMap.plotNextChapter, player => {
      const plot = player.state('plot');
      const next = table('PlotChapterConf')[plot.chapterId + 1];
      const isThere = (sections()[plot.sectionId]?.chapterId ?? 0) > plot.chapterId;
      if (!next || !isThere || (next.taskId && !hasFinishedGoal(player, next.taskId))) return;
      plot.chapterId++;
      tell(player);
    }),

    /** She looks at the chapter: how far her shops have come is told then. */
    on(ProtoMap.plotProcessSwitch, (player, { enable }) => {
      if (enable) tell(player);
    }),

    on(ProtoMap.plotGetSectionData, (player, { sectionId }) => {
      return { sectionId, data: player.state('plot').notes[sectionId] ?? '' };
    }),
    on(ProtoMap.plotSetSectionData, (player, { sectionId, data }) => {
      const plot = player.state('plot');
      if (sectionId === plot.sectionId && data.length <= NOTE_LENGTH) plot.notes[sectionId] = data;
    }),
  ],
});

const sections = () => table('PlotSectionConf');
const hasPassed = (player: Player, section: number) => player.state('plot').sectionId > section;

conditions.set(eUnlock.STORY, (player, [section]) => hasPassed(player, section!));
possessions.set(TARGET.story, (player, section) => Number(hasPassed(player, section)));

/** The section that she can play now: not before its chapter has been entered, and its goal reached. */
function openSection(player: Player): PlotSectionConf | undefined {
  const { sectionId, chapterId } = player.state('plot');
  const section = sections()[sectionId];
  if (!section || section.chapterId > chapterId) return undefined;
  return section.taskId && !hasFinishedGoal(player, section.taskId) ? undefined : section;
}

/** On to the next section. What opens with it comes before its rewards, which may belong to that. */
function advance(player: Player, report = did): void {
  const plot = player.state('plot');
  const { awards } = sections()[plot.sectionId]!;
  Object.assign(plot, { sectionId: plot.sectionId + 1, since: seconds(), goldBefore: madeGold(player) });
  tell(player);
  report(player, TARGET.story, 0);
  tellSystems(player);
  awardOnTheSpot(player, awards);
}

// ---- what the shops have to earn

function madeGold(player: Player): number {
  collect(player);
  return player.state('business').madeGold ?? 0;
}

function isEarned(player: Player, { target: [kind, , count] }: PlotSectionConf): boolean {
  if (kind === ePlotTarget.GOLD) {
    const soon = (player.state('role').goldCoinSpeed / HOUR) * NEARLY;
    return madeGold(player) - player.state('plot').goldBefore + soon >= count;
  }
  const end = finishTime(player);
  return kind === ePlotTarget.HEART_COINS && end > 0 && seconds() + NEARLY >= end;
}

/** When the shops will have earned the heart coins; 0 where nothing of that kind is asked for, or nothing comes in. */
function finishTime(player: Player): number {
  const { sectionId, since } = player.state('plot');
  const [kind, , count] = sections()[sectionId]?.target ?? [0, 0, 0];
  const { starCoinSpeed } = player.state('role');
  return kind === ePlotTarget.HEART_COINS && starCoinSpeed ? since + Math.ceil((count / starCoinSpeed) * HOUR) : 0;
}

function progressOf(player: Player): number {
  const { sectionId, since, goldBefore } = player.state('plot');
  const kind = sections()[sectionId]?.target[0];
  if (kind === ePlotTarget.GOLD) return Math.floor(madeGold(player) - goldBefore);
  if (kind === ePlotTarget.HEART_COINS)
    return Math.floor(((seconds() - since) * player.state('role').starCoinSpeed) / HOUR);
  return 0;
}

function tell(player: Player): void {
  const { sectionId, chapterId, awarded: awardedSections, suit } = player.state('plot');
  const [progress, sectionFinishTime] = [`${progressOf(player)}`, finishTime(player)];
  player.push(ProtoMap.plotInfo, { sectionId, chapterId, progress, awardedSections, sectionFinishTime, suit });
}

/** After some weeks: before the last contest of the summer. Two rewards wait. */
function firstSection(start: Start): PlotState {
  const begin = { since: seconds(), goldBefore: 0, notes: {} };
  if (start === 'new') return { ...begin, sectionId: 1, chapterId: 1, awarded: [] };
  const clothes = Object.values(table('ClosetConf')).filter(({ suitId }) => suitId === LAST_SUIT);
  const suit = { sectionId: 15, clothesList: clothes.slice(0, 5).map(({ id }) => ({ id })), cardSlots: [] };
  return { ...begin, sectionId: 18, chapterId: 3, awarded: [3, 6, 9], suit };
}
const LAST_SUIT = 10014;

/** "@plot 12": as if all sections before that one had been played. */
commands.set('plot', (player, [section]) => {
  while (player.state('plot').sectionId < Math.min(Number(section), Object.keys(sections()).length + 1)) {
    player.state('plot').chapterId = sections()[player.state('plot').sectionId]!.chapterId;
    advance(player);
  }
});
