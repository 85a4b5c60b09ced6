import type { Emblem } from '#content/art/kit/emblems';
import type { Glyph } from '#content/art/kit/glyphs';
import type { Button } from '#engine';
import { color, size } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';
import { type } from '#engine/skin/tokens';

/** Rose for the one main action, mint to set off or collect, gold to pay with gems, white for the second choice. */
export type ButtonKind = 'primary' | 'go' | 'reward' | 'plain';
export type ButtonSize = 's' | 'm' | 'l';

const INK = { primary: color.white, go: color.mint[900], reward: color.plum[900], plain: color.plum[700] };
const TEXT = { s: type.body.size, m: type.button.size, l: type.heading.size };
/** A finger needs more than the small button shows. */
const TOUCH = size.touch;

interface ButtonLook {
  kind: ButtonKind;
  size?: ButtonSize;
  /** A sign before the word: the button's `icon`. */
  icon?: boolean;
  /** A sign that never changes: a glyph of the kit. */
  sign?: Glyph;
  /** Looks disabled, and still takes touches: a toast says why. */
  off?: boolean;
}

/** The skin of a button that says what it does. */
export function ButtonSkin({ kind, size: s = 'm', icon, sign, off }: ButtonLook) {
  const { w, h } = size.button[s];
  const ground = off ? `kit_json.btn_off_${s}` : `kit_json.btn_${kind}_${s}`;
  const ink = off ? color.plum[400] : INK[kind];
  return (
    <skin width={w} height={Math.max(h, TOUCH)} states={['up', 'down', 'disabled']}>
      <image
        source={ground}
        left={0}
        right={0}
        verticalCenter={0}
        height={h}
        when={{ down: { source: off ? ground : `${ground}_down` }, disabled: { source: `kit_json.btn_off_${s}` } }}
      />
      <group horizontalCenter={0} verticalCenter={-1} layout={{ type: 'horizontal', gap: 10, verticalAlign: 'middle' }}>
        {icon && <image id="iconDisplay" width={32} height={32} />}
        {sign !== undefined && (
          <image source={`kit_json.glyph_${sign}${kind === 'primary' ? '_w' : ''}`} width={32} height={32} />
        )}
        <label
          id="labelDisplay"
          style="button"
          size={TEXT[s]}
          textColor={ink}
          when={{ disabled: { textColor: color.plum[400] } }}
        />
      </group>
    </skin>
  );
}

/** The names under which skins/buttons.skin.tsx registers every look. */
export function buttonSkinName({ kind, size: s = 'm', icon }: ButtonLook): string {
  const name = (word: string) => word[0]!.toUpperCase() + word.slice(1);
  return `Btn${name(kind)}${s.toUpperCase()}${icon ? 'Icon' : ''}Skin`;
}

type ButtonProps = ElementProps<Button> & { kind: ButtonKind; size?: ButtonSize };

/**
 * `<Btn id="btnGet" kind="go" size="s" label="领取" right={24} />`, with an `icon` where a sign says more than the word.
 * The small size shows 64 px of the 80 that it takes touches in.
 */
export function Btn({ kind, size: s, ...props }: ButtonProps) {
  return <button skinName={buttonSkinName({ kind, size: s, icon: props.icon !== undefined })} {...props} />;
}

/**
 * A round button: `glyph` names a sign of the kit, or none where the code chooses it. It shows 64 px of the 80 that it takes
 * touches in.
 */
export function RoundBtn({ glyph, ...props }: ElementProps<Button> & { glyph: Glyph | '' }) {
  return <button skinName="RoundBtnSkin" icon={glyph ? `kit_json.glyph_${glyph}` : undefined} {...props} />;
}

/** A button at the side of a scene: `emblem` names a sign of the kit. */
export function SideBtn({ emblem, ...props }: ElementProps<Button> & { emblem: Emblem }) {
  return <button skinName="SideBtnSkin" icon={`kit_json.emblem_${emblem}`} {...props} />;
}
