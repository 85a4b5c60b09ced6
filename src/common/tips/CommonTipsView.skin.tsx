/*
 * Lays out a message box with a centred text above a single row of buttons. The pair at the sides
 * and the button in the middle share that row, so the view never shows them together.
 */
import { role, skin } from '#engine/skin';
import { Popup } from '../skins/frames.tsx';

skin(
  'CommonTipsViewSkin',
  <skin>
    <Popup>
      <label
        id="eTips"
        style="body"
        textColor={role.textLong}
        textAlign="center"
        left={56}
        right={56}
        top={140}
        bottom={176}
      />
      <button id="eTwoBtn" skinName="ComBtn3Skin" left={40} bottom={48} width={260} />
      <button id="eOneBtn" skinName="ComBtn2Skin" right={40} bottom={48} width={260} />
      <button id="eThreeBtn" skinName="ComBtn2Skin" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);
