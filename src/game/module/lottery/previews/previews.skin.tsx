import { FULL, role, skin } from '#engine/skin';
import { Popup } from '#skins/frames';

skin(
  'TreasureViewSkin',
  <skin>
    <Popup height={980} close={false}>
      <scroller left={24} right={24} top={128} bottom={36}>
        <list
          id="list"
          itemRenderer="TreasureListView"
          layout={{ type: 'vertical', gap: 14, horizontalAlign: 'justify' }}
        />
      </scroller>
      <button id="eBackBtn" skinName="CloseBtnSkin" right={-22} top={-22} />
    </Popup>
  </skin>,
);

/** A suit, or all pieces with as many stars, on a tray of mother-of-pearl. */
skin(
  'TreasureListViewSkin',
  <skin>
    <rect fill="#EFE9F8" radius={24} {...FULL} />
    <image id="imgAttr" width={34} height={34} left={20} top={15} />
    <label id="labTitle" style="strong" textColor={role.text} top={14} />
    <image id="imgTitleLine" source="kit_json.line" height={2} left={20} right={20} top={58} />
    <list
      id="listItems"
      itemRenderer="TreasureItem"
      left={12}
      right={12}
      top={72}
      layout={{ type: 'tile', horizontalGap: 4, verticalGap: 8, requestedColumnCount: 4 }}
    />
  </skin>,
);

skin(
  'TreasureItemSkin',
  <skin width={134} height={186}>
    <component id="slotItem" class="SlotItem" horizontalCenter={0} top={0} touchEnabled={false} touchChildren={false} />
    <image id="imgMainAttr" width={32} height={32} right={8} top={4} />
    <image id="imgState" source="kit_json.check_on" width={40} height={40} right={4} top={82} />
    <group
      left={0}
      right={0}
      top={126}
      layout={{ type: 'vertical', gap: 2, horizontalAlign: 'center' }}
      touchEnabled={false}
    >
      <group id="grpStar" height={22}>
        <component id="starCom" class="StarCom" horizontalCenter={0} scaleX={0.6} scaleY={0.6} />
      </group>
      <label id="labName" style="caption" textColor={role.textLong} maxWidth={130} />
    </group>
  </skin>,
);

/** The handbook's tiles are larger than a popup has room for: three of them stand side by side. */
const TILE = 0.7;

skin(
  'NextWeekPreviewSkin',
  <skin>
    <Popup title="下周预告" dismiss>
      <group left={28} right={28} top={128} bottom={36}>
        <image source="assets/ui/places/wish/nacre.png" {...FULL} />
        {/* As high as a row, also without one. */}
        <group height={384 * TILE + 48} />
        <list
          id="list"
          itemRenderer="IllustratedListPreView"
          horizontalCenter={0}
          top={24}
          bottom={24}
          scaleX={TILE}
          scaleY={TILE}
          layout={{ type: 'tile', horizontalGap: 16, verticalGap: 16 }}
        />
      </group>
    </Popup>
  </skin>,
);
