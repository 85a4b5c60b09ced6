import { readdirSync } from 'node:fs';
import { beforeAll, expect, test } from 'vitest';
import { ConfigUtil, type Tables, table } from '#config/ConfigUtil';
import { ClosetConfHelp } from '#config/helpers/ClosetConfHelp';
import '#config/helpers/FetterConfHelp';
import { DialogueConfHelp } from '#config/helpers/DialogueConfHelp';
import { ItemConfHelp } from '#config/helpers/ItemConfHelp';
import { ItemData } from '#config/ItemData';
import type { Award } from '#config/rows/award';
import { SystemInfo } from '#config/SystemInfo';

const pictures = new Set<string>();

async function load(folder: string): Promise<Record<string, unknown>> {
  const directory = new URL(`../${folder}/`, import.meta.url);
  const files = readdirSync(directory, { recursive: true, encoding: 'utf8' }).filter(file =>
    /(?<!\.test)\.ts$/.test(file),
  );
  const modules = await Promise.all(files.map(file => import(new URL(file, directory).href)));
  return Object.assign({}, ...modules.map(module => module.default));
}

beforeAll(async () => {
  ConfigUtil.getInstance().setTables((await load('tables')) as unknown as Tables);
  for (const path of Object.keys(await load('pictures'))) pictures.add(`assets/${path}`);
}, 60_000);

/** Every object in the tables, with the place where it stands. */
function objectsIn(value: unknown, where = ''): [string, object][] {
  if (!value || typeof value !== 'object') return [];
  return [[where, value], ...Object.entries(value).flatMap(([key, member]) => objectsIn(member, `${where}.${key}`))];
}

/** A reward or a price. */
const isAward = (value: object): value is Award => {
  const { type, id, count } = value as Award;
  return [type, id, count].every(Number.isFinite);
};

const lacking = <T>(wanted: readonly T[], isThere: (one: T) => unknown) => wanted.filter(one => !isThere(one));

test('everything that is given or paid exists and has its picture', () => {
  const awards = objectsIn(ConfigUtil.getInstance().tables).filter(([, value]) => isAward(value));
  expect(awards.length).toBeGreaterThan(200);
  expect(lacking(awards, ([, award]) => new ItemData(award as Award).itemConfig)).toEqual([]);
  const things = [
    ...Object.values(table('ItemConf')).map(({ id }) => ({ type: 2, id })),
    ...Object.values(table('HeadFrameConf')).map(({ id }) => ({ type: 16, id })),
    ...Object.values(table('StoryRewardConf')).map(({ id }) => ({ type: 13, id })),
    ...Object.values(table('FetterChatConf')).map(({ id }) => ({ type: 14, id })),
    ...Object.values(table('ManConf')).map(({ id }) => ({ type: 15, id })),
    ...Object.values(table('VirtualDataConf')).flatMap(rows => Object.values(rows)),
  ];
  expect(
    lacking(things, ({ type, id }) =>
      pictures.has(ItemConfHelp.getItemIcon(new ItemData({ type, id }).itemConfig, type)),
    ),
  ).toEqual([]);
});

test('ways lead somewhere', () => {
  const items = [
    ...Object.values(table('ItemConf')),
    ...Object.values(table('StoryRewardConf')).map(({ id }) => ({ type: 13, id })),
    ...Object.values(table('FetterChatConf')).map(({ id }) => ({ type: 14, id })),
    ...Object.values(table('ManConf')).map(({ id }) => ({ type: 15, id })),
    ...Object.values(table('VirtualDataConf')).flatMap(Object.values),
  ];
  expect(lacking(items, item => !item.getWayId || table('GetWayConf')[item.getWayId])).toEqual([]);
  expect(lacking(items, item => !item.useWayId || table('UseWayConf')[item.useWayId])).toEqual([]);
  const clothes = ClosetConfHelp.getClotheList();
  expect(lacking(clothes, row => row.getWay.every(way => table('GetWayConf')[way]))).toEqual([]);
});

test('every system has its lock, which names what exists, and its button or picture for the announcement', () => {
  const systems = Object.values(SystemInfo).filter(id => typeof id === 'number' && id <= 48) as SystemInfo[];
  const buttons = [...Object.values(table('MainuiConf')), ...Object.values(table('ClosetPanelUIConf'))];
  expect(lacking(systems, id => table('SysUnlockConfig')[id])).toEqual([]);
  expect(
    lacking(systems, id => {
      const { isShowTips, unlockCond } = table('SysUnlockConfig')[id]!;
      const isNamed = unlockCond.every(({ type, param }) => {
        if (type === 1) return table('TaskConfig')[param[0]!];
        return type !== 3 || table('PlotSectionConf')[param[0]!];
      });
      if (isShowTips === 1) return isNamed && buttons.some(button => button.sysId === id);
      return isNamed && (isShowTips !== 3 || pictures.has(`assets/ui/sysOpen/sysOpen_icon_${id}.png`));
    }),
  ).toEqual([]);
  // The names of activities stay white while they are locked.
  const activities = Object.values(table('MainuiConf')).filter(button => button.row === 2);
  const signs = buttons.flatMap(button => {
    const { showIcon } = button;
    const names = activities.includes(button) ? [`wb_${showIcon}`] : [`wb_${showIcon}`, `wb_${showIcon}2`];
    return [showIcon, `${showIcon}2`, ...names];
  });
  expect(lacking(signs, sign => pictures.has(`assets/ui/sysBtn/${sign}.png`))).toEqual([]);
});

test('the clothes that rows and settings name can be worn', () => {
  const rows = objectsIn(ConfigUtil.getInstance().tables).filter(([, value]) => 'clothesId' in value);
  expect(lacking(rows, ([, row]) => table('ClosetConf')[(row as { clothesId: number }).clothesId])).toEqual([]);
  const { defaultCloths, dressUpClothes } = table('CreateRoleConf');
  const { defaultSuit } = table('ClosetMiscConf');
  expect(lacking([...defaultCloths, ...dressUpClothes, ...defaultSuit], id => table('ClosetConf')[id])).toEqual([]);
  expect(lacking(Object.values(table('PlotChapterConf')), row => table('SuitConf')[row.suitId])).toEqual([]);
});

test('the story is told where a section or a contest says so', () => {
  const told = Object.values(table('PlotSectionConf')).flatMap(({ target: [kind, id] }) => (kind === 17 ? [id] : []));
  const before = Object.values(table('PlotMatchRuleConf')).map(rule => rule.story);
  expect(told.length + before.length).toBeGreaterThan(10);
  expect(lacking([...told, ...before], id => DialogueConfHelp.getDialogueConf(id, 1))).toEqual([]);
});
