/** Times on the wire are whole seconds since local midnight of 1 January 2010. */
const START = new Date(2010, 0, 1).getTime();

export function seconds(ms = Date.now()): number {
  return Math.floor((ms - START) / 1000);
}

export const DAY = 86_400;
