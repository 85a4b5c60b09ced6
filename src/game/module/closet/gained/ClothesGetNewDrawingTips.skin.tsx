import { color, FULL, opacity, skin } from '#engine/skin';

skin(
  'ClothesGetNewDrawingTipsSkin',
  <skin>
    <component id="touchBg" class="Shade" depth={opacity.veil} />
    <group
      id="grpNews"
      width={620}
      horizontalCenter={0}
      verticalCenter={0}
      layout={{ type: 'vertical', gap: 28, horizontalAlign: 'center' }}
      touchEnabled={false}
    >
      <group layout={{ type: 'horizontal', gap: 16, verticalAlign: 'middle' }} touchEnabled={false}>
        <image source="kit_json.sparkle" />
        <label style="title" textColor={color.white} text="获得新图纸" />
        <image source="kit_json.sparkle" />
      </group>
      <group id="grpSuit" width={350} height={560} touchEnabled={false}>
        <component id="mcEff" class="MovieClip" x={-105} y={-60} />
        <image id="imgSuit" {...FULL} />
      </group>
      <group id="grpItem" width={620}>
        <image source="kit_json.tag" {...FULL} />
        <scroller top={28} bottom={16} horizontalCenter={0}>
          <list
            id="dtgList"
            itemRenderer="SlotItemName"
            layout={{
              type: 'tile',
              horizontalGap: 20,
              verticalGap: 8,
              columnWidth: 112,
              rowHeight: 148,
              paddingTop: 8,
              paddingLeft: 8,
              paddingRight: 8,
            }}
          />
        </scroller>
      </group>
      <group id="grpTouchClose" touchEnabled={false}>
        <label style="label" textColor={color.cream[200]} text="点击空白处继续" />
      </group>
    </group>
  </skin>,
);
