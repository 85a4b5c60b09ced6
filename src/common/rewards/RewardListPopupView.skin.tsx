import { color, FULL, skin } from '#engine/skin';

skin(
  'RewardListPopupViewSkin',
  <skin>
    <group id="grpContent" width={720} horizontalCenter={0}>
      <component id="mcEff" class="MovieClip" x={80} y={-290} />
      <group horizontalCenter={0} top={-112} layout={{ type: 'horizontal', gap: 16, verticalAlign: 'middle' }}>
        <image source="kit_json.sparkle" />
        <label style="title" textColor={color.white} text="恭喜获得" />
        <image source="kit_json.sparkle" />
      </group>
      <group id="grpItem" width={620} horizontalCenter={0}>
        <image source="kit_json.tag" {...FULL} />
        <scroller top={34} bottom={10} horizontalCenter={0}>
          <list
            id="dtgRewardList"
            itemRenderer="SlotItemBag2"
            layout={{
              type: 'tile',
              requestedColumnCount: 4,
              horizontalGap: 20,
              verticalGap: 0,
              columnWidth: 120,
              rowHeight: 158,
              // Long names are as wide as their column.
              paddingLeft: 8,
              paddingRight: 8,
            }}
          />
        </scroller>
        <label
          id="labHint"
          style="label"
          textColor={color.cream[200]}
          text="点击空白处继续"
          horizontalCenter={0}
          bottom={-56}
        />
      </group>
    </group>
  </skin>,
);
