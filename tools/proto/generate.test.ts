import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { GEN_DIR, generate } from './generate.ts';

test('the messages in src/proto/gen are those of the .proto files; else: npm run proto', () => {
  const made = new Map(readdirSync(GEN_DIR).map(name => [name, readFileSync(join(GEN_DIR, name), 'utf8')]));
  const wanted = generate();
  expect([...made.keys()].sort()).toEqual([...wanted.keys()].sort());
  for (const [name, text] of wanted) expect(made.get(name), name).toBe(text);
});
