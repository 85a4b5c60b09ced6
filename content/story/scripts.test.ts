/*
 * Short scripts go through `readScripts` and then `stage`, and each case compares just the columns
 * it is about. A name has to stand both in `known`, or the reader refuses it, and in `NAMES`,
 * where the stage looks up what the game calls it. The last case ends at the reader, which throws.
 */
import { expect, it } from 'vitest';
import { readScripts } from './script.ts';
import { stage } from './staging.ts';

const NAMES = {
  people: { 小桃: 'shopGirl', 程野: 'photographer', 苏晚: 'rival' },
  places: { 店里: 'shop', 街道: 'street' },
  pictures: { 明信片: 'postcard' },
};
const known = { people: ['小桃', '程野', '苏晚'], places: ['店里', '街道'], pictures: ['明信片'] };
const read = (...lines: string[]) => readScripts('a.txt', lines.join('\n'), known);
/**
 * Step numbers are integer keys, so `Object.values` gives the rows in the order of the steps.
 */
const staged = (...lines: string[]) => Object.values(stage(read('# 1 开门', ...lines).scripts[0]!, 10001, NAMES));

/** Who stands left and right at each line; in brackets who speaks. */
const people = (lines: string[]) =>
  staged('@ 店里', ...lines).map(({ pic, nameType }) =>
    pic
      .map(name => name.replace('dragon_', '') || '-')
      .map((name, side) => (nameType === side + 1 ? `[${name}]` : name))
      .join(' '),
  );

// What follows decides the side: in the second case 小桃 answers 程野, so he takes the left; in the
// third the player answers and he goes on, so he takes the right.
it.each([
  [
    'whoever speaks takes the right',
    ['旁白：开门。', '小桃：早！', '我：早。', '程野：早。'],
    ['$$ -', '$$ [shopGirl]', '[$$] shopGirl', '$$ [photographer]'],
  ],
  [
    'the second of two who talk takes her place',
    ['小桃：早！', '程野：早。', '小桃：跑了？', '我：早。'],
    ['$$ [shopGirl]', '[photographer] shopGirl', 'photographer [shopGirl]', '[$$] shopGirl'],
  ],
  [
    'somebody who comes to her leaves her there',
    ['小桃：早！', '程野：有人吗？', '我：有。', '程野：早。'],
    ['$$ [shopGirl]', '$$ [photographer]', '[$$] photographer', '$$ [photographer]'],
  ],
  [
    'a third takes the place of the silent one',
    ['小桃：早！', '程野：早。', '小桃：坐。', '苏晚：不坐。'],
    ['$$ [shopGirl]', '[photographer] shopGirl', 'photographer [shopGirl]', '[rival] shopGirl'],
  ],
])('%s', (_, lines, expected) => {
  expect(people(lines)).toEqual(expected);
});

it('a choice leads to its answer, and both go on together', () => {
  const rows = staged(
    '@ 店里',
    '小桃：茶？',
    '？好 → 好',
    '？不 → 不',
    '= 好',
    '小桃（开心）：给。',
    '→ 喝',
    '= 不',
    '小桃（难过）：哦。',
    '= 喝',
    '我：烫。',
  );
  // An empty list lets the story run on to the next step: step 3 passes into step 4, while step 2
  // has to jump over step 3.
  expect(rows.map(row => row.next)).toEqual([
    [
      [10001, 2, '好'],
      [10001, 3, '不'],
    ],
    [[10001, 4]],
    [],
    [],
  ]);
  // She keeps the face that the answer has given her.
  expect(rows.map(row => row.face[1])).toEqual(['', 'happy', 'beishang', '']);
});

it('in the dark people are heard, and a full picture lasts for one line', () => {
  const rows = staged(
    '* 黑屏',
    '小桃：谁？（震）',
    '* 插画：明信片：两行字',
    '旁白：是信。',
    '@ 街道',
    '我想：早上了。',
  );
  // The dark lasts until the next place, so `picType` is still 0 in the second row. The picture is
  // found by how its description begins.
  expect(rows.map(row => [row.icon, row.illustration, row.picType, row.strType])).toEqual([
    ['blankScreen', '', 0, 5],
    ['', 'postcard', 0, 2],
    ['street', '', 1, 4],
  ]);
});

it('names every mistake with its line', () => {
  const lines = [
    '# 1 开门',
    '小桃：早！',
    '@ 月球',
    '小乔：早！',
    '程野（困）：早。',
    '？好 → 那里',
    '* 插画：猫',
    '我：a & b',
  ];
  expect(() => read(...lines)).toThrow(
    [
      'a.txt:3: no background "月球"',
      'a.txt:4: who is 小乔?',
      'a.txt:5: no mood "困"',
      'a.txt:7: nobody has drawn "猫"',
      'a.txt:8: no | & = < > in what is said',
      'a.txt:8: script 1 begins without a background',
      'a.txt:6: there is no place "= 那里"',
    ].join('\n'),
  );
});
