/** The game's systems that are built and open to everybody, by their ids. The rest stay hidden in the client. */
const OPEN: number[] = [];

/** As the client is told: ids 1 to 32 are the bits of the first mask, 33 to 64 those of the second. */
export function openSystems(): [number, number] {
  let low = 0;
  let high = 0;
  for (const id of OPEN) {
    if (id <= 32) low |= 1 << (id - 1);
    else high |= 1 << (id - 33);
  }
  return [low, high];
}
