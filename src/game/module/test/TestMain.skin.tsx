/*
 * Lays out a popup with two pictures on the same spot, the middle of a 540 by 320 group, and a
 * button. The upper one starts invisible.
 */
import { skin } from '#engine/skin';
import { Popup } from '#skins/frames';

skin(
  'TestMainSkin',
  <skin>
    <Popup height={620} title="模 糊">
      <group id="grpScrollRect" horizontalCenter={0} top={140} width={540} height={320}>
        <image id="imgA" source="kit_json.emblem_city" x={270} y={160} anchorX={32} anchorY={32} />
        <image id="imgB" source="kit_json.emblem_home" x={270} y={160} anchorX={32} anchorY={32} alpha={0} />
      </group>
      <button id="btn" skinName="ComBtn2Skin" label="切换" horizontalCenter={0} bottom={48} width={260} />
    </Popup>
  </skin>,
);
