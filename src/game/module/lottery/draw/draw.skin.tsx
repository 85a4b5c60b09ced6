/*
 * Lays out the page on which wishes rise, and the single bubble that floats there. The page stacks
 * its layers from the floor up to the buttons, and the view adds skeletons, gleams and tap areas
 * to them. In the bubble, grpBody is anchored at 98, half of 196, so it grows about its own
 * middle. The icon's verticalCenter of -10 also places its round mask, whose middle falls at 98 -
 * 10 = 88.
 */
import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const WATER = 'assets/ui/places/wish/';
/** The middle of the screen, whatever its height: the bubbles have their places round it. */
const middle = { width: 0, height: 0, horizontalCenter: 0, verticalCenter: 0 };

// Order matters: grpClickContent lies above the effects and takes the taps, while grpFoot lets
// them through except on its button. btnOpenAll and grpTouchClose share one place, and the view
// hides the first when it shows the second. grpGleam has no size and sits in the middle, so gleams
// count from there: on a page of 700 by 1400, a bubble at (400, 500) shines at (50, -200).
skin(
  'NewWishDrawEffSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <image source="assets/ui/places/draw/floor.jpg" horizontalCenter={0} bottom={0} />
    </group>
    <group id="grpGleam" {...middle} touchEnabled={false} touchChildren={false} />
    <group id="grpBg" {...middle} touchEnabled={false} touchChildren={false} />
    <group id="grpClickContent" {...FULL} touchEnabled />
    <group id="grpFoot" left={0} right={0} bottom={0} height={140} touchEnabled={false}>
      <Btn id="btnOpenAll" kind="primary" size="l" label="全部打开" horizontalCenter={0} bottom={34} />
      <group id="grpTouchClose" height={48} horizontalCenter={0} bottom={56} touchEnabled={false}>
        <rect fill={color.plum[900]} alpha={0.72} radius={24} {...FULL} />
        <label style="body" textColor={color.white} text="点击任意处关闭" left={28} right={28} verticalCenter={-1} />
      </group>
    </group>
  </skin>,
);

/** A pearl in its bubble; then the shell that it opens into, with the piece. */
skin(
  'NewWishPopoSkin',
  <skin width={196} height={196}>
    <group id="grpBody" x={98} y={98} width={196} height={196} anchorX={98} anchorY={98}>
      <image id="imgBack" source={`${WATER}bubble_back.png`} {...FULL} />
      <group id="grpContent" {...middle} />
      <image id="imgFront" source={`${WATER}bubble_front.png`} {...FULL} />
    </group>
    <group id="grpItem" {...FULL}>
      <image id="imgIcon" width={136} height={136} horizontalCenter={0} verticalCenter={-10} />
      <group height={60} horizontalCenter={0} top={154}>
        <rect fill={color.cream[50]} radius={16} {...FULL} />
        <component id="starCom" class="StarCom" horizontalCenter={0} top={2} scaleX={0.7} scaleY={0.7} />
        <label id="labName" style="label" bold textColor={role.text} left={14} right={14} top={26} />
      </group>
    </group>
    <group id="imgState" height={40} right={0} top={2}>
      <rect fill={color.alert} radius={20} {...FULL} />
      <label style="body" bold textColor={color.white} text="新" left={12} right={12} verticalCenter={-1} />
    </group>
    <group id="grpUse" height={34} right={-12} top={8}>
      <rect fill={color.mint[100]} radius={17} {...FULL} />
      <label id="labUse" style="caption" bold textColor={color.mint[700]} left={12} right={12} verticalCenter={-1} />
    </group>
  </skin>,
);
