import { color, FULL, role, skin } from '#engine/skin';
import { ScrollList } from '#skins/panels';

/** A product on a lit stand, with what it earns, what is told of it, and what can be done. */
skin(
  'NewBusinessItemPanelSkin',
  <skin width={620} height={850}>
    <image source="business_view_json.glow" width={620} height={420} horizontalCenter={0} top={-60} />
    <image source="business_view_json.pedestal" width={250} height={146} horizontalCenter={0} top={222} />
    <image id="imgIcon" width={240} height={240} horizontalCenter={0} top={28} />
    <group horizontalCenter={0} top={372} layout={{ type: 'horizontal', gap: 14, verticalAlign: 'middle' }}>
      <label id="labName" style="heading" textColor={role.text} />
      <group height={34}>
        <rect fill={color.mint[500]} radius={17} {...FULL} />
        <label id="labLevel" style="caption" bold textColor={color.white} left={16} right={16} verticalCenter={-1} />
      </group>
    </group>
    <group horizontalCenter={0} top={424} height={40} layout={{ type: 'horizontal', gap: 8, verticalAlign: 'middle' }}>
      <image source="kit_json.emblem_heartCoin" width={36} height={36} />
      <label id="labIncome" style="strong" textColor={role.text} />
      <group id="grpAdd" height={36}>
        <label id="labAdd" style="strong" textColor={color.mint[700]} left={8} verticalCenter={0} />
      </group>
    </group>
    <ScrollList
      id="listDes"
      scrollerId="scrollerDes"
      itemRenderer="NewBusinessItemDesList"
      left={16}
      right={16}
      top={478}
      height={252}
      layout={{
        type: 'vertical',
        gap: 10,
        horizontalAlign: 'justify',
        paddingLeft: 24,
        paddingRight: 24,
        paddingTop: 8,
      }}
    />
    <component id="btnPanel" class="NewBusinessItemTipsBtnPanel" horizontalCenter={0} bottom={0} />
  </skin>,
);
