import { role, skin } from '#engine/skin';
import { Popup } from '#skins/frames';
import { Panel } from '#skins/panels';

skin(
  'ClothingDecomposeTipsViewSkin',
  <skin>
    <Popup height={720} title="获取途径" dismiss>
      <Panel kind="well" left={40} right={40} top={132} height={200}>
        <image id="imgShow" width={140} height={140} left={28} verticalCenter={0} />
        <label id="labName" style="strong" textColor={role.text} left={196} top={40} />
        <label id="labSerialNum" style="label" textColor={role.textSoft} left={196} top={84} />
        <label id="labNone" style="label" textColor={role.textLong} text="还没有，去找找看吧" left={196} top={124} />
      </Panel>
      <scroller left={40} right={40} top={352} bottom={40}>
        <list id="listGetWay" itemRenderer="GetWayItem" layout={{ type: 'vertical', gap: 12 }} />
      </scroller>
    </Popup>
  </skin>,
);
