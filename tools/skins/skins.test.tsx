import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { skin } from '#engine/skin';
import * as theme from '#engine/skin/theme';
import { collectSkins } from './collect.ts';
import { componentClasses } from './componentClasses.ts';
import { partTypes } from './partTypes.ts';

let root: string;
beforeEach(() => {
  root = mkdtempSync(join(tmpdir(), 'skins-'));
});
afterEach(() => rmSync(root, { recursive: true }));

function write(files: Record<string, string>): void {
  for (const [name, text] of Object.entries(files)) {
    mkdirSync(dirname(join(root, name)), { recursive: true });
    writeFileSync(join(root, name), text);
  }
}

test('a broken skin is reported, and the others are there', async () => {
  write({ 'src/common/Broken.skin.tsx': '', 'src/game/Whole.skin.tsx': '', 'src/game/Whole.ts': '' });
  const { problems, theme: found } = await collectSkins(root, async file => {
    if (file.endsWith('theme.ts')) return theme;
    if (file.includes('Broken')) throw new Error('a tag too many');
    skin('WholeSkin', <skin />);
  });
  expect(problems).toEqual([{ file: 'src/common/Broken.skin.tsx', error: new Error('a tag too many') }]);
  expect(Object.keys(found)).toContain('WholeSkin');
});

test('component classes are found through their bases, with types that can be written', () => {
  write({
    'src/engine/display.ts': 'export class DisplayObject {}\nexport class Component extends DisplayObject {}',
    'src/common/rows.ts': `export abstract class Row<T extends object = object> extends Component {}
      export class Model extends BaseModel {}`.replace(/^ +/gm, ''),
    'src/game/MailRow.ts': 'class Letter extends Row<Mail> {}\nexport class MailRow extends Letter {}',
    'src/game/Other.ts': 'class MailRow extends Nothing {}',
    'src/game/Pair.ts': 'export class Pair<A, B extends List<A>> extends MailRow implements Two {}',
  });
  expect(Object.fromEntries(componentClasses(root))).toEqual({
    MailRow: "import('../../src/game/MailRow.ts').MailRow",
    Pair: "InstanceType<typeof import('../../src/game/Pair.ts').Pair>",
  });
});

test('a part has the type of its class, and the parts of its skin', () => {
  const child = { tag: 'component', class: 'MailRow', id: 'row', props: { skinName: 'RowSkin' } };
  const types = partTypes(
    { RowSkin: {}, MailSkin: { children: [{ tag: 'group', children: [child, { tag: 'label', id: 'lab' }] }] } },
    new Map([['MailRow', 'X']]),
  );
  expect(types).toContain("\"row\": Classes['MailRow'] & SkinParts['RowSkin'];\n      \"lab\": Elements['label'];");
});
