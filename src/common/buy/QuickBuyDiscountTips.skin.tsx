import { role, skin } from '#engine/skin';
import { Btn } from '../skins/buttons.tsx';
import { Popup } from '../skins/frames.tsx';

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
      <Btn id="btnCancel" kind="plain" label="取消" left={40} bottom={48} width={260} />
      <Btn id="btnBuy" kind="primary" label="购买" right={40} bottom={48} width={260} />
    </Popup>
  </skin>,
);
