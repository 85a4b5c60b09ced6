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

/** The code that says something until then, in the client and in the local server. */
const SPEAKERS = [
  ...['src/game/module/login', 'src/game/module/loading', 'src/game/module/wallow', 'src/common/tips'],
  ...['src/common/loading', 'src/core', 'src/platform', 'content/texts', 'server/web'],
];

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
  const root = join(build.src, '..');
  for (const place of SPEAKERS) {
    for (const file of await filesIn(join(root, place), isCode)) {
      const code = await readFile(file, 'utf8');
      for (const one of code.match(HAN) ?? []) characters.add(one);
    }
  }
  return [...characters].sort().join('');
}

/** Titles are short, and some stand in the text table. */
export async function firstTitles(build: Build): Promise<string> {
  const texts = textsOf(await build.theme()).filter(text => text.length <= 12);
  const titles = await readFile(join(build.content, 'texts/titles.ts'), 'utf8').catch(() => '');
  return [...new Set([...'0123456789 ·，。！？', ...(texts.join('').match(HAN) ?? []), ...(titles.match(HAN) ?? [])])]
    .sort()
    .join('');
}

const HAN = /\p{Script=Han}/gu;
const isCode = (name: string) => /\.tsx?$/.test(name) && !/\.(test|look)\./.test(name);

/** All that stands in these skins and in those of their parts. */
function textsOf(theme: Theme): string[] {
  const found: string[] = [];
  const seen = new Set<string>();
  const visit = (value: unknown) => {
    if (typeof value === 'string') {
      found.push(value);
      for (const skin of [value, `${value}Skin`]) enter(skin);
    } else if (value && typeof value === 'object') for (const member of Object.values(value)) visit(member);
  };
  const enter = (skin: string) => {
    if (!Object.hasOwn(theme, skin) || seen.has(skin)) return;
    seen.add(skin);
    visit(theme[skin]);
  };
  for (const skin of SKINS) enter(skin);
  return found;
}
