import type { DisplayObject } from '../display/DisplayObject.ts';
import { stage } from '../main.ts';
import type { Label } from './Label.ts';
import { forgetWidths } from './TextMeter.ts';

let family = 'sans-serif';

export const textSettings = {
  /** The font of every label that names none. */
  get defaultFont(): string {
    return family;
  },
  set defaultFont(value: string) {
    family = value;
    fontsChanged();
  },
};

/** Grows with every font that arrives: texts drawn before then may show a stand-in. */
export let fontGeneration = 0;

/** To be called when a font has loaded: all texts are measured and drawn anew. */
export function fontsChanged(): void {
  fontGeneration++;
  forgetWidths();
  refresh(stage);
}

function refresh(object: DisplayObject): void {
  if ('restyle' in object) (object as Label).restyle();
  if ('children' in object) for (const child of object.children as DisplayObject[]) refresh(child);
}
