import { color, role, skin } from '#engine/skin';
import { Popup } from '#skins/frames';

skin(
  'DressUpTipsViewSkin',
  <skin>
    <Popup title="详情" dismiss>
      <component id="slot" class="SlotItem" left={48} top={140} />
      <label id="labName" style="strong" left={192} top={142} />
      <label id="labSuit" style="label" textColor={role.textSoft} left={192} top={184} />
      <label id="labCharm" style="label" bold textColor={color.blush[600]} left={192} top={224} />
      <label id="labDes" style="body" textColor={role.textLong} left={48} right={48} top={286} bottom={56} />
    </Popup>
  </skin>,
);
