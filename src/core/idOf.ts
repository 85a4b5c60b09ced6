const ids = new WeakMap<object, number>();
let lastId = 0;

/** A number that tells any object or function from every other, for keys made of several of them. */
export function idOf(object: object): number {
  const id = ids.get(object) ?? ++lastId;
  ids.set(object, id);
  return id;
}
