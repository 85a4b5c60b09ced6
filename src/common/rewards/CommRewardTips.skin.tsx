import { FULL, skin } from '#engine/skin';
import { Popup } from '../skins/frames.tsx';
import { Panel } from '../skins/panels.tsx';

skin(
  'CommRewardTipsSkin',
  <skin>
    <Popup dismiss>
      <group left={40} right={40} top={132} bottom={44}>
        <Panel kind="well" {...FULL} />
        <scroller id="scrAwards" horizontalCenter={0} top={20} bottom={12}>
          <list
            id="listAwards"
            itemRenderer="SlotItemBag2"
            layout={{
              type: 'tile',
              columnWidth: 161,
              rowHeight: 160,
              horizontalAlign: 'center',
            }}
          />
        </scroller>
      </group>
    </Popup>
  </skin>,
);
