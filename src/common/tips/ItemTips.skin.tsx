/*
 * Lays out the item window: picture, name, count and description at the top, two tabs below them,
 * and a lower half that exists twice. The scroller with the list and the group for using the item
 * cover the same area, so the window shows one and hides the other.
 */
import { color, role, skin } from '#engine/skin';
import { Btn } from '../skins/buttons.tsx';
import { Popup } from '../skins/frames.tsx';
import { Panel, Tabs } from '../skins/panels.tsx';

// The order of the tabs matters: the window takes index 0 for the uses and index 1 for the
// sources.
skin(
  'ItemTipsSkin',
  <skin>
    <Popup height={764} dismiss>
      <Panel kind="well" left={40} top={132} width={140} height={140}>
        <image id="imgShow" width={116} height={116} horizontalCenter={0} verticalCenter={0} />
      </Panel>
      <group left={204} right={40} top={132} layout={{ type: 'vertical', gap: 14 }}>
        <label id="labName" style="strong" />
        <label id="labNum" style="caption" textColor={role.textSoft} />
        <label id="labDes" style="label" textColor={role.textLong} percentWidth={100} />
      </group>
      <Tabs id="tabBar" left={40} top={300} width={540} items={['使用途径', '获取途径']} />
      <scroller id="eScroller" left={40} right={40} top={392} bottom={56}>
        <list id="listGetWay" itemRenderer="GetWayItem" layout={{ type: 'vertical', gap: 12 }} />
      </scroller>
      <group id="grpUse" left={40} right={40} top={392} bottom={56}>
        <label id="useTips" style="body" textColor={role.textLong} horizontalCenter={0} top={20} />
        <component id="inputNumCon" class="InputNumCom" horizontalCenter={0} top={84} />
        <Btn id="btnUse" kind="primary" label="使用" horizontalCenter={0} bottom={8} width={260} />
      </group>
      <group id="grpClick" left={40} bottom={20}>
        <label id="labId" style="caption" textColor={color.plum[400]} />
      </group>
    </Popup>
  </skin>,
);
