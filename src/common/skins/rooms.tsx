import type { Color } from '#engine/display/color';
import { type Children, FULL, role, size } from '#engine/skin';

/**
 * A place in the town, as large as the screen: its painting is the `ground`, which goes on behind a notch. What the
 * player reads and taps stands before it. Its window is a `RoomView`.
 */
export function Room({ ground, children }: { ground: Children; children: Children }) {
  return (
    <>
      <group id="backdrop" touchEnabled>
        {ground}
      </group>
      <group id="content" {...FULL}>
        {children}
      </group>
    </>
  );
}

/** A painting that fills the screen, whatever its shape. */
export const Wall = ({ source }: { source: string }) => <image source={source} fillMode="cover" {...FULL} />;

interface PanoramaProps {
  source: string;
  height?: number;
  bottom?: number;
}
/** A painting, 720 wide, that stands on the lower edge. On a computer it goes on at both sides, as in a mirror. */
export function Panorama({ source, height = 1560, bottom = 0 }: PanoramaProps) {
  const size = { width: 720, height, bottom };
  return (
    <group width={720} horizontalCenter={0} top={0} bottom={0}>
      <image source={source} x={0} scaleX={-1} {...size} />
      <image source={source} x={1440} scaleX={-1} {...size} />
      <image source={source} x={0} {...size} />
    </group>
  );
}

interface RoomHeadProps {
  title?: string;
  /** The colour of the title, which stands right on the painting. */
  ink?: Color;
  /** Another name for the way back: then the window closes itself. */
  backId?: string;
}

/** The way back, and where one is: the label `labTitle`. */
export const RoomHead = ({ title, ink = role.text, backId = 'btnClose' }: RoomHeadProps) => (
  <>
    <button id={backId} skinName="BackBtnSkin" left={8} top={16} />
    <label id="labTitle" style="title" textColor={ink} text={title} left={96} top={32} />
  </>
);

/** The same under an awning of the place's own, 112 high. */
export const AwningHead = ({ source, title }: { source: string; title: string }) => (
  <>
    <image source={source} horizontalCenter={0} top={-130} scaleY={-1} />
    <image source={source} horizontalCenter={0} top={0} />
    <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    <label style="title" textColor={role.text} text={title} left={96} top={32} />
  </>
);

/** So far a ledge at the edge of the room reaches beyond it, behind a notch or a bar. */
export const BEYOND = -size.stage.beyond;
