/*
 * Builds a centred popup over a dark sheet that fills the screen. Its height follows the children,
 * and an empty group of minHeight keeps it from getting lower than that.
 */
import type { Children } from '#engine/skin';
import { color, opacity, size } from '#engine/skin';

/** A popup as high as its content, over a darkened game. */
export function MessageBox({ children, minHeight = 360 }: { children: Children; minHeight?: number }) {
  // Later elements are drawn over earlier ones, so the background comes first and the close button
  // last.
  return (
    <>
      <rect fill={color.scrim} alpha={opacity.scrim} left={0} right={0} top={0} bottom={0} />
      <group id="grpShowAction" width={size.popup} horizontalCenter={0} verticalCenter={0}>
        <component id="groupBg" class="GroupBg" skinName="MessageFrameSkin" left={0} right={0} top={0} bottom={0} />
        <group height={minHeight} />
        {children}
        <button id="btnClose" skinName="CloseBtnSkin" right={-22} top={-22} />
      </group>
    </>
  );
}
