/*
 * Lays out the notice window: a shade to touch, a group without size as the point that the effects
 * gather on, the name and the closing hint.
 */
import { color, opacity, role, skin } from '#engine/skin';

skin(
  'SysOpenTipsViewSkin',
  <skin>
    <component id="touchBg" class="Shade" depth={opacity.veil} />
    <group id="grpContent" horizontalCenter={0} verticalCenter={-140} width={0} height={0} touchEnabled={false} />
    <label id="labName" style="heading" textColor={role.text} />
    <group id="grpTouchClose" horizontalCenter={0} touchEnabled={false}>
      <label style="label" textColor={color.white} text="点击空白处关闭" />
    </group>
  </skin>,
);
