import type { Group } from '#engine';
import { color, FULL, role } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';

type Place = Omit<ElementProps<Group>, 'children' | 'id'>;

/** The level of a bond, `size` wide, as it stands on the locket. */
export const LevelNumber = ({ id, size }: { id: string; size: number }) => (
  <label
    id={id}
    size={Math.round(size * 0.3)}
    bold
    textColor={color.white}
    stroke={4}
    strokeColor={color.blush[700]}
    left={0}
    right={0}
    textAlign="center"
    top={size * 0.43}
  />
);

/** The locket with the level. */
export const Locket = ({ id, size, ...place }: Place & { id: string; size: number }) => (
  <group width={size} height={size * 1.08} {...place}>
    <image source="assets/ui/places/bond/locket.png" {...FULL} />
    <LevelNumber id={id} size={size} />
  </group>
);

/** His name on a ribbon of his colour. */
export const NameRibbon = (place: Place) => (
  <group width={200} height={84} {...place}>
    <image id="imgNameDi" {...FULL} />
    <label id="labName" style="button" textColor={color.white} left={40} top={18} />
  </group>
);

/** What he says. */
export const Speech = (place: Place) => (
  <group id="grpChat" width={226} touchChildren={false} {...place}>
    <image source="kit_json.card_raised" {...FULL} />
    <label id="labChat" style="body" textColor={role.text} left={24} right={22} top={22} bottom={24} lineSpacing={8} />
  </group>
);
