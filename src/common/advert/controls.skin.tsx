import { role, size, skin } from '#engine/skin';
import { ButtonSkin } from '../skins/buttons.tsx';

skin(
  'AdCheckSkin',
  <skin height={size.touch} states={['up', 'down', 'disabled']}>
    <group verticalCenter={0} layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
      <image source="kit_json.check_off" when={{ down: { source: 'kit_json.check_on' } }} />
      <label id="labelDisplay" style="label" textColor={role.textLong} />
    </group>
  </skin>,
);

/** With its sign as the button's icon. */
skin('ComPlayBtnSkin', <ButtonSkin kind="primary" icon />);
