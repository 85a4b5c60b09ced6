import { role, skin } from '#engine/skin';
import { Answers, Popup } from '../skins/frames.tsx';

skin(
  'QuickBuyDiscountTipsSkin',
  <skin>
    <Popup height={600}>
      <image id="imgItem" width={128} height={128} horizontalCenter={0} top={136} />
      <label id="labTips0" style="body" textColor={role.textLong} horizontalCenter={0} top={284} />
      <group horizontalCenter={0} top={332} layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
        <image id="imgMoney" width={40} height={40} />
        <label id="labBuy" style="strong" />
      </group>
      <label id="labTips" style="caption" textColor={role.textSoft} horizontalCenter={0} top={388} />
      <Answers no={['btnCancel', '取消']} yes={['btnBuy', '购买']} />
    </Popup>
  </skin>,
);
