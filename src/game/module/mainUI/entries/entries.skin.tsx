import { type Children, color, FULL, skin } from '#engine/skin';

const CENTER = { horizontalCenter: 0 };

/** What announces a system, in the middle of its sign, and what tells of something in it. */
function Marks({ top, middle }: { top: number; middle: number }) {
  return (
    <>
      <group id="grpLogo" {...CENTER} top={middle - 17} width={34} height={34}>
        <image source="kit_json.lock" {...FULL} />
      </group>
      <image id="eRedImage" source="commom_json.com_red" horizontalCenter={34} top={top} />
    </>
  );
}

function Clips() {
  return (
    <>
      <component
        id="clipTimeLimitGift"
        class="MovieClipSetter"
        playOnAdd={false}
        {...CENTER}
        top={8}
        width={64}
        height={64}
      />
      <component
        id="clipTimeLimitZi"
        class="MovieClipSetter"
        playOnAdd={false}
        {...CENTER}
        bottom={0}
        width={96}
        height={32}
      />
    </>
  );
}

/** An entry of the menu at the lower edge. */
skin(
  'AidCitySkin',
  <skin width={136} height={120}>
    <image id="iconDisplay" {...CENTER} top={6} width={64} height={64} />
    <image id="imgText" {...CENTER} bottom={8} />
    <Clips />
    <Marks top={0} middle={38} />
  </skin>,
);

/** The one in the middle, on the hill. */
skin(
  'AidCityMainSkin',
  <skin width={144} height={158}>
    <image source="kit_json.menu_mid" {...CENTER} top={10} />
    <image id="iconDisplay" {...CENTER} top={24} width={64} height={64} />
    <image id="imgText" {...CENTER} bottom={8} />
    <Clips />
    <Marks top={8} middle={56} />
  </skin>,
);

/** A sign on its plate, with its name over the lower edge: the columns at both sides of the main screen. */
function SideEntry({ below, children }: { below?: Children; children: Children }) {
  return (
    <skin width={108} height={94}>
      {below}
      <group id="grpInfo" left={0} right={0} top={0} height={94}>
        <image source="kit_json.side" {...CENTER} top={0} />
        <image id="iconDisplay" {...CENTER} top={6} width={56} height={56} />
        {children}
      </group>
    </skin>
  );
}

skin(
  'AidCity1Skin',
  <SideEntry
    below={
      <group id="grpTime" left={0} right={0} top={56} height={47}>
        <rect fill={color.plum[900]} alpha={0.86} radius={15} {...FULL} />
        <label id="labTime" size={17} textColor={color.white} {...CENTER} bottom={2} />
      </group>
    }
  >
    <group id="grpZi" left={0} right={0} bottom={0} height={30}>
      <image id="imgTextDi" {...CENTER} />
      <image id="imgTextDi2" {...CENTER} />
      <image id="imgText" {...CENTER} verticalCenter={0} />
    </group>
    <Clips />
    <Marks top={-2} middle={35} />
  </SideEntry>,
);

skin(
  'funBtnSkin',
  <SideEntry>
    <image id="imgBgName" {...CENTER} bottom={0} />
    <image id="imgLock" {...CENTER} bottom={0} />
    <image id="imgName" {...CENTER} bottom={0} />
    <label id="label" style="caption" textColor={color.white} {...CENTER} bottom={2} />
    <Marks top={-2} middle={35} />
  </SideEntry>,
);
