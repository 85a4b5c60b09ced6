import { type Children, color, FULL } from '#engine/skin';
import { Btn } from './buttons.tsx';
import { Room } from './rooms.tsx';

const A = 'assets/ui/places/rank/';
/** Deep hyacinth, for words and plates. */
export const RANK_INK = '#3B2F6B';

interface RankingRoomProps {
  /** The chosen one stands beside a list, or in the middle. */
  beside?: boolean;
  children: Children;
}

/** Above the clouds, before the moon: whoever is looked at stands on the part `grpPosition`. */
export const RankingRoom = ({ beside, children }: RankingRoomProps) => (
  <Room ground={<image id="imgBg" source={`${A}sky.jpg`} fillMode="cover" {...FULL} touchEnabled />}>
    <group
      id="grpPosition"
      width={2}
      height={2}
      horizontalCenter={beside ? -208 : 0}
      bottom={206}
      touchEnabled={false}
      touchChildren={false}
    >
      <image source={`${A}moon.png`} width={760} height={760} x={-380} y={-940} />
      <image source={`${A}footing.png`} width={300} height={64} x={-150} y={-25} />
    </group>
    {children}
  </Room>
);

/** The ladder of ropes that the list hangs on. */
export const Ropes = ({
  short,
  ...place
}: {
  short?: boolean;
  left?: number;
  right?: number;
  top: number;
  bottom: number;
}) => (
  <image
    source={`${A}${short ? 'short_ropes' : 'ropes'}.png`}
    fillMode="repeat"
    width={short ? 176 : 410}
    {...place}
    touchEnabled={false}
  />
);

/** In place of the list, once it is known that nobody stands in it. */
export const NobodyYet = () => (
  <label
    id="labEmpty"
    style="body"
    textColor={RANK_INK}
    text="还没有人。第一名正空着。"
    horizontalCenter={0}
    top={420}
    visible={false}
  />
);

/** Who she is, what her outfit is worth, her cards at the left and her clothes at the right. */
export const OutfitPanels = ({ children }: { children?: Children }) => (
  <>
    <group id="grpLeft" left={0} width={720} top={0} bottom={0}>
      <group left={16} top={24} width={688} height={104} touchEnabled={false}>
        <rect fill={RANK_INK} alpha={0.72} radius={52} {...FULL} />
        <component id="roleHeadCom" class="RoleHeadCom" left={4} top={4} scaleX={0.4} scaleY={0.4} />
        <label id="labRoleName" size={30} bold textColor={color.white} left={116} top={14} maxWidth={330} />
        <label id="labStrength" style="label" bold={false} textColor="#D9CCF7" left={116} top={58} />
        <image id="imgTheme" width={56} height={56} right={142} top={24} />
        <label id="labStrength1" size={38} bold textColor="#FFE49A" right={30} top={30} />
      </group>
      <list
        id="guardHeartList"
        itemRenderer="GuardHeartCard1"
        left={16}
        top={176}
        layout={{ type: 'vertical', gap: 24 }}
      />
    </group>
    <group id="grpSubdivType" right={0} width={216} top={116} bottom={134}>
      <Ropes short right={16} top={0} bottom={0} />
      <scroller left={0} right={0} top={46} bottom={0}>
        <list
          id="listSubdivType"
          itemRenderer="ArenaClothesTypeList"
          layout={{ type: 'vertical', gap: 12, paddingLeft: 24, paddingTop: 14, paddingBottom: 14 }}
        />
      </scroller>
    </group>
    {children}
  </>
);

/** Below the chosen one: the way to her outfit. */
export const SeeOutfit = () => (
  <group id="grpBtton" left={42} bottom={48} width={220} height={84}>
    <Btn id="btnSee" kind="primary" label="查看搭配" {...FULL} />
  </group>
);
