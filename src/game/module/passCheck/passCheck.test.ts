/*
 * Plays the pass through a test client: requests go out by the controller, time is moved on, and
 * the results are read from the client's model or the server's state. The numbers rest on the
 * course that a fresh client starts with: level 7, 60 experience and 300 coins. Where a test needs
 * a condition that no request brings about, it sets the server's state directly.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { PassCheckConfHelp } from '#config/helpers/PassCheckConfHelp';
import { eItemType } from '#config/itemTypes';
import { TARGET } from '#content/ids/targets';
import { App } from '#core/App';
import { award, pay } from '#server/belongings';
import { commands } from '#server/commands';
import { did } from '#server/deeds';
import { startClient, type TestClient } from '#testing/client';

let game: TestClient;
// A new client for each test, so that claims, coins and letters of one don't reach the next.
beforeEach(async () => {
  game = await startClient();
});
/**
 * The model's info and coins are the client's view, while state is what the server keeps. The
 * letters are filtered by a name in their text, so other mail doesn't disturb the counts.
 */
const ctrl = () => App.getCtrl('PassCheckCtrl');
const info = () => App.getModel('PassCheckModel').getPassInfo()!;
const coins = () => App.getModel('PassCheckModel').getPassCoin();
const state = () => game.player.state('course');
const letters = () => game.player.state('mail').mails.filter(({ text }) => text.includes('小禾'));
const { getDailyTaskAllRed, getWeeklyTaskAllRed, getTaskAllRed, getRewardAllRed, getPassAllRed } = PassCheckConfHelp;

// Quest 4 lifts 60 to 80, and the first stage of quest 3 fills the level: 8 with 0. A call without
// an id claims whatever is ready; the second such call finds nothing more, and the experience
// stays at 60.
it('homework becomes levels, stage by stage', () => {
  const gifts = () => info().questList.find(({ id }) => id === 3)!;
  expect([info().level, info().exp, getDailyTaskAllRed(), getWeeklyTaskAllRed()]).toEqual([7, 60, true, false]);
  ctrl().CPassQuestAward(4);
  game.pass(100);
  expect([info().exp, getTaskAllRed()]).toEqual([80, false]);
  did(game.player, TARGET.giveGifts, 7);
  game.pass(100);
  // No more than the last stage asks for; and the week's homework has its first.
  expect([gifts(), getDailyTaskAllRed(), getWeeklyTaskAllRed()]).toEqual([
    { id: 3, process: 3, awardedStage: 0 },
    true,
    true,
  ]);
  ctrl().CPassQuestAward(3);
  game.pass(100);
  expect([info().level, info().exp, gifts().awardedStage]).toEqual([8, 0, 1]);
  ctrl().CPassQuestAward();
  game.pass(100);
  expect([info().exp, getTaskAllRed()]).toEqual([60, false]);
  ctrl().CPassQuestAward();
  game.pass(100);
  expect(info().exp).toBe(60);
});

// The trips are done before the first claim, so the missing purchase alone holds it back. The same
// claim then goes through and carries level 7 with 60 to level 8 with 20.
it('what is only for the whole course waits until she has it', () => {
  did(game.player, TARGET.finishTrips, 3);
  ctrl().CPassQuestAward(1);
  game.pass(100);
  expect(info().exp).toBe(60);
  state().isPaid = true;
  ctrl().CPassQuestAward(1);
  game.pass(100);
  expect([info().level, info().exp]).toEqual([8, 20]);
});

// Level 8 isn't reached yet, so its claim brings nothing, and level 7 adds 40 to the 300 coins.
// After the purchase, a claim without a level brings the extra side of all seven levels, with 160
// more coins.
it('a level gives each of its gifts once, also when the other side comes later', () => {
  const bag = () => game.player.state('bag');
  expect([coins(), getRewardAllRed()]).toEqual([300, true]);
  ctrl().CPassPassAward(8);
  ctrl().CPassPassAward(7);
  game.pass(100);
  expect([coins(), info().baseAwarded.at(-1), getPassAllRed()]).toEqual([340, 7, true]);
  // A copy, because the live bag compared with itself would be equal whatever the second claim
  // did.
  const before = structuredClone(bag());
  ctrl().CPassPassAward(7);
  game.pass(100);
  expect([coins(), bag(), getRewardAllRed()]).toEqual([340, before, false]);
  state().isPaid = true;
  ctrl().CPassPassAward();
  game.pass(100);
  expect([coins(), info().extraAwarded]).toEqual([340 + 2 * 80, [1, 2, 3, 4, 5, 6, 7]]);
});

