import { bind, color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { CheckBox } from '#skins/fields';
import { Room } from '#skins/rooms';

const A = 'assets/ui/salvage/';
/** Where the blanket begins, and the bar below it. */
const [WOOL, BAR] = [452, 176];

skin(
  'ClothingDecomposeViewSkin',
  <skin>
    <Room ground={<image source={`${A}wall.jpg`} left={0} top={0} />}>
      <image source={`${A}blanket.jpg`} left={0} top={WOOL} />
      <group width={720} height={WOOL + 90} horizontalCenter={0}>
        <image id="imgSweater" source={`${A}sweater.png`} width={240} height={249} left={14} top={112} />
        <image source={`${A}basket_back.png`} width={280} height={50} left={206} top={306} />
        <list
          id="listGoods"
          itemRenderer="BaseItemRender"
          itemRendererSkinName="DecomposeGoodsSkin"
          layout={{ type: 'horizontal', gap: -4 }}
          x={346}
          top={232}
          horizontalCenter={-14}
          touchEnabled={false}
        />
        <image source={`${A}basket.png`} width={280} height={128} left={206} top={306} />
        <list
          id="listAward"
          itemRenderer="DecomposeRwdList"
          layout={{ type: 'horizontal', gap: 2 }}
          horizontalCenter={-14}
          top={345}
        />
        <image
          id="imgCat"
          source={`${A}cat.png`}
          width={234}
          height={234}
          x={601}
          y={450}
          anchorX={117}
          anchorY={234}
        />
        <group id="grpTips" left={474} top={100} width={232} height={104}>
          <image source={`${A}purr.png`} left={-6} top={-4} />
          <label
            style="caption"
            textColor={role.textLong}
            text="当前可分解的服装数量"
            left={0}
            right={0}
            textAlign="center"
            top={18}
          />
          <label
            id="labTips"
            style="strong"
            textColor={color.mint[700]}
            left={0}
            right={0}
            textAlign="center"
            top={50}
          />
        </group>
        <tabbar
          id="tabBar"
          itemRenderer="BaseItemRender"
          itemRendererSkinName="DecomposeTabSkin"
          items={[2, 3, 4, 5]}
          layout={{ type: 'horizontal', gap: 10 }}
          left={18}
          top={WOOL + 4}
        />
        <image source={`${A}edge.png`} horizontalCenter={0} top={WOOL - 8} />
      </group>

      <scroller id="scroller" left={0} right={0} top={WOOL + 88} bottom={BAR - 16}>
        <list
          id="list"
          itemRenderer="ClothingDecomposeList"
          layout={{
            type: 'tile',
            horizontalGap: 5,
            verticalGap: 8,
            justify: 'gaps',
            paddingLeft: 16,
            paddingRight: 16,
            paddingTop: 14,
            paddingBottom: 24,
          }}
        />
      </scroller>
      <group id="grpEmpty" horizontalCenter={0} top={WOOL + 130} visible={false}>
        <image source={`${A}light.png`} width={560} height={300} />
        <label
          style="strong"
          textColor="#6B2F28"
          text="每件都只剩一件，都留着吧。"
          horizontalCenter={0}
          verticalCenter={0}
        />
      </group>

      <group left={0} right={0} bottom={0} height={BAR}>
        <image source={`${A}bar.png`} {...FULL} touchEnabled />
        <group width={720} height={BAR} horizontalCenter={0}>
          <CheckBox id="grpGou" label="全选" left={28} top={42} />
          <label id="eTips1Label" style="label" textColor={role.textLong} left={36} top={118} />
          <Btn id="eDecomposeBtn" kind="primary" size="l" label="分解" right={32} top={54} width={360} />
        </group>
      </group>

      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
      <label style="title" textColor={role.text} text="服装分解" left={96} top={32} />
    </Room>
  </skin>,
);

/** A care label at the blanket's edge. */
skin(
  'DecomposeTabSkin',
  <skin width={164} height={80} states={['up', 'down']}>
    <image source={`${A}tab.png`} {...FULL} when={{ down: { source: `${A}tab_on.png` } }} />
    <label
      style="strong"
      size={30}
      textColor={role.text}
      text={bind('data')}
      left={52}
      top={18}
      when={{ down: { textColor: color.blush[700] } }}
    />
    <image source="kit_json.star" width={32} height={32} left={80} top={20} />
  </skin>,
);

skin(
  'DecomposeGoodsSkin',
  <skin width={116} height={116}>
    <image source={bind('data.iconPath')} {...FULL} />
  </skin>,
);

skin(
  'DecomposeRwdItemSkin',
  <skin width={128} height={76}>
    <image source={`${A}label.png`} {...FULL} />
    <label id="labName" style="caption" textColor={role.text} horizontalCenter={0} top={11} maxWidth={112} />
    <label id="labCount" style="label" bold textColor={color.mint[700]} horizontalCenter={0} top={37} />
  </skin>,
);

skin(
  'ClothingDecomposeListSkin',
  <skin width={168} height={184} states={['normal', 'chosen']}>
    <group id="grpPiece" width={168} height={120}>
      <image source={`${A}light.png`} left={0} top={-10} />
      <image id="imgIcon" width={116} height={116} horizontalCenter={0} top={0} />
      <image id="imgAttr" width={34} height={34} left={6} top={4} />
    </group>
    <image
      source={`${A}label.png`}
      width={168}
      height={76}
      top={106}
      when={{ chosen: { source: `${A}label_on.png` } }}
    />
    <label id="labName" style="caption" textColor={role.text} horizontalCenter={0} top={118} maxWidth={150} />
    <label
      id="eCountLabel"
      style="label"
      bold
      textColor={role.textSoft}
      horizontalCenter={0}
      top={146}
      when={{ chosen: { textColor: color.blush[600] } }}
    />
    <group id="eReduceBtn" only="chosen" right={-4} top={48} width={72} height={72} touchEnabled>
      <image source="kit_json.round_light" width={52} height={52} right={4} bottom={14} />
      <image source="kit_json.glyph_minus" width={30} height={30} right={15} bottom={25} />
    </group>
  </skin>,
);
