/** Copies the pairs of "a=1&b=2" onto a record: as texts, not decoded, and up to a second "=". */
export function httpStr2Obj<T extends object>(target: T, query: string): T & Record<string, string | undefined> {
  const record = target as T & Record<string, string | undefined>;
  for (const piece of query.split('&')) {
    const [key, value] = piece.split('=');
    if (key) Object.assign(record, { [key]: value });
  }
  return record;
}

/** Reads "1,2;3,4;", where every piece ends with ";". */
export function strDataAryToAry(text: string, asNumbers: true): number[][];
export function strDataAryToAry(text: string, asNumbers?: false): string[][];
export function strDataAryToAry(text: string, asNumbers = false): (string | number)[][] {
  const pieces = text.split(';').slice(0, -1);
  return pieces.map(piece => (asNumbers ? piece.split(',').map(Number) : piece.split(',')));
}

export interface Good {
  goodsId: string;
  amount: string;
}

export function strAward2GoodList(text: string | null | undefined): Good[] {
  return strDataAryToAry(text ?? '').map(([goodsId, amount]) => ({ goodsId: goodsId!, amount: amount! }));
}
