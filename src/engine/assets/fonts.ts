import { fontsChanged } from '../text/fonts.ts';
import type { Bytes } from './files.ts';

/** Makes a font file known to the page under a family name; texts that use it are drawn anew. */
export async function registerFont(family: string, bytes: Bytes): Promise<void> {
  if (typeof FontFace === 'undefined') return;
  document.fonts.add(await new FontFace(family, bytes).load());
  fontsChanged();
}
