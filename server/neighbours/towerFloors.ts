import { idOf } from './people.ts';

/** Who has climbed how far: each of the first eighteen floors is kept by whose way ended there, for charm, grace and lively. */
const KEEPERS: Record<number, readonly string[]> = {
  1: [
    ...['七号试衣间', '月光便利店', '省略号小姐', '一米五九点五', 'Kiki77', '奶奶让我早睡'],
    ...['今天周几', '许愿池捞硬币', '豆腐脑咸党', '白衬衫克星', '今日打烊', '芋泥波波'],
    ...['三分糖去冰', '全勤奖得主', '缝纫机冒烟了', '穿反了别说', '猫不是我的', '在逃裙摆'],
  ],
  2: [
    ...['白衬衫克星', '缝纫机冒烟了', '下雨不收衣服', '在逃裙摆', '第八家分店', '猫不是我的'],
    ...['芋泥波波', '许愿池捞硬币', '袜子只剩左脚', '全勤奖得主', '月光便利店', 'Kiki77'],
    ...['别催在改了', '一米五九点五', '今日打烊', '奶奶让我早睡', '南瓜马车', '省略号小姐'],
  ],
  3: [
    ...['柚子', '下雨不收衣服', '袜子只剩左脚', '在逃裙摆', '奶奶让我早睡', '一米五九点五'],
    ...['芋泥波波', '第八家分店', '猫不是我的', 'Kiki77', '缝纫机冒烟了', '南瓜马车'],
    ...['今天周几', '全勤奖得主', '三分糖去冰', '别催在改了', '七号试衣间', '月光便利店'],
  ],
};

/** How many days everybody needed, in every tower. */
const DAYS: Record<string, number> = {
  在逃裙摆: 12,
  奶奶让我早睡: 22,
  月光便利店: 9,
  全勤奖得主: 421,
  今天周几: 6,
  省略号小姐: 31,
  七号试衣间: 7,
  第八家分店: 8,
  猫不是我的: 19,
  许愿池捞硬币: 10,
  袜子只剩左脚: 11,
  南瓜马车: 24,
  三分糖去冰: 30,
  白衬衫克星: 15,
  一米五九点五: 159,
  缝纫机冒烟了: 1,
  下雨不收衣服: 40,
  Kiki77: 77,
  芋泥波波: 20,
  穿反了别说: 21,
  豆腐脑咸党: 50,
  别催在改了: 99,
  柚子: 5,
  今日打烊: 300,
};

/** Those who have begun the tower, with their floors. */
export const neighboursIn = (tower: number): { id: number; floor: number; days: number }[] =>
  KEEPERS[tower]!.map((name, i) => ({ id: idOf(name), floor: i + 1, days: DAYS[name]! }));
