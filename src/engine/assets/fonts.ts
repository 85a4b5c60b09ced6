import { fontsChanged } from '../text/fonts.ts';
import type { Bytes } from './files.ts';

const faces = new Map<string, FontFace>();

/** Makes a font file known to the page under a family name, in place of an earlier one; texts that use it are drawn anew. */
export async function registerFont(family: string, bytes: Bytes): Promise<void> {
  if (typeof FontFace === 'undefined') return;
  const face = await new FontFace(family, bytes).load();
  document.fonts.add(face);
  const before = faces.get(family);
  if (before) document.fonts.delete(before);
  faces.set(family, face);
  fontsChanged();
}
