import { size, skin } from '#engine/skin';

const ALL_SIDES = { left: 0, right: 0, top: 0, bottom: 0 };

skin(
  'MainUIViewSkin',
  <skin>
    <image source="assets/ui/home/0.jpg" left={0} right={0} bottom={0} height={size.stage.maxH} touchEnabled={false} />
    <group id="grpAvatar" horizontalCenter={0} bottom={274} touchEnabled={false} touchChildren={false} />
    <group id="grpViewContent" {...ALL_SIDES} touchEnabled={false} />
  </skin>,
);
