import { type Children, size } from '#engine/skin';

/** The ground line of the building site, above the lower edge. */
export const GROUND = 330;

/** The street on a painting day, which goes on behind a notch. `lift` raises it above what stands before it. */
export function Site({ children, lift = 0 }: { children: Children; lift?: number }) {
  return (
    <>
      <image source="paint_day_jpg" horizontalCenter={0} bottom={lift - size.stage.notch} touchEnabled />
      <group width={720} horizontalCenter={0} top={0} bottom={lift}>
        {children}
      </group>
    </>
  );
}

/** Wet paint in the shop's colour runs down from the upper edge; the title stands on it. */
export const Paint = ({ title }: { title?: string }) => (
  <>
    <image id="imgPaint" horizontalCenter={0} top={-size.stage.notch} />
    <label id="labTitle" style="title" text={title} horizontalCenter={0} top={26} />
  </>
);
