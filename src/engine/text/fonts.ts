import type { DisplayObject } from '../display/DisplayObject.ts';
import { Label } from './Label.ts';
import { forgetWidths } from './TextMeter.ts';

/** Grows with every font that arrives: texts drawn before then may show a stand-in. */
export let fontGeneration = 0;

/** To be called when a font has loaded: texts below `root` are measured and drawn anew. */
export function fontsChanged(root: DisplayObject): void {
  fontGeneration++;
  forgetWidths();
  refresh(root);
}

function refresh(object: DisplayObject): void {
  if (object instanceof Label) object.restyle();
  if ('children' in object) for (const child of object.children as DisplayObject[]) refresh(child);
}
