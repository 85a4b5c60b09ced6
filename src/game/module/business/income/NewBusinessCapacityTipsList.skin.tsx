import { role, skin } from '#engine/skin';

skin(
  'NewBusinessCapacityTipsListSkin',
  <skin width={256} height={40}>
    <image id="imgIcon" width={26} height={26} left={8} verticalCenter={0} />
    <label id="labName" style="caption" textColor={role.textLong} left={40} verticalCenter={0} maxWidth={100} />
    <label id="labIncome" style="caption" bold textColor={role.text} right={8} verticalCenter={0} />
  </skin>,
);
