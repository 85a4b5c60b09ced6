import { Resvg } from '@resvg/resvg-js';

// The other end of painters.ts: draws one picture after the other. Plain JavaScript, since eight of these start at once
// and each would load the TypeScript tool first.

process.on('message', order => {
  try {
    process.send(paint(order));
  } catch (error) {
    process.send(String(error));
  }
});

/** @param {import('./painters.ts').Order} order @returns {import('./painters.ts').Painted} */
function paint({ svg, width, height, font }) {
  const { pixels, width: stride } = new Resvg(svg, { font }).render();
  let [left, top, right, bottom] = [width, height, -1, -1];
  for (let y = 0; y < height; y++)
    for (let x = 0, i = y * stride * 4 + 3; x < width; x++, i += 4) {
      if (!pixels[i]) continue;
      if (x < left) left = x;
      if (x > right) right = x;
      if (y < top) top = y;
      bottom = y;
    }
  // An empty picture is one clear pixel.
  if (right < 0) [left, top, right, bottom] = [0, 0, 0, 0];
  const cut = { x: left, y: top, width: right - left + 1, height: bottom - top + 1 };
  return { ...cut, data: straight(pixels, stride, cut) };
}

/** The part of the picture, its colours no longer multiplied by their alpha. */
function straight(pixels, stride, { x, y, width, height }) {
  const result = new Uint8Array(width * height * 4);
  for (let row = 0, to = 0; row < height; row++)
    for (let column = 0, from = ((y + row) * stride + x) * 4; column < width; column++, from += 4, to += 4) {
      const alpha = pixels[from + 3];
      if (alpha === 0) continue;
      for (let k = 0; k < 3; k++) {
        const value = pixels[from + k];
        result[to + k] = alpha === 255 ? value : Math.min(255, Math.round((value * 255) / alpha));
      }
      result[to + 3] = alpha;
    }
  return result;
}
