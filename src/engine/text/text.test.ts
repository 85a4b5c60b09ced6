/*
 * Checks text layout through `Label` and `Stage`: where lines break, how size follows from a width
 * or a limit, and how styled runs and links behave. Chinese characters count as 20 by 20 squares
 * at the usual size, so most expected numbers are multiples of 20. A fresh stage before each test
 * serves those that need layout or taps.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { Ev, Group, Label, Stage } from '#engine';

/** Without a canvas Chinese characters are as wide as the font is high. */
const label = (text: string, props: Partial<Label> = {}) => Object.assign(new Label(text), { size: 20 }, props);
const lines = (l: Label) => l.lines.map(line => line.pieces.map(p => p.text).join(''));

let stage: Stage;
beforeEach(() => {
  stage = new Stage(720, 1280);
});

// 她走过街 fills 80 exactly, but the comma may not start a line, so the break moves back before 街.
// `one two` with its blank takes 77 and the `h` of `three` would reach 99, so the row ends at that
// blank, which is dropped.
test.each<[string, number, string[]]>([
  ['城市的夜晚', 60, ['城市的', '夜晚']],
  ['她走过街，笑了', 80, ['她走过', '街，笑了']],
  ['她说（好）吧', 60, ['她说', '（好）', '吧']],
  ['获得VIP经验', 75, ['获得', 'VIP经', '验']],
  ['one two three', 90, ['one two', 'three']],
  ['abcdefghkn', 50, ['abcd', 'efgh', 'kn']],
  ['第一行\n\n第三行', 100, ['第一行', '', '第三行']],
  ['共1,000金', 60, ['共', '1,000', '金']],
  ['👩‍👩‍👧👩‍👩‍👧', 20, ['👩‍👩‍👧', '👩‍👩‍👧']],
])('%j in %i', (text, width, expected) => {
  expect(lines(label(text, { width }))).toEqual(expected);
});

test('a text is as large as it needs, wraps in a given width, or is shortened', () => {
  const l = label('城市的夜晚', { lineSpacing: 5 });
  expect([l.width, l.height, l.numLines]).toEqual([100, 20, 1]);
  l.width = 60;
  expect([l.width, l.height, l.textWidth, l.textHeight, l.numLines]).toEqual([60, 45, 60, 45, 2]);
  // NaN takes the set width away, so only the limit counts: three characters and the ellipsis make
  // 80.
  l.width = Number.NaN;
  l.maxWidth = 80;
  expect([lines(l), l.width]).toEqual([['城市的…'], 80]);
  l.text = '';
  expect([l.width, l.height, l.numLines]).toEqual([0, 0, 0]);
});

test('wrapped by its layout, it pushes what lies below, and grows wide again with its room', () => {
  const box = stage.addChild(new Group());
  const text = box.addChild(label('城市的夜晚灯火通明', { left: 0, right: 0 }));
  box.width = 100;
  stage.validate();
  expect([text.height, box.height]).toEqual([40, 40]);
  box.width = 60;
  stage.validate();
  expect([text.height, box.height]).toEqual([60, 60]);
  box.width = Number.NaN;
  stage.validate();
  expect([text.width, text.height, box.height]).toEqual([180, 20, 20]);
});

describe('rich text', () => {
  test('runs keep their own size and colour, lines are as high as their largest', () => {
    const l = label('', { textColor: 0x111111 });
    l.textFlow = [
      { text: '剩余' },
      { text: '3\n', style: { size: 30, textColor: 0x222222 } },
      { text: '次', style: { size: Number.NaN, textColor: Number.NaN } },
    ];
    expect([l.text, l.height, l.styledRuns.map(r => r.color)]).toEqual([
      '剩余3\n次',
      50,
      [0x111111, 0x222222, 0x111111],
    ]);
    l.text = '完';
    expect([l.textFlow, l.width]).toEqual([null, 20]);
  });

  test('a tapped link tells its target, wherever the line lies; other text lets taps through', () => {
    const below = stage.addChild(new Group());
    const taps: unknown[] = [];
    below.on(Ev.TAP, () => taps.push('below'));
    Object.assign(below, { width: 720, height: 1280 });
    const l = stage.addChild(
      label('', { width: 100, x: 10, y: 100, textAlign: 'right', height: 60, verticalAlign: 'bottom' }),
    );
    // Six characters need 120, so 请 wraps alone to the right end of the bottom line, x 90 to 110
    // and y 140 to 160, where the first tap lands.
    l.textFlow = [{ text: '加入公会' }, { text: '申请', style: { href: 'event:join' } }];
    l.on(Ev.LINK, e => taps.push(e.data));
    stage.tap(105, 150);
    stage.tap(50, 150);
    l.text = '加入公会';
    stage.tap(105, 150);
    expect(taps).toEqual(['join', 'below']);
  });
});
