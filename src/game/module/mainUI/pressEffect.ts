import { addButtonShader, type TouchMarks } from '#core/utils/touch';
import type { DisplayObject } from '#engine';

/** What only announces a system doesn't answer to the finger. */
export function setPressEffect(button: DisplayObject & TouchMarks, on: boolean): void {
  button.clickSound = on;
  if (on) return addButtonShader(button);
  button.buttonShader?.unbindDisplayObj();
  button.buttonShader = null;
}
