import { color, FULL, role, size, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { Tabs } from '#skins/panels';
import { Room } from '#skins/rooms';
import { CARD } from '../cardSize.ts';
import { SHEET } from './Velvet.ts';

const PAGE = SHEET - 108;

skin(
  'GuardHeartInfoViewSkin',
  <skin>
    <Room ground={<image source="assets/ui/guardHeart/velvet.jpg" horizontalCenter={0} top={0} />}>
      <group id="grpCards" horizontalCenter={0} width={0} height={0}>
        <component id="cardFront" class="MemoryCard" x={-CARD.w / 2} y={-CARD.h / 2} />
        <component id="cardBehind" class="MemoryCard" x={-CARD.w / 2} y={-CARD.h / 2} />
      </group>
      <group id="grpArrows" width={720} height={80} horizontalCenter={0}>
        <RoundBtn id="btnLeft" glyph="back" x={10} />
        <RoundBtn id="btnRight" glyph="next" x={630} />
      </group>

      <group id="grpSheet" left={0} right={0} bottom={0} height={SHEET}>
        <image source="kit_json.sheet" {...FULL} bottom={-size.stage.notch} touchEnabled />
        <group width={720} horizontalCenter={0} top={0} bottom={0}>
          <Tabs id="tabBar" left={24} top={28} width={536} items={['等级', '技能']} />
          <component id="gift" class="RewardLiheCom" right={34} top={4} touchEnabled />
          <image id="imgRed" source="commom_json.com_red" width={26} height={26} right={24} top={6} />
          <component
            id="viewStack"
            class="ViewStackEx"
            width={720}
            height={PAGE}
            bottom={0}
            elementsContent={['GuardHeartLevelPanel', 'GuardHeartSkillPanel'].map(t => ({
              t,
              percentWidth: 100,
              percentHeight: 100,
              touchEnabled: false,
            }))}
          />
        </group>
        <group id="grpCap" horizontalCenter={0} top={-36} height={64} touchEnabled={false} touchChildren={false}>
          <image source="assets/ui/commom/white_tips_bg.png" {...FULL} />
          <label id="labCap" style="label" textColor={role.textLong} left={32} right={32} top={13} />
        </group>
      </group>
      <group id="btnFold" width={80} height={80} right={14} bottom={SHEET + 14} touchEnabled touchChildren={false}>
        <image source="kit_json.round_light" width={64} height={64} horizontalCenter={0} verticalCenter={0} />
        <image
          id="imgFold"
          source="kit_json.glyph_down"
          x={40}
          y={40}
          width={32}
          height={32}
          anchorX={16}
          anchorY={16}
        />
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </Room>
  </skin>,
);

/** What the card adds to an outfit, and how much more with the next level. */
const Value = ({ name, theme, left }: { name: 'Charm' | 'Grace' | 'Lively'; theme: number; left: number }) => (
  <group left={left} top={52} width={216} height={84}>
    <image source="kit_json.well" {...FULL} />
    <image
      source={`dressUpView_json.dressUpView_attr_type_${theme}`}
      width={52}
      height={52}
      left={14}
      verticalCenter={0}
    />
    <label id={`lab${name}`} size={28} bold textColor={color.plum[900]} left={78} verticalCenter={-1} />
    <label id={`labMore${name}`} style="label" bold textColor={color.mint[500]} right={18} verticalCenter={0} />
  </group>
);

skin(
  'GuardHeartLevelPanelSkin',
  <skin width={720} height={PAGE}>
    <Value name="Charm" theme={1} left={24} />
    <Value name="Grace" theme={2} left={252} />
    <Value name="Lively" theme={3} left={480} />
    <group id="grpUp" {...FULL}>
      <label id="labLevel" style="strong" textColor={color.plum[900]} left={32} top={8} />
      <component
        id="bar"
        class="CountProgressBar"
        skinName="ProgressBarExSkin"
        bgSoure="kit_json.bar_track"
        thumbSoure="kit_json.bar_gold"
        x={224}
        y={12}
        width={330}
      />
      <component id="glow" class="BarGlow" width={80} height={80} y={-16} />
      <label
        id="labExp"
        style="caption"
        textColor={color.plum[500]}
        right={32}
        width={120}
        textAlign="right"
        top={14}
      />
      <list
        id="list"
        left={24}
        top={150}
        itemRenderer="GuardHeartMaterialItem"
        layout={{ type: 'horizontal', gap: 12 }}
      />
      <Btn id="btnFastUp" kind="primary" size="l" label="升级" horizontalCenter={0} bottom={20} width={400} />
    </group>
    <group id="grpMax" {...FULL}>
      <label id="labMaxLevel" style="strong" textColor={color.plum[900]} left={32} top={8} />
      <label style="label" textColor={role.textSoft} text="这段回忆已经完整了。" horizontalCenter={0} top={210} />
    </group>
  </skin>,
);

skin(
  'GuardHeartMaterialItemSkin',
  <skin width={216} height={116}>
    <image source="kit_json.well" {...FULL} />
    <image id="imgIcon" width={72} height={72} left={10} top={8} />
    <group height={28} left={12} bottom={8} width={68}>
      <rect fill={color.plum[900]} alpha={0.72} radius={14} {...FULL} />
      <label id="labCount" style="caption" bold textColor={color.white} horizontalCenter={0} verticalCenter={-1} />
    </group>
    <label id="labName" style="label" bold textColor={color.plum[900]} left={90} top={12} maxWidth={118} />
    <label id="labExp" style="caption" textColor={color.mint[700]} left={90} top={44} />
    <group id="grpPrice" left={88} top={72} height={32}>
      <image id="imgPrice" width={30} height={30} verticalCenter={0} />
      <label id="labPrice" style="caption" textColor={role.textSoft} left={34} verticalCenter={0} />
    </group>
  </skin>,
);

const Stars = ({ id }: { id: string }) => <component id={id} class="StarCom" scaleX={0.9} scaleY={0.9} />;

/** What the skill does at a level. */
const Buff = ({ label, stars, tone, left }: { label: string; stars: string; tone: string; left: number }) => (
  <group width={280} left={left} verticalCenter={0} layout={{ type: 'vertical', gap: 4, horizontalAlign: 'center' }}>
    <label id={label} size={32} bold textColor={tone} />
    <Stars id={stars} />
  </group>
);

skin(
  'GuardHeartSkillPanelSkin',
  <skin width={720} height={PAGE}>
    <label id="labPart" style="strong" textColor={color.plum[900]} horizontalCenter={0} top={10} />
    <group id="grpUp" {...FULL}>
      <group left={24} right={24} top={52} height={96}>
        <image source="kit_json.well" {...FULL} />
        <Buff label="labBuff" stars="starCom" tone={color.plum[700]} left={16} />
        <image source="kit_json.glyph_next" width={40} height={40} horizontalCenter={0} verticalCenter={0} />
        <Buff label="labNextBuff" stars="starNext" tone={color.mint[500]} left={376} />
      </group>
      <group
        horizontalCenter={0}
        top={164}
        height={96}
        layout={{ type: 'horizontal', gap: 40, verticalAlign: 'middle' }}
      >
        <group id="grpItem" height={96} touchEnabled touchChildren={false}>
          <image source="kit_json.slot_3" width={96} height={96} />
          <image id="imgItem" width={72} height={72} left={12} top={12} />
          <label id="labItem" style="label" bold textColor={color.plum[900]} left={112} top={18} />
          <label id="labCount" style="label" textColor={role.textSoft} left={112} top={50} />
        </group>
        <group id="grpPrice" height={48}>
          <image id="imgPrice" width={44} height={44} verticalCenter={0} />
          <label id="labPrice" style="strong" textColor={color.plum[900]} left={52} verticalCenter={0} />
        </group>
      </group>
      <Btn id="btnUp" kind="primary" size="l" label="升级" horizontalCenter={0} bottom={20} width={400} />
    </group>
    <group id="grpMax" {...FULL}>
      <group horizontalCenter={0} top={70} layout={{ type: 'vertical', gap: 16, horizontalAlign: 'center' }}>
        <label id="labMaxBuff" size={44} bold textColor={color.mint[500]} />
        <Stars id="starMax" />
        <label style="label" textColor={role.textSoft} text="技能已经满级" />
      </group>
    </group>
  </skin>,
);
