import { expect, it } from 'vitest';
import { overLengthChangeEx, transNumber } from '../numbers/numberTexts.ts';
import { formatLang, StringUtils } from './StringUtils.ts';
import { TextElement, TextFlowMaker } from './TextFlowMaker.ts';
import { WordFilter } from './WordFilter.ts';

it.each([
  [9999.12345, 9999.123],
  [20, 20],
  [-12345, -12345],
  [10000, '1万'],
  [12345, '1.234万'],
  [123456, '12.346万'],
  [99999999, '10000万'],
  [100000000, '1亿'],
  [123456789, '1.235亿'],
])('%d shows as %s', (n, text) => {
  expect(overLengthChangeEx(n)).toBe(text);
});

it('keeps zeros on request, and counts in thousands and millions elsewhere', () => {
  expect(overLengthChangeEx(1500000, 3, false)).toBe('150.000万');
  expect([9999.9, 10000, 2345678, 2045678].map(transNumber)).toEqual(['9999', '10K', '2.3M', '2M']);
});

it.each([
  [
    '再获得|C=0x1bae2d&T=5|经验',
    [
      { text: '再获得', style: {} },
      { text: '5', style: { textColor: 0x1bae2d } },
      { text: '经验', style: {} },
    ],
  ],
  [
    '|C=1814061&T=3',
    [
      { text: '', style: {} },
      { text: '3', style: { textColor: 0x1bae2d } },
    ],
  ],
  ['C=0xe34b4b', [{ text: '', style: { textColor: 0xe34b4b } }]],
  ['S', [{ text: 'S', style: {} }]],
  ['T=a=b', [{ text: 'a', style: {} }]],
  ['U=yes&H=open&T=x', [{ text: 'x', style: { href: 'event:open' } }]],
  [
    'S=20px&ST=2&SC=0x10&U=true&T=big',
    [{ text: 'big', style: { size: 20, stroke: 2, strokeColor: 16, underline: true } }],
  ],
  ['S=&T=x&plain', [{ text: 'plain', style: {} }]],
  ['constructor', [{ text: 'constructor', style: {} }]],
])('reads the runs of "%s"', (text, runs) => {
  expect(TextFlowMaker.getInstance().generateTextFlow(text)).toEqual(runs);
  expect(new TextElement('5').size(3).bold()).toEqual({ text: '5', style: { size: 3, bold: true } });
});

it('reads marked-up text: colours in both notations, fonts within fonts, breaks, and signs that are no marks', () => {
  const markup = `a<b <font color='#1bae2d' size=20>x<font color=14959684>y</font>z</font><br/>1 > 0`;
  expect(StringUtils.parseHtmlText(markup)).toEqual([
    { text: 'a<b ', style: {} },
    { text: 'x', style: { textColor: 0x1bae2d, size: 20 } },
    { text: 'y', style: { textColor: 0xe44444, size: 20 } },
    { text: 'z', style: { textColor: 0x1bae2d, size: 20 } },
    { text: '\n', style: {} },
    { text: '1 > 0', style: {} },
  ]);
});

it('fills templates in order, as often as a place is named', () => {
  expect(formatLang('{1}{0}{1}{2}', '$&', 0)).toBe('0$&0{2}');
});

it('masks the longest listed word at every place', () => {
  const filter = WordFilter.getInstance();
  expect(filter.filterWord('ab')).toEqual({ hasDirty: false, filteredWord: 'ab' });
  filter.initTreeConfs('\ufeffab、abc、、x y、');
  filter.initTreeConfs('z');
  const masked = ['xaby', 'aab', 'abab', 'abcab', 'x y', 'xy', 'a', '', 'z'].map(text => filter.filterWord(text));
  expect(masked.map(m => m.filteredWord)).toEqual(['x**y', 'a**', '****', '*****', '***', 'xy', 'a', '', 'z']);
  expect(masked.map(m => m.hasDirty)).toEqual([true, true, true, true, true, false, false, false, false]);
  expect(filter.filterWord('ab', '#').filteredWord).toBe('##');
});
