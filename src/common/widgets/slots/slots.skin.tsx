import { type Children, color, FULL, skin } from '#engine/skin';
import { type } from '#engine/skin/tokens';

const MIDDLE = { horizontalCenter: 0, verticalCenter: 0 };

/** The item's picture on a ground that shows how rare it is. Slots take any size: the picture grows with them. */
function Face({ children }: { children?: Children }) {
  return (
    <>
      <image id="imgGround" source="kit_json.slot_0" {...FULL} />
      <image id="imgShine" source="kit_json.slot_shine" {...FULL} visible={false} />
      <image id="imgQuality" {...FULL} />
      {children ?? <image id="imgIcon" percentWidth={72} percentHeight={72} horizontalCenter={0} verticalCenter={1} />}
      <image id="imgGems" left={8} top={8} />
      <image id="imgTZ" source="kit_json.drawing_mark" right={-4} top={-4} visible={false} />
    </>
  );
}

function Count({ k = 1 }) {
  const place = { right: 7 * k, bottom: 6 * k, height: 28 * k };
  return (
    <>
      <rect id="imgCount" fill={color.white} alpha={0.88} radius={14 * k} {...place} width={0} />
      <label id="labCount" style="caption" size={type.caption.size * k} bold right={14 * k} bottom={10 * k} text="0" />
    </>
  );
}

/** Over what the player has collected; shown by the slot's owner. */
function Got({ k, id = 'imgGx' }: { k?: number; id?: string }) {
  const place = k
    ? { width: 42 * k, height: 42 * k, right: -3 * k, bottom: -3 * k }
    : { ...MIDDLE, width: 48, height: 48 };
  return (
    <group id={id} {...FULL} visible={false}>
      <image source="kit_json.slot_got" {...FULL} />
      <image source="kit_json.tick" {...place} />
    </group>
  );
}

interface SlotProps {
  size?: number;
  /** With the item's name below. */
  named?: boolean;
  /** How much larger its marks are, in a slot that is shown smaller than it is. */
  k?: number;
  /** The name of what lies over a collected one. */
  got?: string;
  /** In place of the plain face and its count. */
  children?: Children;
}

function Slot({ size = 120, named, k, got, children }: SlotProps) {
  return (
    <skin width={size} height={size + (named ? 36 : 0)}>
      <group id="container" percentWidth={100} percentHeight={100}>
        <group left={0} right={0} top={0} bottom={named ? 36 : 0}>
          {children ?? (
            <>
              <Face />
              <Count k={k} />
            </>
          )}
          <Got k={k} id={got} />
        </group>
        {named && (
          <label
            id="labName"
            style="caption"
            textColor={color.plum[700]}
            horizontalCenter={0}
            bottom={7}
            maxWidth={size + 12}
          />
        )}
      </group>
    </skin>
  );
}

skin(
  'SlotItemSkin',
  <Slot>
    <group id="grpInfo" percentWidth={100} percentHeight={100}>
      <Face />
    </group>
    <Count />
  </Slot>,
);

skin(
  'SlotItem1Skin',
  <Slot>
    <Face>
      <group id="grpIcon" width={120} height={120} horizontalCenter={0} verticalCenter={1}>
        <image id="imgIcon" {...FULL} />
      </group>
    </Face>
    <Count />
  </Slot>,
);

skin('SlotItem2Skin', <Slot named />);
skin('SlotItem3Skin', <Slot named size={112} />);
skin('SlotItem5Skin', <Slot size={112} />);
/** A gift of the first seven mornings: its box shows it at two thirds. */
skin('SlotItemBeginnerSkin', <Slot size={131} k={1.5} />);

/** What a level of a bond brings. */
skin('FetterRewardListSkin', <Slot named size={112} got="imgGX" />);

/** In the crates and pockets of the department store, which show it at four fifths. */
skin('SlotItemSmallSkin', <Slot k={1.25} />);

skin('SlotItem4Skin', <Slot size={156} />);
skin('SlotItemSuitSkin', <Slot size={156} />);

function BagSlot({ size }: { size: number }) {
  return (
    <Slot size={size} named>
      <image id="imgBg" source="kit_json.slot_empty" {...FULL} />
      <group id="grpImage" {...FULL}>
        <Face />
        <Count />
      </group>
    </Slot>
  );
}

skin('SlotItemBagSkin', <BagSlot size={156} />);
skin('SlotItemBag2Skin', <BagSlot size={120} />);
