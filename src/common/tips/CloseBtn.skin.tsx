/*
 * Registers a touch-sized square with a centred picture, swapped for another one while it is
 * pressed.
 */
import { size, skin } from '#engine/skin';

skin(
  'CloseBtnSkin',
  <skin width={size.touch} height={size.touch} states={['up', 'down', 'disabled']}>
    <image
      source="kit_json.btn_close"
      horizontalCenter={0}
      verticalCenter={0}
      when={{ down: { source: 'kit_json.btn_close_down' } }}
    />
  </skin>,
);
