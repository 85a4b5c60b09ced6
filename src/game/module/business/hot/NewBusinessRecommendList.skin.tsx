import { color, FULL, skin } from '#engine/skin';

/** A product on the shelf, and whether it stands in the window. */
skin(
  'NewBusinessRecommendListSkin',
  <skin width={168} height={178}>
    <image id="imgIcon" width={116} height={116} horizontalCenter={0} top={8} />
    <image id="imgLogo" source="kit_json.tick" width={40} height={40} right={12} top={76} />
    <group
      id="grpHot"
      left={4}
      top={4}
      width={84}
      height={52}
      layout={{ type: 'horizontal', gap: -6, verticalAlign: 'middle' }}
    >
      <image source="business_view_json.hot" width={48} height={48} />
      <group height={28}>
        <rect fill={color.blush[600]} radius={14} {...FULL} />
        <label id="labHot" size={18} bold textColor={color.white} left={10} right={8} verticalCenter={-1} />
      </group>
    </group>
  </skin>,
);
