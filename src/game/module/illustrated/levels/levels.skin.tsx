import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { LevelUp, Onward } from '#skins/levelUp';
import { AwningHead, BEYOND, Room } from '#skins/rooms';

const A = 'assets/ui/book/';

/** Shelves of the same news-stand. */
const Shelves = () => (
  <>
    <rect fill="#D3C6EA" {...FULL} />
    {[0, 1, 2, 3].map(i => (
      <image source={`${A}back.jpg`} left={i * 240} top={0} width={240} height={1560} />
    ))}
  </>
);

skin(
  'IllustratedLevelViewSkin',
  <skin>
    <Room ground={<Shelves />}>
      <scroller left={0} right={0} top={112} bottom={BEYOND}>
        <component
          id="list"
          class="CustomList"
          itemRenderer="IllustratedLevelList"
          layout={{ type: 'vertical', gap: 2, horizontalAlign: 'center', paddingTop: 22, paddingBottom: 30 }}
        />
      </scroller>
      <AwningHead source={`${A}awning.png`} title="等级图鉴" />
    </Room>
  </skin>,
);

skin(
  'IllustratedLevelListSkin',
  <skin width={672} height={190}>
    <group id="container" width={672} height={190}>
      <image id="imgGround" {...FULL} />
      <image id="imgSign" width={116} height={116} left={40} top={18} />
      <group left={176} top={16} layout={{ type: 'horizontal', gap: 16, verticalAlign: 'bottom' }}>
        <label id="labTitle" style="heading" textColor={color.plum[900]} />
        <label id="labLevel" style="label" bold textColor={color.plum[700]} />
      </group>
      <group height={36} left={176} top={66}>
        <rect fill={color.white} alpha={0.9} radius={18} {...FULL} />
        <label id="labBuff" style="caption" bold textColor={color.plum[700]} left={16} right={16} verticalCenter={-1} />
      </group>
      <group left={176} top={110} width={380} height={24}>
        <component
          id="bar"
          class="CountProgressBar"
          skinName="ProgressBarExSkin"
          bgSoure="kit_json.bar_track"
          thumbSoure="kit_json.bar_gold"
          width={380}
        />
        <component id="glow" class="BarGlow" width={80} height={80} y={-28} />
        <label
          id="labProgress"
          style="caption"
          bold
          textColor={color.plum[900]}
          horizontalCenter={0}
          verticalCenter={-1}
        />
      </group>
      <group right={22} top={24} height={40}>
        <rect fill={color.plum[900]} alpha={0.5} radius={20} {...FULL} />
        <label id="labCount" style="label" bold textColor={color.white} left={18} right={18} verticalCenter={-1} />
      </group>
      <image id="imgRed" source="commom_json.com_red" width={26} height={26} right={-4} top={-6} />
    </group>
  </skin>,
);

skin(
  'IllustratedLevelTipsViewSkin',
  <skin>
    <Room ground={<Shelves />}>
      <component id="header" class="IllustratedLevelList" horizontalCenter={0} top={134} />
      <scroller left={0} right={0} top={330} bottom={BEYOND}>
        <component
          id="list"
          class="CustomList"
          itemRenderer="IllustratedLevelTipsList"
          layout={{ type: 'vertical', gap: 10, horizontalAlign: 'center', paddingTop: 6, paddingBottom: 30 }}
        />
      </scroller>
      <AwningHead source={`${A}awning.png`} title="等级图鉴" />
    </Room>
  </skin>,
);

skin(
  'IllustratedLevelTipsListSkin',
  <skin width={672} height={164}>
    <group id="container" width={672} height={164}>
      <image source="kit_json.card" {...FULL} />
      <group left={14} top={10} width={112} height={144} clip={{ x: 0, y: 0, width: 112, height: 144 }}>
        <image id="imgCover" width={112} height={157} />
      </group>
      <label id="labName" style="strong" textColor={role.text} left={150} top={20} />
      <component id="starCom" class="StarCom" x={150} y={64} scaleX={0.76} scaleY={0.76} />
      <image id="imgAttr" width={38} height={38} left={148} top={56} />
      <label id="labCount" style="caption" textColor={role.textSoft} left={150} top={98} />
      <component
        id="bar"
        class="ProgressBarEx"
        skinName="ProgressBarExSkin"
        bgSoure="kit_json.bar_track"
        thumbSoure="kit_json.bar_lilac"
        left={150}
        top={126}
        width={290}
        height={18}
      />
      <Btn id="btnCollect" kind="go" size="s" label="收录" right={22} verticalCenter={0} />
      <group
        id="grpDone"
        right={36}
        verticalCenter={0}
        layout={{ type: 'vertical', gap: 4, horizontalAlign: 'center' }}
      >
        <image source="kit_json.tick" width={44} height={44} />
        <label style="label" textColor={color.lilac[700]} text="已收录" />
      </group>
    </group>
  </skin>,
);

/** A line of what the handbook gives: before, and now. */
const Gain = ({ was, is, top }: { was: string; is: string; top: number }) => (
  <group top={top} left={40} right={40} height={64}>
    <label id={was} size={30} textColor="#E9DCF8" left={0} width={360} textAlign="right" top={10} />
    <Onward left={378} top={9} width={84} height={44} />
    <label id={is} size={42} bold textColor={color.white} left={482} top={2} />
  </group>
);

skin(
  'IllustratedLevelUpTipsViewSkin',
  <skin>
    <LevelUp
      kind="handbook"
      thing={
        <group>
          <image id="imgBehind" width={236} height={331} left={176} top={286} rotation={-9} />
          <image id="imgFront" width={260} height={365} left={268} top={254} rotation={5} />
          <image id="imgSign" width={128} height={128} left={430} top={516} />
        </group>
      }
      change={
        <group>
          <Gain was="labOldLevel" is="labLevel" top={36} />
          <Gain was="labOldBuff" is="labBuff" top={120} />
        </group>
      }
    />
  </skin>,
);
