/*
 * Lays out the plain offer: the shared `AdDialog` frame around a strip with the picture, name and
 * count of an item.
 */
import { role, skin } from '#engine/skin';
import { AdDialog } from '../skins/adDialog.tsx';
import { Panel } from '../skins/panels.tsx';

// `initSkin` and the `Parts` type of `AdCouponBaseView` both refer to this name, so all three
// change together.
skin(
  'AdCouponBaseSkin',
  <skin>
    <AdDialog>
      <Panel id="grpItem" kind="well" width={420} height={112}>
        <image id="imgIcon" width={80} height={80} left={24} verticalCenter={0} />
        <label id="labName" style="strong" left={124} top={22} />
        <label id="labCount" style="label" textColor={role.textSoft} left={124} top={62} />
      </Panel>
    </AdDialog>
  </skin>,
);
