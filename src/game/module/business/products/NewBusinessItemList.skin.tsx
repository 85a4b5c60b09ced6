import { color, role, skin } from '#engine/skin';

/** A product on its shelf, with the label that hangs below the board. */
skin(
  'NewBusinessItemListSkin',
  <skin width={144} height={178} states={['normal', 'cooling', 'notice', 'developable', 'complete']}>
    <image
      id="imgIcon"
      width={98}
      height={98}
      horizontalCenter={0}
      top={24}
      when={{ developable: { alpha: 0.5 }, notice: { alpha: 0.22 } }}
    />
    <image source="business_view_json.place" width={52} height={52} horizontalCenter={0} top={54} only="developable" />
    <group id="grpTimer" width={44} height={44} right={10} top={38} only="cooling">
      <image source="business_view_json.clock" width={44} height={44} />
      <image id="imgPie" source="business_view_json.clock_passed" width={44} height={44} />
    </group>
    <image id="imgQuality" width={124} height={42} horizontalCenter={0} top={130} />
    <label
      id="labLock"
      style="caption"
      textColor={role.textLong}
      textAlign="center"
      horizontalCenter={0}
      top={54}
      lineSpacing={4}
      only="notice"
    />
    <group horizontalCenter={0} top={138} height={30} layout={{ type: 'horizontal', gap: 4, verticalAlign: 'middle' }}>
      <label id="labLevel" style="caption" textColor={color.plum[700]} only="normal" />
      <label id="labUpgrade" style="caption" bold textColor={color.mint[700]} text="↑" only="normal" />
      <label id="labTime" style="caption" textColor={color.sky[700]} only="cooling" />
      <label style="caption" bold textColor={color.mint[700]} text="可研发" only="developable" />
      <label style="caption" bold textColor={color.blush[600]} text="完成" only="complete" />
      <image source="kit_json.glyph_lock" width={24} height={24} only="notice" />
    </group>
  </skin>,
);
