import { skin } from '#engine/skin';

skin(
  'NewBusinessRecommendAnimTipsViewSkin',
  <skin>
    <group id="grpEff" width={0} height={0} horizontalCenter={0} verticalCenter={0} />
  </skin>,
);
