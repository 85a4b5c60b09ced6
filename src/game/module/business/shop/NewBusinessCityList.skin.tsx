import { color, skin } from '#engine/skin';

/** A shop on the kerb: the miniature of the chosen one is larger, and its name shines. */
skin(
  'NewBusinessCityListSkin',
  <skin width={118} height={160} states={['up', 'down', 'upAndSelected', 'downAndSelected']}>
    <image id="imgIcon" width={112} height={150} horizontalCenter={0} top={0} />
    <rect id="imgGlow" fill={color.mint[500]} radius={16} left={4} right={4} top={124} height={32} />
    <label id="labName" style="caption" horizontalCenter={0} top={126} maxWidth={112} />
  </skin>,
);
