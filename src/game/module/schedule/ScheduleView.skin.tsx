import { bind, color, FULL, skin } from '#engine/skin';
import { BEYOND, Room } from '#skins/rooms';

const A = 'assets/ui/places/trips/';
const TABS = 122;
const IRON = { dark: '#2B6A68', light: '#A6DACB' } as const;
const page = (t: string) => ({ t, percentWidth: 100, percentHeight: 100 });

/** On a computer, and behind a notch, it goes on as a mirror of itself. */
const Hall = () => (
  <>
    {[0, -1].map(above =>
      [-1, 1, 0].map(aside => (
        <image
          source={`${A}hall.jpg`}
          horizontalCenter={719 * aside}
          top={1559 * above}
          scaleX={aside ? -1 : 1}
          scaleY={above ? -1 : 1}
        />
      )),
    )}
  </>
);

skin(
  'ScheduleViewSkin',
  <skin>
    <Room ground={<rect fill="#C1695A" {...FULL} />}>
      {/* With what hangs in it: a notch moves both. */}
      <Hall />
      <component
        id="viewStack"
        class="ViewStackEx"
        left={0}
        right={0}
        top={0}
        bottom={TABS}
        elementsContent={['ScheduleTripPlanPanel', 'ScheduleTripListPanel', 'ScheduleLevelPanel', 'ScheduleLuckPanel'].map(page)} // biome-ignore format: the pages
      />
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={76} />
      <label id="labTitle" style="title" textColor={color.white} left={96} top={78} />
      <group left={90} top={128} height={30}>
        <rect fill="#5E2A2C" alpha={0.78} radius={16} {...FULL} />
        <label id="labDes" style="caption" textColor="#FFE3D2" left={14} right={14} verticalCenter={-1} />
      </group>
      <group left={0} right={0} bottom={0} height={TABS}>
        <rect fill={IRON.dark} {...FULL} bottom={BEYOND} touchEnabled />
        <rect fill={IRON.light} left={0} right={0} height={3} />
        <component
          id="tabBar"
          class="ScrollTabBar"
          itemRenderer="ScheduleTabBtn"
          indexRight={0}
          horizontalCenter={0}
          top={0}
          bottom={0}
        />
      </group>
    </Room>
  </skin>,
);

skin(
  'ScheduleTabBtnSkin',
  <skin width={206} height={TABS} states={['up', 'down']}>
    <group id="container" width={205} height={TABS} top={14} when={{ down: { top: 4 } }}>
      <image source={`${A}tab.png`} width={205} height={112} when={{ down: { source: `${A}tab_on.png` } }} />
      <image source={bind('data.emblem')} width={50} height={50} left={30} top={14} />
      <label
        id="labDes"
        size={20}
        bold
        textColor={color.white}
        text={bind('data.label')}
        left={13}
        top={70}
        when={{ down: { textColor: color.blush[600] } }}
      />
    </group>
    <image id="imgFgx" visible={false} />
    <image id="iconImg" visible={false} />
    <image id="eRedImage" source="commom_json.com_red" width={22} height={22} left={94} top={2} visible={false} />
  </skin>,
);
