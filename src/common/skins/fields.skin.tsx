import { role, size, skin } from '#engine/skin';

skin(
  'SwitchSkin',
  <skin width={100} height={size.touch} states={['up', 'down', 'upAndSelected', 'downAndSelected']}>
    <image source="kit_json.toggle_off" horizontalCenter={0} verticalCenter={0} only={['up', 'down']} />
    <image
      source="kit_json.toggle_on"
      horizontalCenter={0}
      verticalCenter={0}
      only={['upAndSelected', 'downAndSelected']}
    />
  </skin>,
);

skin(
  'CheckBoxSkin',
  <skin height={size.touch} states={['up', 'down', 'upAndSelected', 'downAndSelected']}>
    <group verticalCenter={0} layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
      <group width={40} height={40}>
        <image source="kit_json.check_off" only={['up', 'down']} />
        <image source="kit_json.check_on" only={['upAndSelected', 'downAndSelected']} />
      </group>
      <label id="labelDisplay" style="label" textColor={role.textLong} />
    </group>
  </skin>,
);

/** `fill` is the part below the value; who uses the slider sets its width. */
skin(
  'SliderSkin',
  <skin height={size.touch}>
    <image source="kit_json.bar_track" left={0} right={0} height={24} verticalCenter={0} />
    <image id="fill" source="kit_json.bar_blush" left={3} height={18} verticalCenter={0} />
    <image id="thumb" source="kit_json.knob" width={56} height={56} verticalCenter={0} />
  </skin>,
);
