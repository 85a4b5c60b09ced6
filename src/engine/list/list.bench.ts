/*
 * Measures what scrolling a list of 1,000 rows costs in rows made, items shown, bytes and script
 * time. The passes for bytes and time follow a first one, which has already made rows to use
 * again.
 */
import { frame } from '#engine';
import { allocated, type Figure } from '#tools/bench';
import { numbers, scrolledList, TestRow } from './testing/rows.ts';

/** Ten rows are in view, eleven while scrolling. */
export async function figures(): Promise<Figure[]> {
  const { list } = scrolledList();
  list.items = numbers(1000);
  frame(16);
  const opened = TestRow.made;

  const scroll = (frames: number) => {
    for (let i = 0; i < frames; i++) {
      list.scrollY = (i * 25) % 99_000;
      frame(16);
    }
  };
  scroll(3900);
  // Read before the later passes add to it. The first ends at 3899 * 25 = 97,475, which has
  // brought rows 0 to 984 into view.
  const shown = TestRow.shown.length;
  const bytes = await allocated(() => scroll(2000));
  const began = performance.now();
  scroll(3900);
  const time = (performance.now() - began) / 3900;
  return [
    { name: 'rows made to open a list of 1,000', value: opened, most: 12 },
    { name: 'rows made after scrolling through it', value: TestRow.made, most: 13 },
    { name: 'items shown for each row that came into view', value: shown / 985, most: 1.02 },
    { name: 'bytes allocated by a scrolled frame', value: bytes / 2000, most: 2000 },
    { name: 'ms of script in a scrolled frame', value: time },
  ];
}
