import type { TextInput, ToggleButton } from '#engine';
import { role } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';

type FieldProps = ElementProps<TextInput> & { id: string };

/**
 * What the player types, on its ground: `<Field id="txtName" prompt="输入名字" maxChars={7} left={40} right={40} />`. One
 * line is 80 px high; with `multiline` and a height it takes more.
 */
export function Field({ id, left, right, top, bottom, width, height = 80, horizontalCenter, ...input }: FieldProps) {
  const { multiline } = input;
  return (
    <group {...{ left, right, top, bottom, width, height, horizontalCenter }}>
      <component class="FieldGround" left={0} right={0} top={4} bottom={4} />
      <input
        id={id}
        style="body"
        textColor={role.text}
        verticalAlign={multiline ? 'top' : 'middle'}
        left={24}
        right={24}
        top={multiline ? 24 : 4}
        bottom={multiline ? 24 : 4}
        {...input}
      />
    </group>
  );
}

/** On or off. It shows 84 px of the 100 that it takes touches in. */
export function Switch(props: ElementProps<ToggleButton>) {
  return <toggle skinName="SwitchSkin" {...props} />;
}

/** A box to tick, with its `label`. */
export function CheckBox(props: ElementProps<ToggleButton>) {
  return <toggle skinName="CheckBoxSkin" {...props} />;
}
