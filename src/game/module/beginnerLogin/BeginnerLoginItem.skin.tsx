import { color, skin } from '#engine/skin';

/** The light and the shadow of a box reach beyond it. */
const ROUND = { left: -30, right: -30, top: -30, bottom: -30 };

/** A hat box, as wide as its day's. */
skin(
  'BeginnerLoginItemSkin',
  <skin height={152}>
    <image id="imgXz" {...ROUND} visible={false} />
    <image id="imgBox" {...ROUND} />
    <label id="labDay" size={22} bold textColor={color.white} left={20} top={5} />
    <group scaleX={0.67} scaleY={0.67} horizontalCenter={0} top={53}>
      <rect id="imgMr" fill="#FFF3B0" alpha={0} radius={30} y={-12} width={155} height={155} visible={false} />
      <list id="listGifts" itemRenderer="SlotItemBeginner" layout={{ type: 'horizontal', gap: 12 }} virtual={false} />
    </group>
    <image id="imgRed" source="commom_json.com_red" right={-8} top={-8} visible={false} />
  </skin>,
);
