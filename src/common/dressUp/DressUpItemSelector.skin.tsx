import { FULL, role, skin } from '#engine/skin';
import { EmptyState } from '../skins/panels.tsx';

/** Above the pages stands the row of tabs. */
const PAGE = { left: 0, right: 0, top: 126, bottom: 0 };
const SIDE = { paddingLeft: 24, paddingRight: 24, paddingTop: 20, paddingBottom: 24 };

/** As many columns as there is room for. */
const TILES = { type: 'tile', horizontalGap: 16, verticalGap: 4, justify: 'gaps', ...SIDE } as const;

skin(
  'DressUpItemSelectorSkin',
  <skin width={720} height={556}>
    <image id="imgGround" source="kit_json.sheet" {...FULL} touchEnabled />

    <group id="grpType" left={24} right={24} top={24} bottom={0}>
      <list
        id="listType"
        itemRenderer="DressUpListTypeItem"
        itemRendererSkinName="DressUpListTypeItemSkin"
        left={0}
        right={0}
        top={0}
        bottom={20}
        layout={{
          type: 'tile',
          horizontalGap: 12,
          verticalGap: 14,
          columnWidth: 156,
          justify: 'cells',
          horizontalAlign: 'justify',
          verticalAlign: 'justify',
        }}
      />
    </group>

    <group id="grpSubType" {...PAGE} visible={false}>
      <scroller {...FULL}>
        <list
          id="listSubType"
          itemRenderer="DressUpListSubTypeItem"
          itemRendererSkinName="DressUpListSubTypeItemSkin"
          layout={{
            type: 'tile',
            horizontalGap: 12,
            verticalGap: 12,
            columnWidth: 124,
            justify: 'cells',
            horizontalAlign: 'justify',
            ...SIDE,
          }}
        />
      </scroller>
    </group>

    <group id="grpItem" {...PAGE} visible={false}>
      <scroller {...FULL}>
        <list id="listItem" itemRenderer="DressUpListItem" itemRendererSkinName="DressUpListItemSkin" layout={TILES} />
      </scroller>
    </group>

    <group id="grpSuit" {...PAGE} visible={false}>
      <scroller {...FULL}>
        <list
          id="listSuit"
          itemRenderer="DressUpListSuitItem"
          itemRendererSkinName="DressUpListSuitItemSkin"
          layout={TILES}
        />
      </scroller>
    </group>

    <group id="grpSuitItem" {...PAGE} visible={false}>
      <scroller {...FULL}>
        <list
          id="listSuitItem"
          itemRenderer="DressUpListItem"
          itemRendererSkinName="DressUpListItemSkin"
          layout={TILES}
        />
      </scroller>
    </group>

    <EmptyState
      id="labEmpty"
      text="没有找到符合条件的服饰"
      emblem="wardrobe"
      horizontalCenter={0}
      verticalCenter={50}
      visible={false}
    />

    <group id="grpTab" left={0} right={0} top={12} height={114} visible={false}>
      <scroller id="scrTab" {...FULL}>
        <list
          id="listTab"
          itemRenderer="DressUpListTypeItem"
          itemRendererSkinName="DressUpListTabItemSkin"
          virtual={false}
          layout={{ type: 'horizontal', paddingLeft: 24, paddingRight: 24 }}
        />
      </scroller>
      <image id="imgMask" source="assets/ui/clothes/dressType/mask_zb.png" left={0} right={0} top={114} />
    </group>

    <button
      id="btnSelectorMode"
      name="btnSelectorMode"
      skinName="BtnRewardMIconSkin"
      icon="kit_json.sparkle_white"
      label="一键搭配"
      width={360}
      horizontalCenter={0}
      bottom={12}
    />

    {/* Above the sheet's edge, beside her feet. */}
    <group id="btnSort" right={24} top={-72} width={196} height={80}>
      <image source="kit_json.capsule" left={0} right={0} verticalCenter={0} />
      <image id="imgSort" scaleX={0.5} scaleY={0.5} left={26} verticalCenter={0} />
      <image
        id="imgArrow"
        source="kit_json.glyph_up"
        width={28}
        height={28}
        anchorX={14}
        anchorY={14}
        right={20}
        verticalCenter={0}
      />
    </group>
    <group id="grpSort" right={24} top={-8} width={196} height={272} visible={false}>
      <image source="kit_json.card_raised" {...FULL} />
      <SortWord id="labSort1" text="高品质" row={0} />
      <SortWord id="labSort2" text="低品质" row={1} />
      <SortWord id="labSort3" text="最近获得" row={2} />
      <SortWord id="labSort4" text="推荐排序" row={3} />
    </group>
  </skin>,
);

function SortWord({ row, ...label }: { id: string; text: string; row: number }) {
  return (
    <label
      {...label}
      style="body"
      textColor={role.textLong}
      left={0}
      right={0}
      top={8 + row * 64}
      height={64}
      textAlign="center"
      verticalAlign="middle"
    />
  );
}
