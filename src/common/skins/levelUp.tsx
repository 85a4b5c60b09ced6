import { type Children, color, FULL } from '#engine/skin';

const A = 'assets/ui/places/levelup/';

interface LevelUpProps {
  /** Its colours. */
  kind: 'bond' | 'handbook' | 'card';
  /** What the ribbon says, if the window's `labDes` doesn't. */
  says?: string;
  /** What has grown, round the middle of the wreath: (360, 440). */
  thing: Children;
  /** What it was and what it is, from 890 on. */
  change?: Children;
  /** A tap doesn't close it: the window decides what it does. */
  stays?: boolean;
}

/** The skin of a `LevelUpView`: whatever grows is celebrated in the same wreath. */
export const LevelUp = ({ kind, says = '', thing, change, stays }: LevelUpProps) => (
  <>
    <group id="backdrop">
      <rect fill="#3A1233" alpha={0.93} {...FULL} touchEnabled />
    </group>
    <group id="grpShowAction" {...FULL}>
      <image source={`${A}storm_${kind}.png`} horizontalCenter={0} verticalCenter={0} />
    </group>
    <group width={720} height={1280} horizontalCenter={0} verticalCenter={0}>
      <group id="grpWreath" name={`levelup_${kind}`} x={360} y={440} />
      <group id="grpThing" width={720} height={880}>
        {thing}
      </group>
      <group id="grpRibbon" width={660} height={138} x={30} y={752}>
        <image source={`${A}ribbon_${kind}.png`} {...FULL} />
        <label
          id="labDes"
          size={36}
          fontFamily="title, syht"
          textColor={color.white}
          text={says}
          horizontalCenter={0}
          top={28}
        />
      </group>
      <group id="grpChange" width={720} height={240} y={890}>
        {change}
      </group>
      <label id="grpTouchClose" style="body" textColor="#FFE3D6" text="点击继续" horizontalCenter={0} top={1180} />
    </group>
    {!stays && <rect id="touchBg" alpha={0} {...FULL} touchEnabled />}
  </>
);

/** From the old to the new. */
export const Onward = (place: { left: number; top: number; width?: number; height?: number }) => (
  <image source={`${A}onward.png`} width={96} height={50} {...place} />
);
