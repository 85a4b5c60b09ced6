import { color, FULL, opacity, role, skin } from '#engine/skin';

skin(
  'NewBusinessItemGetTipsViewSkin',
  <skin>
    <component id="touchBg" class="Shade" depth={opacity.veil} />
    <group width={720} height={0} horizontalCenter={0} verticalCenter={-200}>
      <component id="mcEff" class="MovieClip" x={80} y={-290} />
      <group horizontalCenter={0} top={-112} layout={{ type: 'horizontal', gap: 16, verticalAlign: 'middle' }}>
        <image source="kit_json.sparkle" />
        <label style="title" textColor={color.white} text="获得商品图纸" />
        <image source="kit_json.sparkle" />
      </group>
      <group id="grpItem" width={680} horizontalCenter={0} top={0}>
        <image source="kit_json.tag" {...FULL} />
        <scroller top={34} bottom={14} horizontalCenter={0}>
          <list
            id="list"
            itemRenderer="NewBusinessItemGetList"
            layout={{ type: 'tile', requestedColumnCount: 4, horizontalGap: 8, columnWidth: 150, rowHeight: 185 }}
          />
        </scroller>
        <label style="label" textColor={color.cream[200]} text="点击空白处继续" horizontalCenter={0} bottom={-56} />
      </group>
    </group>
  </skin>,
);

/** A drawing, and what can be made from it. */
skin(
  'NewBusinessItemGetListSkin',
  <skin width={150} height={185}>
    <group id="container" width={150} height={185}>
      <image id="imgIcon" width={112} height={112} horizontalCenter={0} top={0} />
      <label id="labName" style="caption" bold textColor={role.text} horizontalCenter={0} top={118} maxWidth={146} />
      <label id="labType" style="caption" textColor={role.textSoft} horizontalCenter={0} top={146} />
    </group>
  </skin>,
);
