import { color, FULL, role, size, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const SHELF = 178;

/** The places in the window: the middle of the stand, its upper edge, and how near it is. */
const PLACES = [
  [140, 428, 1.2],
  [360, 428, 1.2],
  [232, 330, 0.98],
  [488, 330, 0.98],
  [580, 428, 1.2],
] as const;
/** Those behind are drawn first. */
const ORDER = [3, 4, 1, 2, 5];

skin(
  'NewBusinessRecommendTipsViewSkin',
  <skin>
    <group {...FULL} touchEnabled>
      <image id="imgWall" fillMode="repeat" {...FULL} top={-size.stage.notch} bottom={-size.stage.notch} />
      <group width={720} horizontalCenter={0} top={0} bottom={0}>
        <image id="imgWindow" horizontalCenter={0} top={92} />
        {ORDER.map(n => {
          const [x, y, scale] = PLACES[n - 1]!;
          return (
            <component
              id={`place${n}`}
              class="NewBusinessRecommendItem2"
              x={x - 72 * scale}
              y={y - 128 * scale}
              scaleX={scale}
              scaleY={scale}
            />
          );
        })}
        <image source="window_box_png" left={26} top={532} />

        <group left={0} right={0} top={606} height={196}>
          <image source="slate_png" width={300} height={190} left={28} top={0} />
          <label style="body" textColor="#E3F1EA" text="今日热销" left={28} width={300} textAlign="center" top={36} />
          <label
            id="labHotType"
            size={44}
            fontFamily="title, syht"
            textColor="#FFF3D2"
            left={28}
            width={300}
            textAlign="center"
            top={80}
          />
          <group id="grpEff" left={178} top={90} width={0} height={0} />
          <label
            id="labNote"
            style="caption"
            textColor={role.textLong}
            textAlign="center"
            left={344}
            width={340}
            top={16}
            lineSpacing={4}
          />
          <Btn id="btnAnalyse" kind="primary" label="分析热销" left={370} top={76} width={290} />
          <label
            id="labQuota"
            style="caption"
            textColor={role.textSoft}
            textAlign="center"
            left={344}
            width={340}
            top={162}
          />
        </group>
      </group>
      <scroller left={0} right={0} top={806} bottom={0} scrollPolicyX="off" bounces={false}>
        <group>
          <group left={0} right={0} height={0}>
            <image source="shelf_png" fillMode="repeat" left={0} right={0} height={SHELF * 8} />
          </group>
          <list
            id="eProductList"
            itemRenderer="NewBusinessRecommendList"
            width={672}
            horizontalCenter={0}
            layout={{ type: 'tile', requestedColumnCount: 4 }}
          />
        </group>
      </scroller>
      <image id="imgAwning" fillMode="repeat" left={0} right={0} top={0} height={130} />
      <rect fill={color.white} alpha={0.5} left={0} right={0} top={-size.stage.notch} height={size.stage.notch} />
      <label id="labTitle" style="title" horizontalCenter={0} top={26} />
      <button id="btnClose" skinName="CloseBtnSkin" right={12} top={12} />
    </group>
  </skin>,
);
