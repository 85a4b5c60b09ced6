import { type Children, FULL, opacity } from '#engine/skin';

export const GoOn = ({ bottom = 40 }: { bottom?: number }) => (
  <label style="body" textColor="#FFE3D6" text="点击继续" horizontalCenter={0} bottom={bottom} />
);

interface VerdictProps {
  /** Above the lower edge: the ribbon with the words, and the wreath. */
  ribbon: number;
  wreath: number;
  /** What only a contest without a show needs. */
  alone?: Children;
  /** The card below the ribbon. */
  children: Children;
}

/** How a contest has ended: `showVerdict` fills it. On the stage she stands there herself; without a show there is a wreath. */
export const Verdict = ({ ribbon, wreath, alone, children }: VerdictProps) => (
  <>
    <group id="grpAlone" {...FULL}>
      <component class="Shade" depth={opacity.veil} />
      <image id="imgYuan" horizontalCenter={0} bottom={wreath} />
      {alone}
    </group>
    <group id="grpResult" {...FULL} touchEnabled={false} touchChildren={false}>
      <image id="imgResult" horizontalCenter={0} bottom={ribbon} width={620} height={130} />
      <component
        id="effWin"
        class="MovieClipSetter"
        effectSource="eff_reward"
        playOnAdd={false}
        horizontalCenter={0}
        bottom={ribbon + 6}
        width={560}
        height={320}
      />
      {children}
    </group>
  </>
);
