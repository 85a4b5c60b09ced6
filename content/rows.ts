/** A table from its keys and rows. Of two rows with one key the first would be lost without a word. */
export function tableOf<T>(rows: Iterable<readonly [key: PropertyKey, row: T]>): Record<string, T> {
  const table: Record<string, T> = {};
  for (const [key, row] of rows) {
    const name = String(key);
    if (Object.hasOwn(table, name)) {
      throw new Error(`The id ${name} stands twice: ${JSON.stringify(table[name])} and ${JSON.stringify(row)}`);
    }
    table[name] = row;
  }
  return table;
}

/** Rows by their ids. */
export const keyed = <T extends { id: number }>(rows: readonly T[]) => tableOf(rows.map(row => [row.id, row]));
