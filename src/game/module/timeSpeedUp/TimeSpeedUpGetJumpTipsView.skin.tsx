import { skin } from '#engine/skin';
import { Popup } from '#skins/frames';

skin(
  'TimeSpeedUpGetJumpTipsViewSkin',
  <skin>
    <Popup height={492} dismiss>
      <scroller left={40} right={40} top={140} bottom={40}>
        <list id="list" itemRenderer="TimeSpeedUpGetJumpList" layout={{ type: 'vertical', gap: 12 }} />
      </scroller>
    </Popup>
  </skin>,
);
