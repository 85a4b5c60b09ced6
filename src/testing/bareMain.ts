import { registerClasses } from '#core/classes';
import { BaseUxView } from '#core/windows/BaseUxView';

/** A main screen with nothing on it, for tests of the way there. */
export function useBareMain(): void {
  registerClasses({
    MainUIView: class MainUIView extends BaseUxView {
      override bHideDefault = true;
    },
  });
}
