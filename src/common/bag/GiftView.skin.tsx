import { skin } from '#engine/skin';
import { WindowFrame } from '../skins/frames.tsx';

skin(
  'GiftViewSkin',
  <skin>
    <WindowFrame title="背包" back closeId="eBackBtn">
      <scroller width={672} horizontalCenter={0} top={196} bottom={0}>
        <list
          id="dgGiftItemList"
          itemRenderer="SlotItemBag"
          layout={{ type: 'tile', requestedColumnCount: 4, horizontalGap: 16, verticalGap: 16, paddingBottom: 24 }}
        />
      </scroller>
    </WindowFrame>
  </skin>,
);
