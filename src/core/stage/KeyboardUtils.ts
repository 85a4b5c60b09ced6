import { SingtonClass } from '../SingtonClass.ts';

declare module '#core/App' {
  interface Services {
    KeyboardUtils: KeyboardUtils;
  }
}

type KeyHandler = (keyCode: number) => void;

/** Key presses, for developers: players touch. */
export class KeyboardUtils extends SingtonClass {
  private readonly handlers: { handler: KeyHandler; receiver: unknown }[] = [];

  constructor() {
    super();
    // Without a page, as in tests, there are no keys.
    globalThis.addEventListener?.('keydown', event => this.press(event.keyCode));
  }

  /** The same pair is added once: the start-up, which runs again after a re-login, would double every press. */
  addKeyDown(handler: KeyHandler, receiver: unknown): void {
    if (this.handlers.some(h => h.handler === handler && h.receiver === receiver)) return;
    this.handlers.push({ handler, receiver });
  }

  press(keyCode: number): void {
    for (const { handler, receiver } of this.handlers) handler.call(receiver, keyCode);
  }
}
