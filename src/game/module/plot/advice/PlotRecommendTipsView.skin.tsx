import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Room } from '#skins/rooms';

const A = 'assets/ui/places/advice/';
const SCORE = { width: 176, height: 92, bottom: 20 };

/** The rain has stopped. The street ends where the ways to a better outfit begin. */
skin(
  'PlotRecommendTipsViewSkin',
  <skin>
    <Room ground={<rect fill="#7B8BA6" {...FULL} />}>
      <group id="grpStreet" horizontalCenter={0} width={0} height={0} touchEnabled={false} touchChildren={false}>
        <image id="imgStreet" source={`${A}street.jpg`} x={-360} y={-1120} width={720} height={1900} />
        <group id="grpRainbow" x={0} y={-96} />
        <image source={`${A}her.png`} x={-194} y={-440} width={403} height={560} />
      </group>
      <label id="labTitle" style="title" left={24} top={32} />
      <button id="btnClose" skinName="CloseBtnSkin" right={8} top={16} />

      <group id="grpAbove" left={0} right={0} height={130} touchEnabled={false}>
        <group left={16} {...SCORE}>
          <image source="kit_json.glass" {...FULL} />
          <label style="caption" textColor={role.textLong} text="目前最高" horizontalCenter={0} top={12} />
          <label id="labCurAttr" size={36} bold textColor={color.blush[600]} horizontalCenter={0} top={38} />
        </group>
        <group right={16} {...SCORE}>
          <image source="kit_json.glass" {...FULL} />
          <image id="imgAttr" width={44} height={44} left={12} top={38} />
          <label style="caption" textColor={role.textLong} text="需要评分" horizontalCenter={0} top={12} />
          <label id="labAttr" size={36} bold textColor={role.text} horizontalCenter={24} top={38} />
        </group>
        <group
          id="grpClothes"
          horizontalCenter={0}
          bottom={20}
          width={272}
          height={64}
          touchEnabled
          touchChildren={false}
        >
          <image source="kit_json.glass" {...FULL} />
          <image id="imgGarment" width={56} height={56} left={12} verticalCenter={0} />
          <label
            id="labClothes"
            style="label"
            bold
            textColor={role.text}
            left={74}
            verticalCenter={-1}
            maxWidth={146}
          />
          <image id="imgIsHave" source="kit_json.tick" width={34} height={34} right={12} verticalCenter={0} />
        </group>
        <Btn id="btnDress" kind="primary" label="再换一身" horizontalCenter={0} bottom={20} width={304} />
      </group>
      <list
        id="list"
        left={16}
        right={16}
        bottom={20}
        itemRenderer="PlotRecommendTipsList"
        virtual={false}
        layout={{ type: 'vertical', gap: 8, horizontalAlign: 'justify' }}
      />
    </Room>
  </skin>,
);

/** A way, in raincoat cloth. The first one has pockets. */
skin(
  'PlotRecommendTipsListSkin',
  <skin height={82}>
    <group id="container" {...FULL}>
      <image id="imgBg" left={0} right={0} top={-6} bottom={-10} />
      <group left={18} top={6} width={72} height={76}>
        <image id="imgStud" {...FULL} />
        <image id="imgIcon" width={38} height={38} left={17} top={17} />
      </group>
      <label id="lab" style="strong" textColor={role.text} left={104} top={24} />
      <group id="grpLv" left={104} top={50} layout={{ type: 'horizontal', gap: 20 }}>
        <label id="labLevel" style="caption" textColor={role.textLong} />
        <label id="labCurLevel" style="caption" textColor={role.textLong} />
      </group>
      <Btn id="btnView" kind="plain" size="s" icon="kit_json.glyph_down" right={36} top={2} width={156} />
      <Btn id="btnOk" kind="go" size="s" label="前 往" right={36} top={2} width={132} />
      <list
        id="listWays"
        left={24}
        right={24}
        top={72}
        itemRenderer="PlotGetwayChild"
        virtual={false}
        layout={{ type: 'vertical', gap: 16, horizontalAlign: 'justify' }}
      />
    </group>
  </skin>,
);

skin(
  'PlotGetwayChildSkin',
  <skin height={82}>
    <group id="container" {...FULL}>
      <image source="assets/ui/commom/bg_qw_child.png" {...FULL} />
      <image id="imgIcon" width={52} height={52} left={18} verticalCenter={0} />
      <label id="labTitle" style="strong" textColor={role.text} left={86} top={11} />
      <label id="labDes" style="caption" textColor={role.textLong} left={86} top={45} />
      <Btn id="btnOk" kind="go" size="s" label="前 往" right={4} top={0} width={132} />
    </group>
  </skin>,
);
