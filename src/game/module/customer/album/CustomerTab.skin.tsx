import { color, skin } from '#engine/skin';
import { A, INK } from './album.tsx';

skin(
  'CustomerTabSkin',
  <skin width={176} height={96} states={['up', 'down']}>
    <image id="imgGround" width={172} height={96} top={14} when={{ down: { top: 0 } }} />
    <image source={`${A}divider_open.png`} width={172} height={96} only="down" />
    <label
      id="labelDisplay"
      style="strong"
      size={26}
      textColor={color.plum[700]}
      width={172}
      textAlign="center"
      top={40}
      when={{ down: { textColor: INK, top: 32 } }}
    />
    <image id="eRedImage" source="commom_json.com_red" width={22} height={22} right={12} top={16} visible={false} />
  </skin>,
);
