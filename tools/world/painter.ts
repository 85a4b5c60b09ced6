import { Resvg } from '@resvg/resvg-js';
import type { Order } from './painters.ts';

/** The other end of painters.ts: draws one picture after the other. */
process.on('message', ({ svg, font }: Order) => {
  try {
    process.send!(new Resvg(svg, { font }).render().pixels);
  } catch (error) {
    process.send!(String(error));
  }
});
