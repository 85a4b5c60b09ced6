import { expect, it } from 'vitest';
import { compose } from './compose.ts';
import { getClass } from './core/classes.ts';
import { laterScript } from './core/start/laterScript.ts';

const sources = import.meta.glob<string>(['./{config,avatar,common}/**/*.ts', '!./**/*.test.ts'], {
  query: '?raw',
  import: 'default',
});

it('once all of the script has come, every class is there that skins and windows find by its name', async () => {
  compose();
  await laterScript.load();
  const texts = await Promise.all(Object.values(sources).map(read => read()));
  const lists = texts.join('\n').matchAll(/^registerClasses\(\{([^}]*)\}\);/gm);
  const names = [...lists].flatMap(([, list]) => list!.match(/\w+/g) ?? []);
  expect(names).toContain('MoneyTopBar');
  expect(names.filter(name => !getClass(name))).toEqual([]);
});
