import { color, FULL, role, size, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { BEYOND, Panorama } from '#skins/rooms';

const A = 'assets/ui/places/quilt/';
/** From one patch to the next; the quilt's hem is 16 high. */
const [PATCH, LINE, HEM] = [{ width: 156, height: 134 }, 142, 16];
/** The needle of today's patch reaches beyond the hem. */
const ABOVE = 12;

/** The garden begins at the upper edge of every screen, and is high enough for the highest. */
const GARDEN = size.stage.maxH + size.stage.beyond;

/** The quilt hangs below the cloths of the window, and goes on to the screen's edge. */
skin(
  'SignInPanelSkin',
  <skin>
    <group left={0} right={0} top={BEYOND} height={GARDEN}>
      <Panorama source={`${A}garden.jpg`} height={GARDEN} />
    </group>
    <group width={720} horizontalCenter={0} top={0} bottom={0}>
      <image source={`${A}basket.png`} width={300} height={210} left={380} top={1320} />
      <scroller id="scroller" left={0} width={720} top={242 - ABOVE} bottom={-size.stage.notch}>
        <group>
          <list
            id="listLine"
            itemRenderer="SignInLineList"
            virtual={false}
            left={6}
            layout={{ type: 'vertical', gap: 0, paddingTop: ABOVE + HEM, paddingBottom: HEM + size.stage.notch }}
          />
          <list
            id="list"
            itemRenderer="SignInItemList"
            virtual={false}
            left={33}
            layout={{
              type: 'tile',
              requestedColumnCount: 4,
              horizontalGap: 12,
              verticalGap: LINE - PATCH.height,
              paddingTop: ABOVE + HEM + 4,
            }}
          />
        </group>
      </scroller>
      <group right={20} top={82} height={44}>
        <rect fill={color.white} alpha={0.9} radius={22} {...FULL} />
        <label id="labCount" style="label" bold textColor={role.text} left={20} right={20} verticalCenter={-1} />
      </group>
    </group>
  </skin>,
);

skin(
  'SignInLineListSkin',
  <skin width={708} height={LINE} states={['first', 'middle', 'last']}>
    <image source={`${A}line_first.png`} top={-HEM} only="first" />
    <image source={`${A}line_middle.png`} only="middle" />
    <image source={`${A}line_last.png`} only="last" />
  </skin>,
);

const linen = { left: -16, top: -16, width: 188, height: 166 };
skin(
  'SignInItemListSkin',
  <skin {...PATCH} states={['normal', 'lit', 'signed']}>
    <image source={`${A}linen.png`} {...linen} when={{ lit: { source: `${A}today.png` } }} />
    <image id="imgPatch" {...PATCH} height={138} only="signed" />
    <component
      id="slot"
      class="SlotItem"
      skinName="SignInSlotSkin"
      horizontalCenter={0}
      top={17}
      when={{ signed: { alpha: 0.55 } }}
    />
    <component id="stars" class="StarCom" horizontalCenter={0} top={78} scaleX={0.6} scaleY={0.6} />
    <group id="grpCount" right={14} top={70} height={28}>
      <rect fill={color.white} alpha={0.9} radius={14} {...FULL} />
      <label id="labCount" size={20} bold textColor={role.text} left={8} right={8} verticalCenter={-1} />
    </group>
    <group left={10} top={10} width={36} height={30}>
      <rect fill="#6485D9" radius={9} {...FULL} when={{ signed: { fill: color.white, alpha: 0.9 } }} />
      <label
        id="labDay"
        size={20}
        bold
        textColor={color.white}
        horizontalCenter={0}
        top={2}
        when={{ signed: { textColor: '#3A55A8' } }}
      />
    </group>
    <group id="grpMakeUp" left={3} top={44} width={48} height={28}>
      <rect fill={color.blush[600]} radius={9} {...FULL} />
      <label size={20} bold textColor={color.white} text="补签" horizontalCenter={0} verticalCenter={-1} />
    </group>
    <label
      id="labName"
      size={20}
      bold
      textColor={role.text}
      maxWidth={146}
      horizontalCenter={0}
      top={102}
      when={{ signed: { bold: false, textColor: role.textLong } }}
    />
    <image source={`${A}tick.png`} width={48} height={48} right={16} top={52} only="signed" />
    {/* Below the needle, where that is. */}
    <image id="imgDouble" width={44} height={39} right={6} top={3} when={{ lit: { top: 31 } }} />
    <Clip id="mcToday" effectSource="today_patch" {...linen} />
    <image id="imgNeedle" source={`${A}needle.png`} width={74} height={74} x={98} y={-26} />
    <image id="imgRed" source="commom_json.com_red" left={-8} top={-8} />
  </skin>,
);

skin(
  'SignInSlotSkin',
  <skin width={68} height={68}>
    <image id="imgIcon" {...FULL} />
  </skin>,
);
