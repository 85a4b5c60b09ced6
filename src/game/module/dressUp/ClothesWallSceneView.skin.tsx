import { role, skin } from '#engine/skin';

skin(
  'ClothesWallSceneSkin',
  <skin percentWidth={100} percentHeight={100}>
    <group id="content">
      <image id="imgBg" horizontalCenter={0} />
      <group id="grpPosition" horizontalCenter={-10} />
      <group id="labAuto" horizontalCenter={0} top={96} visible={false}>
        <image source="kit_json.capsule" left={0} right={0} verticalCenter={0} />
        <label style="label" textColor={role.textLong} text="自动换装中" left={28} right={28} top={12} bottom={12} />
      </group>
    </group>
  </skin>,
);
