import { registerClasses } from '#core/classes';
import { Ev, type Group, Image, TextInput } from '#engine';

/** The ground of the text input that follows it in the skin. It shows where the player is typing. */
export class FieldGround extends Image {
  constructor() {
    super('kit_json.input');
  }

  protected override onAdded(): void {
    super.onAdded();
    const { children } = this.parent as Group;
    const input = children.slice(children.indexOf(this)).find(object => object instanceof TextInput);
    input?.on(Ev.FOCUS_IN, this.follow, this);
    input?.on(Ev.FOCUS_OUT, this.follow, this);
  }

  private follow({ type }: { type: string }): void {
    this.source = type === Ev.FOCUS_IN ? 'kit_json.input_focus' : 'kit_json.input';
  }
}

registerClasses({ FieldGround });
