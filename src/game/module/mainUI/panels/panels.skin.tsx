/*
 * Lays out the two scene panels, each with a menu at the foot of the screen. In both, an outer
 * group is pinned to the bottom and an inner one, vidBottom or grpMenu, is what the panel's code
 * slides and fades. The ids are the names by which the panels reach their parts.
 */
import { color, FULL, size, skin } from '#engine/skin';

/**
 * Holder and menu share this height, so a menu at y 0 fills its holder exactly. Lists at top 38
 * have 120 left beneath their upper edge.
 */
const MENU = 158;

/** The menu's ground goes on behind a bar of the phone. */
const below = <rect fill={color.blush[100]} left={0} right={0} bottom={-size.stage.notch} height={size.stage.notch} />;

/** The menu stands free in its holder: it moves when it comes and goes. */
skin(
  'ClosetPanelSkin',
  <skin {...FULL}>
    <group id="grpVidContent" left={0} right={0} bottom={0} height={MENU}>
      <group id="vidBottom" percentWidth={100} height={MENU}>
        {below}
        <group {...FULL} layout={{ type: 'horizontal', horizontalAlign: 'justify' }}>
          <image source="mainUI_json.menu_half" percentWidth={50} />
          <image source="mainUI_json.menu_half" percentWidth={50} scaleX={-1} />
        </group>
        <list id="eVidList1" itemRenderer="AidCity" left={0} right={0} top={38} />
        <list
          id="eVidList0"
          itemRenderer="AidCity"
          itemRendererSkinName="AidCityMainSkin"
          horizontalCenter={0}
          top={0}
        />
      </group>
    </group>
  </skin>,
);

// The tip stands outside grpMenu, so it neither moves nor fades with the menu, and it starts
// hidden until the panel finds a goal to name. The ground has a group of its own, imgMenu, so that
// it can be hidden apart from the list.
skin(
  'CityPanelSkin',
  <skin {...FULL}>
    <group left={0} right={0} bottom={0} height={MENU}>
      <group id="grpMenu" percentWidth={100} height={MENU}>
        <group id="imgMenu" left={0} right={0} bottom={0}>
          {below}
          <image source="mainUI_json.menu_flat" left={0} right={0} bottom={0} />
        </group>
        <list
          id="eVidList"
          itemRenderer="AidCity"
          left={0}
          right={0}
          top={38}
          layout={{ type: 'horizontal', horizontalAlign: 'justify' }}
        />
      </group>
    </group>
    <group id="grpTips" horizontalCenter={0} bottom={size.menu + 212} height={40} visible={false}>
      <image source="kit_json.label" {...FULL} />
      <label id="labTips" style="label" textColor={color.white} left={24} right={24} verticalCenter={-1} />
    </group>
  </skin>,
);
