import { role, skin } from '#engine/skin';
import { Popup } from '../../skins/frames.tsx';
import { Panel } from '../../skins/panels.tsx';

skin(
  'GainWayViewSkin',
  <skin>
    <Popup height={880} title="获取途径" dismiss>
      <Panel kind="well" left={40} right={40} top={132} height={260}>
        <image id="imgShow" width={228} height={228} horizontalCenter={0} verticalCenter={0} />
        <group left={20} top={16} layout={{ type: 'horizontal' }}>
          <label style="caption" textColor={role.textSoft} text="No." />
          <label id="labSerialNum" style="caption" textColor={role.textSoft} />
        </group>
      </Panel>
      <label id="labName" style="strong" horizontalCenter={0} top={412} />
      <label
        id="labDes"
        style="label"
        textColor={role.textLong}
        textAlign="center"
        left={56}
        right={56}
        top={452}
        maxWidth={508}
      />
      <scroller left={40} right={40} top={528} bottom={40}>
        <list id="listGetWay" itemRenderer="GetWayItem" layout={{ type: 'vertical', gap: 12 }} />
      </scroller>
    </Popup>
  </skin>,
);
