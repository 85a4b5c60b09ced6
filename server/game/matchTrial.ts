import type { Award } from '#config/rows/award';
import { eBonus } from '#config/rules/privilegeCards';
import { SystemInfo } from '#config/SystemInfo';
import { ProtoMap } from '#proto/ProtoMap';
import { award, tell } from '../belongings.ts';
import { cardBonus, dailyShares } from '../cardBonus.ts';
import { feature, on, type Start } from '../feature.ts';
import { type ContestOutfit, isAdmitted, powerOf } from '../outfits.ts';
import type { Player } from '../Player.ts';
import { built, mayUse } from '../systems.ts';
import { table } from '../tables.ts';

declare module '../feature.ts' {
  interface PlayerState {
    trial: TrialState;
  }
}

export interface TrialState {
  /** Of today: 1 charm, 2 grace, 3 lively. */
  theme: number;
  /** The levels passed, by theme. */
  passed: Record<number, number>;
  /** Challenges left today, and all that she has made. */
  left: number;
  made: number;
  /** One outfit for all themes. */
  outfit: ContestOutfit;
  /** What she has won and not yet been shown. */
  won: Award[];
}

const THEMES = 3;

built.add(SystemInfo.MATCH_TRIAL);

/** Every morning another theme is asked for. Her outfit is measured against what a level wants. */
export default feature({
  name: 'trial',
  order: 70,
  create: firstTrial,
  enter: tellTrial,

  newDay(player, days) {
    const trial = player.state('trial');
    trial.theme = ((trial.theme - 1 + days) % THEMES) + 1;
    trial.left = table('MatchTrialMiscConf').challengeMaxCnt + cardBonus(player, eBonus.TRIAL_CHALLENGES);
    tellTrial(player);
  },

  requests: [
    on(ProtoMap.matchTrialCInfo, player => {
      if (!isAllowed(player)) return;
      // The page was closed during the show.
      payOut(player);
      tellTrial(player);
    }),

    on(ProtoMap.matchTrialSaveSuit, (player, { suit }) => {
      if (!isAllowed(player)) return;
      if (!isAdmitted(player, suit)) return tell(player, '这套搭配不能参加考验');
      player.state('trial').outfit = suit;
      tellTrial(player);
    }),

    /** What she wins is paid when she has seen the show. */
    on(ProtoMap.matchTrialChallenge, (player, { num }) => {
      if (!isAllowed(player)) return undefined;
      const trial = player.state('trial');
      const { theme, passed } = trial;
      const level = num <= passed[theme]! + 1 ? table('MatchTrialConf')[theme]![num] : undefined;
      if (!level || !trial.left || !trial.outfit.clothesList.length) {
        return tell(player, trial.left ? '现在还不能挑战这一关' : '挑战次数不足');
      }
      trial.left--;
      trial.made++;
      const power = ownPower(player);
      const result = power >= level.passPower;
      if (result) {
        passed[theme] = Math.max(passed[theme]!, num);
        trial.won.push(...level.awards);
      }
      const { left: surplusChallenge, made: challengeCnt } = trial;
      return { result, power, times: 1, surplusChallenge, passNum: passed[theme]!, challengeCnt };
    }),

    on(ProtoMap.matchTrialGetChallengeAward, player => {
      if (isAllowed(player)) payOut(player);
    }),
  ],
});

dailyShares.set(eBonus.TRIAL_CHALLENGES, (player, more) => {
  player.state('trial').left += more;
  tellTrial(player);
});

const isAllowed = (player: Player) => mayUse(player, SystemInfo.MATCH_TRIAL);

function payOut(player: Player): void {
  const { won } = player.state('trial');
  if (won.length) award(player, won.splice(0));
}

function ownPower(player: Player): number {
  const { theme, outfit } = player.state('trial');
  return outfit.clothesList.length ? powerOf(player, outfit, theme) : 0;
}

/** Also told before she has done anything: without it the client takes the trial for closed. */
function tellTrial(player: Player): void {
  const { theme, left: surplusChallenge, outfit: suit, passed, made: challengeCnt } = player.state('trial');
  player.push(ProtoMap.matchTrialSInfo, {
    theme,
    nextTheme: (theme % THEMES) + 1,
    surplusChallenge,
    suit,
    power: ownPower(player),
    passNum: passed[theme]!,
    challengeCnt,
  });
}

function firstTrial(start: Start): TrialState {
  const { challengeMaxCnt: left } = table('MatchTrialMiscConf');
  const begin = { theme: 1, left, won: [] };
  if (start === 'new') {
    return { ...begin, passed: { 1: 0, 2: 0, 3: 0 }, made: 0, outfit: { clothesList: [], cardSlots: [] } };
  }
  const outfit = { clothesList: WORN.map(id => ({ id })), cardSlots: [{ slotId: 1, cardId: 10020 }] };
  // In each theme her tea party is just good enough for the next level.
  return { ...begin, passed: { 1: 5, 2: 2, 3: 2 }, made: 12, outfit };
}
/** Her tea party, with its memory. */
const WORN = [10020, 20020, 60020, 70020, 90020, 120020, 130020];
