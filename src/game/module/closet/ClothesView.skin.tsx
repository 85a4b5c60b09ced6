import { eClosetSlotName } from '#config/outfits/closetTypes';
import { RES_DIR_DRESS_UP } from '#core/res/directories';
import { bind, color, FULL, role, size, skin } from '#engine/skin';
import { WindowFrame } from '#skins/frames';

/** All pieces, those of the nine types, effects. */
const TABS = [
  { label: '全部', icon: 'kit_json.emblem_wardrobe' },
  ...([1, 2, 3, 4, 5, 6, 7, 8, 778, 99] as const).map(tab => ({
    label: eClosetSlotName[tab],
    icon: `${RES_DIR_DRESS_UP}dress_type_${tab}.png`,
  })),
];

skin(
  'ClothesTabSkin',
  <skin width={92} height={112} states={['up', 'down']}>
    <image source="kit_json.tab_card" left={4} right={4} top={6} bottom={4} only="down" />
    <image source={bind('data.icon')} width={54} height={54} horizontalCenter={0} top={14} />
    <label
      style="label"
      textColor={role.textSoft}
      text={bind('data.label')}
      horizontalCenter={0}
      bottom={14}
      when={{ down: { textColor: color.blush[600], bold: true } }}
    />
  </skin>,
);

skin(
  'ClothesViewSkin',
  <skin>
    <WindowFrame back title="衣服图鉴" closeId="btnBack">
      <scroller id="tabScroller" left={0} right={0} top={122} height={112}>
        <tabbar
          id="tabBar"
          itemRenderer="BaseItemRender"
          itemRendererSkinName="ClothesTabSkin"
          items={TABS}
          layout={{ type: 'horizontal', paddingLeft: 20, paddingRight: 20 }}
        />
      </scroller>
      <scroller id="scroller" left={0} right={0} top={238} bottom={104}>
        <component
          id="listClothes"
          class="CustomList"
          itemRenderer="ClotheItemRender"
          layout={{
            type: 'tile',
            horizontalGap: 16,
            verticalGap: 14,
            justify: 'gaps',
            paddingLeft: 24,
            paddingRight: 24,
            paddingTop: 12,
            paddingBottom: 24,
          }}
        />
      </scroller>
      <group left={0} right={0} bottom={0} height={104}>
        <image source="kit_json.foot" {...FULL} bottom={-size.stage.notch} />
        <label id="labCollect" style="label" textColor={role.textLong} horizontalCenter={0} top={14} />
        <component
          id="eProgressBar"
          class="ProgressBarEx"
          skinName="ProgressBarExSkin"
          bgSoure="kit_json.bar_track"
          thumbSoure="kit_json.bar_blush"
          width={480}
          horizontalCenter={0}
          top={50}
        />
      </group>
    </WindowFrame>
  </skin>,
);

skin(
  'ClotheItemSkin',
  <skin width={156} height={222}>
    <group id="container" width={156} height={222}>
      <group left={0} right={0} top={0} height={156}>
        <image id="imgGround" {...FULL} />
        <image id="imgShine" source="kit_json.slot_shine" {...FULL} />
        <image id="imgIcon" width={116} height={116} horizontalCenter={0} verticalCenter={4} />
        <image id="imgStars" left={9} top={8} />
        <image id="imgAttr" width={30} height={30} left={8} bottom={8} />
        <rect id="rcMask" fill={color.plum[700]} alpha={0.3} radius={20} {...FULL} />
        <group id="grpNotGet" height={30} right={7} bottom={8}>
          <image source="kit_json.label" {...FULL} />
          <label style="caption" textColor={color.white} text="未获得" left={12} right={12} verticalCenter={-1} />
        </group>
        <image id="imgRed" source="commom_json.com_red" right={-6} top={-6} />
      </group>
      <label id="labName" style="label" textColor={role.textLong} horizontalCenter={0} top={163} maxWidth={164} />
      <group id="grpSuitName" horizontalCenter={0} top={192}>
        <label id="labSuitName" style="caption" textColor={role.textSoft} />
      </group>
    </group>
  </skin>,
);
