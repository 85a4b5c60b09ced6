import type { Tables } from '#config/ConfigUtil';
import type { Award } from '#config/rows/award';
import { eDoubling, type SignInConf } from '#config/rows/welfare';
import { clothes, diamonds, FILM, frame, gold, hearts, item, WISH } from '../awards.ts';

const [PAGES, DAYS] = [12, 28];
/** Her first week brings a head frame too. */
const WEEK = 7;
const SPRING_FRAME = frame(2);

/** Single pieces, one a page: at the end of the first week, of the third, and of the page. */
const SMALL = [109001, 99002, 119002, 149002, 159002, 159003, 169001, 169002, 189001, 189002, 199001, 199002];
const PRETTY = [89001, 109002, 69002, 99001, 89002, 89003, 139003, 139002, 189003, 179001, 209002, 89006];
const GREAT = [19005, 200021, 19003, 999001, 90020, 89004, 39012, 19006, 29010, 19004, 29011, 19002];

/** One of these, another on each page. */
const oneOf = (ids: readonly number[], page: number, count = 1) => item(ids[page % ids.length]!, count);
const row = (first: number, kinds: number) => Array.from({ length: kinds }, (_, i) => first + i);
/** For those whom she likes, by their stars. */
const GIFTS = { 2: row(2111, 10), 3: row(2121, 10), 4: row(2131, 7), 5: row(2141, 4) };

/** What a patch of the quilt holds. Only what can be counted is ever doubled. */
function patches(page: number): [award: Award, doubled?: eDoubling][] {
  const { WEEK_CARD, ANY_CARD, MONTH_CARD } = eDoubling;
  const coins = hearts(280 + 20 * page);
  const pence = gold(20_000);
  return [
    [coins],
    [oneOf([2041, 2044, 2045], page, 2)],
    [diamonds(30), WEEK_CARD],
    [oneOf(GIFTS[2], page)],
    [pence],
    [oneOf([2016, 2017, 2018], page, 2)],
    [clothes(SMALL[page - 1]!)],

    [coins],
    [oneOf([2032, 2034], page, 2)],
    [diamonds(30), ANY_CARD],
    [item(FILM, 1)],
    [oneOf(GIFTS[3], page)],
    [pence],
    [item(WISH, 1), MONTH_CARD],

    [coins],
    [oneOf(GIFTS[4], page)],
    [diamonds(30), WEEK_CARD],
    [oneOf([2019, 2020], page, 2)],
    [item(WISH, 1), MONTH_CARD],
    [pence],
    [clothes(PRETTY[page - 1]!)],

    [coins],
    [oneOf(GIFTS[5], page)],
    [diamonds(30), ANY_CARD],
    [item(2022, 1)],
    [item(WISH, 2)],
    [diamonds(30), MONTH_CARD],
    [clothes(GREAT[page - 1]!)],
  ];
}

const rows = Array.from({ length: PAGES }, (_, i) => i + 1).flatMap(month =>
  patches(month).map(([award, doubleType = eDoubling.NONE], i): SignInConf => {
    const day = (month - 1) * DAYS + i + 1;
    return { day, month, awards: day === WEEK ? [award, SPRING_FRAME] : [award], doubleType };
  }),
);

export default {
  SignInConf: Object.fromEntries(rows.map(row => [row.day, row])),
  /** Each missed day costs more than the one before. With both cards there are five. */
  SignInReplenishConf: Object.fromEntries(
    [20, 40, 60, 80, 100].map((price, i) => [i + 1, { cost: [diamonds(price)] }]),
  ),
  WelfareMiscConf: { freeSignInCnt: 2, costSignInCnt: 2, freeAwardCnt: 2, costAwardCnt: 2 },
} satisfies Partial<Tables>;
