import { expect, test } from 'vitest';
import { ProtoMap, protosById } from './ProtoMap.ts';

test('every entry is found by its id, and no other id gives one', () => {
  const entries = Object.entries(ProtoMap);
  for (const [name, entry] of entries) expect(protosById[entry.id], name).toBe(entry);
  expect(protosById.filter(Boolean)).toHaveLength(entries.length);
});
