import type { Emblem } from '#content/art/kit/emblems';
import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { RowGround } from '#skins/panels';

const PANEL = { horizontalCenter: 0, width: 720, bottom: 104, height: 374 };
const ROWS = { type: 'vertical', gap: 10, horizontalAlign: 'justify', paddingLeft: 36, paddingRight: 36, paddingTop: 18, paddingBottom: 24 } as const; // biome-ignore format: one layout

/** The sign of a tale, its name and what it brings, on a card that lights up under a finger. */
const Tale = ({ emblem, title }: { emblem: Emblem; title: string }) => (
  <>
    <RowGround />
    <image id="grpEff" source="kit_json.card_on" {...FULL} visible={false} />
    <group left={16} verticalCenter={0} width={72} height={72}>
      <image source="kit_json.disc" {...FULL} />
      <image source={`kit_json.emblem_${emblem}`} width={46} height={46} horizontalCenter={0} verticalCenter={0} />
    </group>
    <label id={title} style="strong" textColor={role.text} left={106} top={20} />
    <group left={106} top={60} height={28}>
      <image source="assets/ui/places/bond/heart.png" width={26} height={26} left={0} top={0} />
      <label id="labNum" style="label" textColor={color.blush[600]} left={32} top={1} />
    </group>
    <group id="grpLove" left={-2} top={-2}>
      <image source="commom_json.com_red" width={22} height={22} />
    </group>
    <group id="grpNew" left={200} top={60} width={52} height={28}>
      <rect fill={color.blush[500]} radius={14} {...FULL} />
      <label style="caption" size={18} textColor={color.white} text="新" horizontalCenter={0} verticalCenter={-1} />
    </group>
  </>
);
const Lock = () => (
  <group id="grpNoGet" {...FULL}>
    <image source="kit_json.card" {...FULL} alpha={0.55} />
    <group right={24} verticalCenter={0} height={40} layout={{ type: 'horizontal', gap: 10, verticalAlign: 'middle' }}>
      <label id="labLock" style="label" textColor={role.textSoft} />
      <image source="kit_json.lock" width={34} height={34} />
    </group>
  </group>
);

skin(
  'FetterLdleTalkPanelSkin',
  <skin>
    <group id="grpPanel" {...PANEL}>
      <scroller {...FULL}>
        <list id="list" itemRenderer="FetterLdleTalkList" layout={ROWS} />
      </scroller>
    </group>
  </skin>,
);

skin(
  'FetterLdleTalkListSkin',
  <skin width={648} height={106}>
    <group id="container" percentWidth={100} height={106}>
      <Tale emblem="friend" title="labTitle" />
      <image
        id="imgOpen"
        source="kit_json.glyph_next"
        width={28}
        height={28}
        right={28}
        verticalCenter={0}
        alpha={0.6}
      />
      <Lock />
    </group>
  </skin>,
);

skin(
  'FetterStoryPanelSkin',
  <skin>
    <group id="grpPanel" {...PANEL}>
      <label id="labTitle" style="strong" textColor={role.textSoft} horizontalCenter={0} top={20} />
      <scroller left={0} right={0} top={50} bottom={0}>
        <list id="list" itemRenderer="FetterStoryList" layout={ROWS} />
      </scroller>
    </group>
  </skin>,
);

skin(
  'FetterStoryListSkin',
  <skin width={648} height={118}>
    <group id="container" percentWidth={100} height={118}>
      <Tale emblem="story" title="eTitleLabel" />
      <Btn id="btnCK" kind="go" size="s" label="查看" width={150} right={20} verticalCenter={0} />
      <Btn id="btnHY" kind="plain" size="s" label="回忆" width={150} right={20} verticalCenter={0} />
      <Lock />
    </group>
  </skin>,
);

const Bubble = ({ his }: { his: boolean }) => (
  <group
    id={his ? 'grpChat1' : 'grpChat2'}
    {...(his ? { left: 24, bottom: 520 } : { right: 24, bottom: 330 })}
    width={440}
    touchEnabled
    touchChildren={false}
  >
    <image source="kit_json.card_raised" {...FULL} />
    <rect fill={his ? color.mint[300] : color.blush[300]} radius={4} left={14} top={22} bottom={22} width={6} />
    <label
      id={his ? 'labChat1' : 'labChat2'}
      style="dialogue"
      textColor={role.text}
      left={38}
      right={26}
      top={26}
      bottom={28}
    />
    <image
      id={his ? 'imgDi2' : 'imgDi1'}
      source="kit_json.sparkle_pink"
      width={26}
      height={26}
      right={14}
      bottom={10}
    />
  </group>
);

skin(
  'DialogueFetterCommonViewSkin',
  <skin>
    <rect alpha={0} {...FULL} touchEnabled />
    <group width={720} horizontalCenter={0} top={0} bottom={0}>
      <Bubble his />
      <Bubble his={false} />
      <group
        id="grpBtn"
        left={40}
        right={40}
        bottom={60}
        layout={{ type: 'vertical', gap: 14, horizontalAlign: 'justify' }}
      >
        <Btn id="btnOne" kind="plain" size="m" />
        <Btn id="btnTwo" kind="plain" size="m" />
        <Btn id="btnThree" kind="plain" size="m" />
      </group>
      <Btn id="btnBack" kind="plain" size="s" label="结束闲聊" width={170} left={20} top={24} />
    </group>
  </skin>,
);
