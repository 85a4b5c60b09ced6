import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Theme } from '#engine/skin/theme';
import type { Build } from '../compile.ts';
import { filesIn } from '../sources.ts';

/**
 * What the player sees before she has logged in comes first: of the shared sheets and of the fonts only that part travels
 * until then. What is missing here is not lost, it just shows later.
 */

/** The skins of the windows that may open until then; their parts are found. */
const SKINS = [
  ...['LoadingViewSkin', 'LoginSkin', 'LoginServerTipsViewSkin', 'AgeNoticeViewSkin', 'CounselSkin'],
  ...['UserAgreementViewSkin', 'UserAgreementInfoSkin', 'WallowRegViewSkin', 'CommonTipsViewSkin', 'popTipsSkin'],
];

/** The code that says something until then, in the client and in the local server, and its part of the text table. */
const SPEAKERS = [
  ...['src/game/module/login', 'src/game/module/loading', 'src/game/module/wallow', 'src/common/tips'],
  ...['src/common/loading', 'src/core', 'src/platform', 'server/web'],
];
const TEXTS = ['texts/common.ts', 'texts/login.ts'];

/** Whatever shows needs them: the others come while the player logs in. */
export function firstSkins(theme: Theme): Theme {
  const found: Theme = {};
  const enter = (skin: string) => {
    if (!Object.hasOwn(theme, skin) || Object.hasOwn(found, skin)) return;
    found[skin] = theme[skin]!;
    for (const text of textsIn(theme[skin])) for (const part of [text, `${text}Skin`]) enter(part);
  };
  for (const skin of SKINS) enter(skin);
  return found;
}

/** The sprites of a sheet that are needed first. */
export async function firstSprites(build: Build, sheet: string): Promise<Set<string>> {
  const start = `${sheet}_json.`;
  const texts = textsOf(await build.theme());
  return new Set(texts.filter(text => text.startsWith(start)).map(text => text.slice(start.length)));
}

/** Every character that is needed first, and all that can be typed without an input method. */
export async function firstCharacters(build: Build): Promise<string> {
  const characters = new Set(textsOf(await build.theme()).join(''));
  for (let code = 0x20; code < 0x7f; code++) characters.add(String.fromCharCode(code));
  for (const character of '，。、；：？！…—·～“”‘’（）《》【】￥％×') characters.add(character);
  const folders = SPEAKERS.map(place => filesIn(join(build.src, '..', place), isCode));
  const files = [...(await Promise.all(folders)).flat(), ...TEXTS.map(text => join(build.content, text))];
  for (const file of files) for (const one of (await read(file)).match(HAN) ?? []) characters.add(one);
  return [...characters].sort().join('');
}

/** Titles are short, and some stand in the text table. */
export async function firstTitles(build: Build): Promise<string> {
  const texts = textsOf(await build.theme()).filter(text => text.length <= 12);
  const titles = await read(join(build.content, 'texts/titles.ts'));
  return [...new Set([...'0123456789 ·，。！？', ...(texts.join('').match(HAN) ?? []), ...(titles.match(HAN) ?? [])])]
    .sort()
    .join('');
}

const HAN = /\p{Script=Han}/gu;
/** A small world may lack it. */
const read = (file: string) => readFile(file, 'utf8').catch(() => '');
const isCode = (name: string) => /\.tsx?$/.test(name) && !/\.(test|look)\./.test(name);

/** All that stands in the first skins. */
const textsOf = (theme: Theme) => textsIn(firstSkins(theme));

function textsIn(value: unknown): string[] {
  if (typeof value === 'string') return [value];
  return value && typeof value === 'object' ? Object.values(value).flatMap(textsIn) : [];
}
