/*
 * Lays out the night above the rail and the scrolling list below it. The heights hang on RAIL: the
 * ship's side starts at 520 - 18 = 502 and the list at 520 + 44 = 564. The list's gap is negative,
 * so rows of 158 follow each other every 139 and overlap. imgStar stays hidden until the panel
 * lets it fly.
 */
import { skin } from '#engine/skin';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/stars/';
/** The ship's rail: what has been achieved hangs on the side below. */
const RAIL = 520;

skin(
  'AchievePanelSkin',
  <skin>
    <rect fill="#1A2152" left={0} right={0} top={BEYOND} bottom={BEYOND} />
    <image source={`${A}midnight.jpg`} fillMode="cover" left={0} right={0} top={BEYOND} height={700 - BEYOND} />
    <group width={720} horizontalCenter={0} top={0} height={RAIL}>
      <image id="imgDress" source={`${A}dress.png`} width={400} height={409} x={342} y={72} />
      <image source={`${A}telescope.png`} width={210} height={275} left={224} top={276} />
      <group id="grpHer" x={142} y={852} scaleX={0.95} scaleY={0.95} />
    </group>
    <image source={`${A}side.png`} left={0} right={0} top={RAIL - 18} height={1100} />
    <scroller id="scroller" horizontalCenter={0} width={700} top={RAIL + 44} bottom={0}>
      <list
        id="list"
        itemRenderer="AchieveItemRender"
        layout={{ type: 'vertical', gap: -19, paddingTop: 6, paddingBottom: 24 }}
      />
    </scroller>
    <image id="imgStar" source="kit_json.star" width={56} height={56} visible={false} />
  </skin>,
);
