import { role, skin } from '#engine/skin';
import { Popup } from '#skins/frames';
import { WayRow } from '../../../../common/tips/ways/wayRow.tsx';
import { GarmentPicture, Stars, SuitName } from '../garment.tsx';

skin(
  'ClothesWayTipsSkin',
  <skin>
    <Popup height={600} dismiss>
      <GarmentPicture id="imgShow" width={168} height={192} x={40} y={132}>
        <Stars horizontalCenter={0} bottom={10} />
      </GarmentPicture>
      <group left={232} right={40} top={132} layout={{ type: 'vertical', gap: 12 }}>
        <group layout={{ type: 'horizontal', gap: 10, verticalAlign: 'middle' }}>
          <image id="imgAttr" width={40} height={40} />
          <label id="labName" style="strong" />
        </group>
        <SuitName />
        <label id="labDes" style="label" textColor={role.textLong} percentWidth={100} />
        <label id="labSerialNum" style="label" textColor={role.textSoft} />
      </group>
      <scroller left={40} right={40} top={348} bottom={40}>
        <list id="listGetWay" itemRenderer="ClothesWayList" layout={{ type: 'vertical', gap: 12 }} />
      </scroller>
    </Popup>
  </skin>,
);

skin('ClothesWayListSkin', <WayRow />);
