import type { Emblem } from '#content/art/kit/emblems';
import type { DisplayObject, Group, List, TabBar } from '#engine';
import { type Children, FULL, role } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';

type Place = Pick<
  ElementProps<DisplayObject>,
  'left' | 'right' | 'top' | 'bottom' | 'horizontalCenter' | 'verticalCenter' | 'width' | 'height' | 'x' | 'y'
>;

/**
 * A surface to write on, with its content: a card on a page, a sunk well for slots within a card, glass over a scene. A
 * card holds no card.
 */
export function Panel({ kind = 'card', children, ...props }: ElementProps<Group> & { kind?: PanelKind }) {
  return (
    <group {...props}>
      <image source={`kit_json.${kind}`} {...FULL} />
      {children as Children}
    </group>
  );
}
export type PanelKind = 'card' | 'well' | 'glass' | 'card_raised' | 'card_on';

/** The ground of a list row: the chosen one is lifted and edged in rose, where the skin has such a state. */
export function RowGround({ chosen }: { chosen?: string }) {
  return (
    <image source="kit_json.card" {...FULL} when={chosen ? { [chosen]: { source: 'kit_json.card_on' } } : undefined} />
  );
}

/** A gold hairline between the parts of a card. */
export function Hairline(place: Place) {
  return <image source="kit_json.line" height={2} {...place} />;
}

/** What a list says while it is empty: a faded emblem, a line, and what helps. */
export function EmptyState({
  text,
  emblem = 'bag',
  children,
  ...props
}: ElementProps<Group> & { text: string; emblem?: Emblem }) {
  return (
    <group layout={{ type: 'vertical', gap: 20, horizontalAlign: 'center' }} {...props}>
      <group width={160} height={160}>
        <image source="kit_json.disc" {...FULL} alpha={0.8} />
        <image
          source={`kit_json.emblem_${emblem}`}
          width={96}
          height={96}
          horizontalCenter={0}
          verticalCenter={0}
          alpha={0.55}
        />
      </group>
      <label style="body" textColor={role.textSoft} text={text} textAlign="center" />
      {children as Children}
    </group>
  );
}

/**
 * Tabs over a page: one of a few. `<Tabs id="tabBar" width={672} items={['全部', '系统']} />` gives a tab bar; the tabs
 * share its width.
 */
export function Tabs({
  id,
  items,
  width = 672,
  ...place
}: Place & { id: string; items?: ElementProps<TabBar>['items'] }) {
  return (
    <group width={width} height={72} {...place}>
      <image source="kit_json.tabs_track" {...FULL} />
      <tabbar
        id={id}
        left={6}
        right={6}
        top={6}
        bottom={6}
        itemRendererSkinName="TabSkin"
        itemRenderer="TabItem"
        items={items}
        layout={{ type: 'horizontal', horizontalAlign: 'justify', verticalAlign: 'justify' }}
      />
    </group>
  );
}

interface ScrollListProps extends ElementProps<List> {
  id: string;
  scrollerId?: string;
  /** Between its rows. */
  gap?: number;
}

/** A list that scrolls, with room for the shadows of its rows. */
export function ScrollList({ id, scrollerId, gap = 16, ...list }: ScrollListProps) {
  const { left, right, top, bottom, width, height, horizontalCenter, ...rest } = list;
  return (
    <scroller id={scrollerId} {...{ left, right, top, bottom, width, height, horizontalCenter }}>
      <list id={id} layout={{ type: 'vertical', gap, horizontalAlign: 'justify', ...PADDING }} {...rest} />
    </scroller>
  );
}
const PADDING = { paddingLeft: 24, paddingRight: 24, paddingTop: 8, paddingBottom: 24 };
