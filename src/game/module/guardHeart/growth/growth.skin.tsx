import { color, FULL, role, skin } from '#engine/skin';
import { RoundBtn } from '#skins/buttons';
import { Answers, Popup } from '#skins/frames';
import { LevelUp, Onward } from '#skins/levelUp';
import { CARD } from '../cardSize.ts';

skin(
  'GuardHeartFastUpgradeTipsViewSkin',
  <skin>
    <Popup height={640} close={false}>
      <label id="labTarget" style="strong" textColor={role.textLong} horizontalCenter={0} top={140} />
      <RoundBtn id="btnLess" glyph="minus" left={32} top={186} />
      <slider id="slider" skinName="SliderSkin" left={128} right={128} top={186} />
      <RoundBtn id="btnMore" glyph="plus" right={32} top={186} />
      <list
        id="list"
        horizontalCenter={0}
        top={284}
        itemRenderer="GuardHeartFastUpgradeItem"
        layout={{ type: 'horizontal', gap: 36 }}
      />
      <group id="grpPrice" horizontalCenter={0} top={428} height={44}>
        <image id="imgPrice" width={40} height={40} verticalCenter={0} />
        <label id="labPrice" style="strong" textColor={color.plum[900]} left={50} verticalCenter={0} />
      </group>
      <Answers no={['btnBack', '返回']} yes={['btnOk', '升级']} />
    </Popup>
  </skin>,
);

skin(
  'GuardHeartFastUpgradeItemSkin',
  <skin width={120} height={136}>
    <group id="container" {...FULL}>
      <image source="kit_json.slot_1" width={100} height={100} horizontalCenter={0} />
      <image id="imgIcon" width={76} height={76} horizontalCenter={0} top={12} />
      <label id="labCount" style="label" bold textColor={role.textLong} horizontalCenter={0} top={106} />
    </group>
  </skin>,
);

/** A card in the wreath. */
const Memory = () => (
  <component
    id="memory"
    class="MemoryCard"
    x={360 - (CARD.w / 2) * SCALE}
    y={436 - (CARD.h / 2) * SCALE}
    scaleX={SCALE}
    scaleY={SCALE}
  />
);
const SCALE = 0.68;

/** What it adds for a theme: before, and now. */
const Gain = ({ name, theme, left }: { name: string; theme: number; left: number }) => (
  <group left={left} top={104} width={216} height={120}>
    <image source={`dressUpView_json.dressUpView_attr_type_${theme}`} width={56} height={56} left={6} top={20} />
    <label id={`labOld${name}`} size={24} textColor="#E9DCF8" left={74} top={6} />
    <label id={`lab${name}`} size={38} bold textColor={color.white} left={74} top={38} />
  </group>
);

skin(
  'GuardHeartLevelUpTipsViewSkin',
  <skin>
    <LevelUp
      kind="card"
      says="记忆刻印升级了！"
      thing={<Memory />}
      change={
        <group>
          <label id="labOldLevel" size={30} textColor="#E9DCF8" left={0} width={310} textAlign="right" top={26} />
          <Onward left={330} top={24} width={84} height={44} />
          <label id="labLevel" size={44} bold textColor={color.white} left={434} top={16} />
          <Gain name="Charm" theme={1} left={60} />
          <Gain name="Grace" theme={2} left={276} />
          <Gain name="Lively" theme={3} left={492} />
        </group>
      }
    />
  </skin>,
);

skin(
  'GuardHeartSkillUpTipsViewSkin',
  <skin>
    <LevelUp
      kind="card"
      says="技能升级了！"
      thing={<Memory />}
      change={
        <group>
          <label id="labOldBuff" size={28} textColor="#E9DCF8" left={0} width={396} textAlign="right" top={40} />
          <Onward left={416} top={36} width={84} height={44} />
          <label id="labBuff" size={44} bold textColor={color.white} left={520} top={28} />
          <group left={0} top={108} width={396} height={32}>
            <component id="starOld" class="StarCom" right={0} />
          </group>
          <component id="starCom" class="StarCom" x={520} y={108} />
        </group>
      }
    />
  </skin>,
);
