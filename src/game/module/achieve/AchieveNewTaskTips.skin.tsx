/*
 * Draws the toast for an achievement just reached. It hangs 304 above the bottom edge until its
 * view exchanges that for a top. The star's image begins at 366, and the view keeps the count from
 * running past 388 by shortening the bar.
 */
import { color, skin } from '#engine/skin';
import { Bar, Clip } from '#skins/bars';

const A = 'assets/ui/places/stars/';

/** A shooting star: its tail carries the words. */
skin(
  'AchieveNewTaskTipsSkin',
  <skin>
    <group id="grpTips" left={0} bottom={304} width={560} height={132}>
      <image source={`${A}tail.png`} width={500} height={144} />
      <Clip id="mcEff" effectSource="eff_goal" x={402} y={16} width={96} height={96} playCount={1} />
      <image source={`${A}star.png`} width={168} height={168} left={366} top={-20} />
      <label style="label" textColor="#FFE39A" text="成就达成" left={28} top={14} />
      <label id="labTitle" size={30} bold textColor={color.white} left={28} top={42} />
      <Bar id="progress" left={28} top={90} width={230} height={20} />
      <label id="labCount" style="caption" bold textColor={color.white} left={268} top={86} />
    </group>
  </skin>,
);
