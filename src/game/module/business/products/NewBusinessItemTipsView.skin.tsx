/*
 * Puts two product pages in the same spot of a popup, the second hidden at first, so that one can
 * be filled while the other is still on show.
 */
import { skin } from '#engine/skin';
import { RoundBtn } from '#skins/buttons';
import { Popup } from '#skins/frames';

skin(
  'NewBusinessItemTipsViewSkin',
  <skin>
    <Popup height={1010} dismiss>
      <group left={0} right={0} top={120} bottom={40}>
        <component id="baseInfo" class="NewBusinessItemPanel" width={620} height={850} />
        <component id="baseInfo1" class="NewBusinessItemPanel" width={620} height={850} visible={false} />
      </group>
      <RoundBtn id="btnLeft" glyph="back" x={4} top={270} />
      <RoundBtn id="btnRight" glyph="next" x={536} top={270} />
    </Popup>
  </skin>,
);
