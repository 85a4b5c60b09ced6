import { FULL, role, skin } from '#engine/skin';

/** Part of a product's description: as high as its text. */
skin(
  'NewBusinessItemDesListSkin',
  <skin>
    <image source="kit_json.well" {...FULL} />
    <group left={20} right={20} top={14} bottom={14} layout={{ type: 'vertical', gap: 6, horizontalAlign: 'justify' }}>
      <group layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
        <label id="labTitle" style="label" textColor={role.textSoft} />
        <image id="imgLock" source="kit_json.glyph_lock" width={24} height={24} />
      </group>
      <label id="labDes" style="body" size={22} lineSpacing={6} />
    </group>
    <group id="btnMore" width={80} height={60} right={0} top={0}>
      <image
        id="imgMore"
        source="kit_json.glyph_down"
        horizontalCenter={8}
        verticalCenter={-4}
        width={28}
        height={28}
        anchorX={14}
        anchorY={14}
      />
    </group>
  </skin>,
);