// 60 and 340 make 400 experience; levels 7 to 9 use up 300, which leaves 100 at level 10. Paying
// 321 of 320 coins must take nothing, or the payment of exactly 320 after it would fail.
it('coins and experience can be given like other things, and coins pay', () => {
  award(game.player, [
    { type: eItemType.PASS_COIN, id: 0, count: 20 },
    { type: eItemType.PASS_EXP, id: 0, count: 340 },
  ]);
  game.pass(100);
  expect([coins(), info().level, info().exp]).toEqual([320, 10, 100]);
  expect(pay(game.player, { type: eItemType.PASS_COIN, id: 0, count: 321 })).toBe(false);
  expect(pay(game.player, { type: eItemType.PASS_COIN, id: 0, count: 320 })).toBe(true);
});

// Without the whole course the last level can't be bought. With it, 150 diamonds are just enough
// from 29 to 30 and bring 150 coins; 151, 0 and -5 change nothing, nor does a single diamond at
// the top.
it('diamonds buy experience up to the top, and no further', () => {
  const role = game.player.state('role');
  commands.get('pass')!(game.player, ['29']);
  role.diamond = 1000;
  const buy = (diamonds: number) => {
    ctrl().CPassBuyExp(diamonds);
    game.pass(100);
    return [role.diamond, info().level, coins()];
  };
  expect(buy(150)).toEqual([1000, 29, 300]);
  state().isPaid = true;
  for (const wrong of [151, 0, -5]) expect(buy(wrong)).toEqual([1000, 29, 300]);
  expect(buy(150)).toEqual([850, 30, 450]);
  expect(buy(1)).toEqual([850, 30, 450]);
});

// The clock starts two seconds before 4:50. After 1.5 seconds there is no letter yet; 3 more pass
// the end of the season, and unclaimed gifts arrive by mail. In the break both claims are without
// effect, and at 5:00 the next season starts at level 1 with the coins kept.
it('a season ends with one letter, and the next begins ten minutes later', () => {
  state().isPaid = true;
  vi.setSystemTime(new Date(2026, 4, 11, 4, 49, 58));
  game.pass(1500);
  expect([letters().length, getPassAllRed()]).toEqual([0, true]);
  game.pass(3000);
  const [letter] = letters();
  expect([letters().length, getPassAllRed()]).toEqual([1, false]);
  // The seventh level, and the other side of all seven.
  expect(letter!.gifts).toContainEqual({ type: eItemType.PASS_COIN, id: 0, count: 40 + 2 * 80 });
  ctrl().CPassPassAward();
  ctrl().CPassQuestAward();
  game.pass(100);
  expect([coins(), info().exp]).toEqual([300, 60]);

  vi.setSystemTime(new Date(2026, 4, 11, 5));
  game.pass(2000);
  expect(info()).toMatchObject({ passId: 4, level: 1, exp: 0, isPaid: false, baseAwarded: [], extraAwarded: [] });
  expect([coins(), letters().length]).toEqual([300, 1]);
});

// Season 4 goes by entirely during the absence, yet there is one letter and not two.
it('who was away finds the letter and the new season', () => {
  game.server.leave(game.player);
  vi.setSystemTime(new Date(2026, 6, 1, 12));
  game.server.welcome(game.player);
  expect([letters().length, state().passId, state().level]).toEqual([1, 5, 1]);
});

// Gifts count for quest 3 of the day and quest 13 of the week alike. In April 2026 the 11th is a
// Saturday, which clears just the daily one, and the 13th is a Monday, which clears both.
it('homework is given anew: that of the day each morning, that of the week on Mondays', () => {
  const given = (id: number) => info().questList.find(quest => quest.id === id)!.process;
  did(game.player, TARGET.giveGifts, 2);
  for (const [day, today, week] of [[11, 0, 2], [13, 0, 0]] as const) {
    vi.setSystemTime(new Date(2026, 3, day, 5, 0, 1));
    game.pass(1500);
    expect([given(3), given(13)]).toEqual([today, week]);
  } // biome-ignore format: a table
  did(game.player, TARGET.giveGifts, 2);
  commands.get('newday')!(game.player, ['7']);
  game.pass(100);
  expect([given(3), given(13)]).toEqual([0, 0]);
});
