import { color, FULL, size, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { BEYOND } from '#skins/rooms';

const A = 'assets/ui/places/course/';
const COLUMN = { width: 720, horizontalCenter: 0 };
/** The page begins below the flaps and ends above the foot. */
const [FLAPS, PAGE, FOOT] = [482, 554, 112];

/** A girl at the board, who wears what can be earned: all of her opens it. */
const Girl = ({ number, left }: { number: 1 | 2; left: number }) => (
  <group id={`btnSuit${number}`} left={left} top={250} width={196} height={220} touchEnabled touchChildren={false}>
    <group left={14} bottom={2} width={168} height={44}>
      <rect fill={color.plum[900]} alpha={0.78} radius={22} {...FULL} />
      <label id={`labSuit${number}`} size={22} bold textColor={color.white} left={20} verticalCenter={-1} />
      <image source="kit_json.glyph_eye_w" width={28} height={28} right={14} verticalCenter={0} />
    </group>
  </group>
);

/** The sash, the board and the desk lie under the line with the window's own cloths. */
skin(
  'PassCheckPanelSkin',
  <skin>
    <image source={`${A}classroom.jpg`} horizontalCenter={0} top={BEYOND} />
    <component
      id="viewStack"
      class="ViewStackEx"
      left={0}
      right={0}
      top={PAGE}
      bottom={FOOT}
      elementsContent={['PassCheckTaskPanel', 'PassCheckRewardPanel'].map(t => ({
        t,
        percentWidth: 100,
        percentHeight: 100,
      }))}
    />
    <group {...COLUMN} top={0} height={PAGE + 4} touchEnabled={false}>
      <Girl number={1} left={10} />
      <Girl number={2} left={514} />
      <group left={210} top={256} width={300} height={190} touchEnabled={false}>
        <label id="labLevel" size={34} bold textColor={color.white} horizontalCenter={0} top={4} />
        <group horizontalCenter={0} top={54} width={264} height={24}>
          <component
            id="progress"
            class="CountProgressBar"
            skinName="ProgressBarExSkin"
            bgSoure="kit_json.bar_track"
            thumbSoure="kit_json.bar_gold"
            width={264}
          />
          <component id="mcProgressEff1" class="BarGlow" width={80} height={80} y={-28} />
        </group>
        <label id="labPro" size={22} bold textColor={color.white} horizontalCenter={0} top={86} />
        <label id="labDay" size={22} bold textColor="#FFE9B8" horizontalCenter={0} top={118} />
        <label id="labBoard" size={20} textColor={color.white} alpha={0.8} horizontalCenter={0} top={156} />
      </group>
      <component id="tabBar" class="ScrollTabBar" left={0} width={720} top={FLAPS} height={76} />
    </group>
    <group id="grpPassShop" right={16} top={72} width={216} height={64} touchEnabled>
      <image source="kit_json.btn_plain_s" {...FULL} />
      <image source="assets/icon/item/courseCoin.png" width={40} height={40} left={16} verticalCenter={0} />
      <label style="label" bold text="课程充电站" left={64} verticalCenter={-1} />
    </group>
    <group left={0} right={0} bottom={0} height={FOOT}>
      <image source="kit_json.foot" {...FULL} bottom={-size.stage.notch} touchEnabled />
      <group horizontalCenter={0} top={12} layout={{ type: 'horizontal', gap: 16 }}>
        <Btn id="btnBuy" kind="reward" label="解锁进阶课程" width={304} height={88} />
        <Btn id="btnFastUpgrade" kind="reward" label="快速升级" width={304} height={88} />
        <Btn id="btnAllReceive" kind="primary" label="一键领取" width={360} height={88} />
      </group>
    </group>
  </skin>,
);

skin(
  'PassCheckFlapSkin',
  <skin width={360} height={76} states={['up', 'down']}>
    <image source={`${A}flap.png`} {...FULL} when={{ down: { source: `${A}flap_on.png` } }} />
    <label
      id="labelDisplay"
      size={28}
      bold
      textColor={color.white}
      horizontalCenter={0}
      top={20}
      when={{ down: { textColor: color.blush[700] } }}
    />
    <image id="eRedImage" source="commom_json.com_red" width={22} height={22} right={96} top={14} visible={false} />
  </skin>,
);
