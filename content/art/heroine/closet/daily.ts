import { bottoms, CLOTH, hair, PATTERN, piece, type Suit, tops } from './tools.ts';

/** Clothes for days that need nothing special. */
export const daily: Suit[] = [
  {
    id: 10052,
    name: '初来乍到',
    quality: 1,
    attribute: 'lively',
    pieces: {
      hair: piece('晨风长发', '拖着行李箱走出车站时，风先认出了她。', () => hair('waves', 'chestnut')),
      top: piece('第一天衬衫', '熨了三遍的领子，和一颗扑通扑通的心。', () => tops.blouse(CLOTH.white)),
      bottom: piece('花田半裙', '把家乡的花田穿在身上，就不怕想家。', () =>
        bottoms.midi(CLOTH.blush, PATTERN.floral('#fff4ee', '#ffe3a8')),
      ),
    },
  },
  {
    id: 10002,
    name: '慵懒周末',
    quality: 1,
    attribute: 'lively',
    pieces: {
      hair: piece('赖床丸子头', '三秒扎好，一整天不塌。', () => hair('updo', 'cocoa')),
      top: piece('云朵卫衣', '口袋里装得下两块曲奇和一个下午。', () => tops.hoodie(CLOTH.mint)),
      bottom: piece('阔腿牛仔裤', '走到哪里，风就跟到哪里。', () => bottoms.wideJeans(CLOTH.denim)),
    },
  },
];
