import { type Children, color, FULL, size } from '#engine/skin';

const UNTOUCHED = { touchEnabled: false, touchChildren: false };

/** The back of the stage, as large as the screen: its picture is the part `imgBg`. */
export const StageBack = ({ children, ...group }: { id?: string; visible?: boolean; children?: Children }) => (
  <group id="backdrop" {...UNTOUCHED}>
    <group {...FULL} {...group}>
      <rect fill="#5B2A57" {...FULL} />
      <image
        id="imgBg"
        source="assets/ui/battleScreen/zd_bg_01.jpg"
        horizontalCenter={0}
        bottom={0}
        width={960}
        height={1560}
      />
      {children}
      {/* The lights go down when she has lost. */}
      <rect id="rectDim" fill={color.scrim} alpha={0} {...FULL} />
    </group>
  </group>
);

/** What hangs and stands before whoever is on it. */
export const StageFront = () => (
  <>
    <image source="assets/ui/battleScreen/stage_top.png" horizontalCenter={0} top={-size.stage.notch} />
    <image source="assets/ui/battleScreen/stage_front.png" horizontalCenter={0} bottom={-size.stage.notch} />
  </>
);
