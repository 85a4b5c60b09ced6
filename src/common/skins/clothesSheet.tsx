import { type Children, color, size } from '#engine/skin';
import { BAR_HEIGHT, SHEET_PERCENT } from '../dressUp/standing.ts';

interface SheetProps {
  /** The class of the item selector, which becomes the part `viewItemSelector`. */
  selector?:
    | 'DressUpItemSelector'
    | 'DressUpItemSelectorEx'
    | 'DressUpItemSelectorExEffect'
    | 'ClientDressUpItemSelector';
  /** The editor's actions, on a bar at the lower edge: 720 wide, and 80 high from their top. */
  children?: Children;
}

/** The lower part of every outfit editor: the sheet of clothes. She stands above it, where `standInRoom` puts her. */
export function ClothesSheet({ selector = 'DressUpItemSelector', children }: SheetProps) {
  return (
    <group left={0} right={0} bottom={0} percentHeight={SHEET_PERCENT}>
      {!children && (
        <rect fill={color.cream[100]} left={0} right={0} bottom={-size.stage.notch} height={size.stage.notch} />
      )}
      <group left={0} right={0} top={0} bottom={children ? BAR_HEIGHT : 0}>
        <component id="viewItemSelector" class={selector} percentWidth={100} right={0} top={0} bottom={0} />
      </group>
      {children && (
        <group left={0} right={0} bottom={0} height={BAR_HEIGHT}>
          <image source="kit_json.foot" left={0} right={0} top={0} bottom={-size.stage.notch} touchEnabled />
          <group width={size.stage.w} horizontalCenter={0} top={16} height={80}>
            {children}
          </group>
        </group>
      )}
    </group>
  );
}
