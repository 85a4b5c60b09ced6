import { FULL, skin } from '#engine/skin';

/** The map is as high as the tallest screen. Its houses stand on the ground line. */
const MAP = { width: 2160, height: 1560, ground: 1248 };
const CANAL = 1224;

/** The towers pass by at this part of the street's speed: their scroller is narrower by so much, and they are not. */
const FAR = 0.3;

/** Something that stands on the map: the middle of its foot is at x, y, and `below` it the picture goes on. */
const Standing = (source: string, [width, height]: [number, number], x: number, y: number, below = 10, scale = 1) => (
  <image
    source={source}
    x={x - (width / 2) * scale}
    y={y - (height - below) * scale}
    scaleX={scale}
    scaleY={scale}
    includeInLayout={false}
  />
);

const PARK = ['tree_green_png', 'tree_blossom_png', 'tree_sage_png'];
/** Behind the houses, where they leave room. */
const park = Array.from({ length: 16 }, (_, i) => ({ x: i * 144, source: PARK[i % 3]!, scale: 0.9 + (i % 3) * 0.1 }))
  .filter(({ x }) => Math.abs(x - CANAL) > 120)
  .map(({ x, source, scale }) => Standing(source, [252, 332], x, MAP.ground - 12, 12, scale));

/** Along the pavement, in the gaps between the houses. The lamps count as trees: they follow the light as these do. */
const curb = MAP.ground + 50;
const pavement = [
  ...[0, 576, 1872, MAP.width].map(x => Standing('tree_lamp_png', [280, 350], x, curb, 30)),
  ...[288, 1584].map(x => Standing('tree_slim_blossom_png', [84, 246], x, curb)),
  Standing('tree_slim_green_png', [84, 246], 864, curb),
];

/** Where the airship floats. */
const SHIP = { x: 300, y: 500 };

/** Layers of the sky, as high as the map. */
const clouds = [1, 2, 3, 4].map(i => (
  <group id={`grpCloudContent${i}`} bottom={0} height={MAP.height} touchEnabled={false} />
));

const Lights = ({ id }: { id: string }) => (
  <group id={id} x={MAP.width / 2} y={MAP.ground} includeInLayout={false} touchEnabled={false} touchChildren={false} />
);

const slots = (ids: number[]) => ids.map(id => <group id={`grpBuildP${id}`} />);

skin(
  'GameSceneViewSkin',
  <skin percentWidth={100} percentHeight={100}>
    <group id="backdrop">
      <image id="imgSky" source="scene_sky_jpg" horizontalCenter={0} bottom={0} />
      <scroller id="scrollerStarrySky" {...FULL} touchEnabled={false} touchChildren={false}>
        <group id="grpStars" width={MAP.width}>
          <list
            id="listStars"
            itemRenderer="StarItemRender"
            virtual={false}
            left={40}
            top={250}
            layout={{ type: 'tile', requestedColumnCount: 20, horizontalGap: 96, verticalGap: 120 }}
          />
        </group>
      </scroller>
      {clouds}
      <scroller id="scrollerDistant" left={0} right={0} bottom={428} height={400} scaleX={FAR} touchEnabled={false}>
        <group id="eMapGroup1">
          <image id="imgBgBuiding" source="bgBuiding_png" scaleX={1 / FAR} />
        </group>
      </scroller>
      <scroller id="eScroller" {...FULL} scrollPolicyY="off" bounces={false}>
        <group id="eMapGroup">
          <Lights id="grpBuildingEff_bg" />
          <group id="grpSky" {...SHIP} includeInLayout={false} touchEnabled={false} />
          {park}
          <image id="imgBridgeBg" source="bridge_bg_png" x={CANAL - 100} y={MAP.ground - 240} />
          <image
            id="imgSceneLand"
            source="scene_land_png"
            y={MAP.ground - 2}
            width={MAP.width}
            height={MAP.height - MAP.ground + 2}
          />
          <group id="grpBuildCon" touchEnabled={false} includeInLayout={false}>
            {slots([1, 2, 3, 4])}
          </group>
          <group id="grpBuildCon2" touchEnabled={false} includeInLayout={false}>
            {slots([5, 6, 7])}
          </group>
          {pavement}
          <Lights id="grpBuildingEff_before" />
          <group id="grpCarsContent" includeInLayout={false} touchEnabled={false} touchChildren={false} />
          <image id="imgBridge" source="bridge_png" x={CANAL - 150} y={MAP.ground - 160} includeInLayout={false} />
          <image id="imgSceneFront" source="scene_front_png" y={MAP.height - 64} />
        </group>
      </scroller>
    </group>
    <component class="Petals" left={0} right={0} bottom={230} height={640} />
    <group id="content" touchEnabled={false}>
      <group id="btnAchieveGift" left={124} width={84} height={84} visible={false}>
        <image source="kit_json.round_light" width={84} height={84} />
        <image source="commom_json.ui_lihe_nor" width={60} height={60} horizontalCenter={0} verticalCenter={0} />
      </group>
    </group>
  </skin>,
);
