type Fields = Record<string, unknown>;

/** Deep equality of lists and records; anything else must be identical. */
export function equal(a: unknown, b: unknown): boolean {
  // The same object needs no look inside, where a window or a controller might lead back to itself.
  if (a === b) return true;
  if (!isObject(a) || !isObject(b)) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every(key => equal(a[key], b[key]));
}

/** A copy as plain data: an instance of a class comes back without its methods. */
export function deepCopy<T>(value: T): T {
  if (Array.isArray(value)) return value.map(deepCopy) as T;
  if (!isObject(value) || typeof value === 'function') return value;
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, deepCopy(field)])) as T;
}

/** Nothing, or nothing in it. */
export function isNullObject(value: object | null | undefined): boolean {
  return !value || Object.keys(value).length === 0;
}

function isObject(value: unknown): value is Fields {
  return value !== null && (typeof value === 'object' || typeof value === 'function');
}
