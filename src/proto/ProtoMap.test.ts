import { expect, test } from 'vitest';
import { ProtoMap, protosById } from './ProtoMap.ts';

test('every entry is found by its id, and no other id gives one', () => {
  const entries = Object.entries(ProtoMap);
  expect(entries).toHaveLength(282);
  for (const [name, entry] of entries) expect(protosById[entry.id], name).toBe(entry);
  const ids = new Set(entries.map(([, entry]) => entry.id));
  const free = Array.from({ length: 303 }, (_, id) => id).filter(id => !ids.has(id));
  expect(free).toEqual([
    0, 94, 97, 100, 138, 199, 212, 215, 217, 233, 235, 237, 248, 252, 281, 282, 288, 290, 299, 300, 302,
  ]);
  for (const id of free) expect(protosById[id]).toBeUndefined();
});
