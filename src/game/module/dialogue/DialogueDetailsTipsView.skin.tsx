/*
 * Draws the log as a scarf that hangs from a rod and scrolls beneath it, and the rows it is made
 * of. Between a first strip of the narrator's wool and a last one with the needles, the list puts
 * one row for each line. Wool and rows share the same left edge and width, so that the strips join
 * into one piece.
 */
import { color, FULL, role, skin } from '#engine/skin';

/** The scarf hangs over a rod; rows are whole stitches high. */
const ROD = 96;
/**
 * The height after which the knit repeats. A row that isn't a multiple of it would show a seam at
 * the next row.
 */
const STITCH = 18;
/**
 * Together with left 40 it leaves 40 free at both sides of the 720.
 */
const SCARF = 640;

const Wool = ({ wool, ...place }: { wool: string; height?: number; top?: number; bottom?: number }) => (
  <group left={40} width={SCARF} {...place}>
    <image source={`dialogue_json.knit_${wool}`} fillMode="repeat" {...FULL} />
    <image source="dialogue_json.scarf_roll" {...FULL} />
  </group>
);

// The list isn't virtual: the view walks over its children to decide what is drawn, and needs
// their real heights to scroll to the end.
skin(
  'DialogueDetailsTipsViewSkin',
  <skin>
    <component class="Shade" />
    <scroller id="scroller" horizontalCenter={0} width={720} top={ROD + 28} bottom={0} bounces={false}>
      <group layout={{ type: 'vertical' }}>
        <group width={720} height={STITCH}>
          <Wool wool="narrator" height={STITCH} />
        </group>
        <list id="list" width={720} virtual={false} layout={{ type: 'vertical' }} />
        <group width={720} height={196}>
          <Wool wool="player" height={STITCH} />
          <image source="dialogue_json.scarf_needles" top={-12} />
        </group>
      </group>
    </scroller>
    <image source="dialogue_json.scarf_rod" horizontalCenter={0} top={ROD} />
    <label id="labTitle" style="title" textColor="#FFF4E6" horizontalCenter={0} top={32} />
    <button id="btnClose" skinName="RoundBtnSkin" icon="kit_json.glyph_close" right={8} top={16} />
  </skin>,
);

// The row has no height here; its renderer sets one from the number of text lines, and the wool
// stretches with it. The tip and the name belong to grpText, so their offsets count from the
// bubble's edges.
skin(
  'DialogueDetailsTipsListSkin',
  <skin width={720} states={['aside', 'left', 'right']}>
    <group left={40} width={SCARF} top={0} bottom={0}>
      <image id="imgWool" fillMode="repeat" {...FULL} />
      <image source="dialogue_json.scarf_roll" {...FULL} />
      <group id="grpImg" width={92} height={92} top={18}>
        <image id="imgHead" {...FULL} />
      </group>
      <group id="grpText">
        <image id="imgBg" left={-7} right={-7} top={0} bottom={-6} />
        <image id="imgTip" source="dialogue_json.felt_tip" top={22} />
        <label
          id="eStrLabel"
          size={24}
          lineSpacing={12}
          textColor={role.text}
          when={{ aside: { textColor: role.textLong } }}
        />
        <group id="grpName" top={-18} height={32}>
          <rect id="rectName" radius={16} {...FULL} />
          <label id="eNameLabel" size={20} bold textColor={color.white} left={16} right={16} verticalCenter={-1} />
        </group>
      </group>
    </group>
  </skin>,
);
