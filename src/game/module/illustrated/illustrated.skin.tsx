import type { Emblem } from '#content/art/kit/emblems';
import { color, FULL, role, skin } from '#engine/skin';
import { family } from '#engine/skin/tokens';
import { RoundBtn } from '#skins/buttons';
import { AwningHead, BEYOND, Room } from '#skins/rooms';

const A = 'assets/ui/book/';

/** A bar of the handbook's lilac. */
const Bar = ({ id, ...place }: { id: string; width?: number; left?: number; right?: number; top: number }) => (
  <component
    id={id}
    class="ProgressBarEx"
    skinName="ProgressBarExSkin"
    bgSoure="kit_json.bar_track"
    thumbSoure="kit_json.bar_lilac"
    {...place}
  />
);

skin(
  'IllustratedViewSkin',
  <skin>
    <Room ground={<rect fill="#D3C6EA" {...FULL} />}>
      <scroller left={0} right={0} top={204} bottom={BEYOND}>
        <component
          id="list"
          class="CustomList"
          itemRenderer="IllustratedList"
          layout={{ type: 'tile', horizontalGap: 0, verticalGap: 0, justify: 'gaps' }}
        />
      </scroller>
      <group left={0} right={0} top={104} height={100}>
        <rect fill={color.lilac[100]} {...FULL} />
        <label id="labCollect" style="label" bold textColor={role.text} left={28} top={20} />
        <Bar id="eProgressBar" left={28} right={28} top={54} />
      </group>
      <AwningHead source={`${A}awning.png`} title="套装图鉴" />
    </Room>
  </skin>,
);

skin(
  'IllustratedListSkin',
  <skin width={240} height={384}>
    <image source={`${A}back.jpg`} {...FULL} />
    <group id="container" width={240} height={384}>
      <image id="imgCover" width={208} height={292} left={16} top={22} />
      <group id="grpCount" height={32} right={24} top={266}>
        <rect fill={color.lilac[700]} alpha={0.85} radius={16} {...FULL} />
        <label id="labCount" style="caption" textColor={color.white} left={14} right={14} verticalCenter={-1} />
      </group>
      <image id="imgRed" source="commom_json.com_red" width={24} height={24} right={12} top={14} />
    </group>
    <image source={`${A}lip.png`} left={0} right={0} top={304} height={96} />
    <group left={16} top={312} width={208} height={66}>
      <image id="imgFrame" {...FULL} />
      <image id="imgAttr" width={46} height={46} left={10} top={10} />
      <label id="labName" style="strong" left={66} top={5} maxWidth={136} />
      <component id="starCom" class="StarCom" x={65} y={38} scaleX={0.7} scaleY={0.7} />
    </group>
  </skin>,
);

/** A button as on the main screen: a sign on its plate, with its name. */
const Sign = ({ id, emblem, name, top }: { id: string; emblem: Emblem; name: string; top: number }) => (
  <group id={id} width={96} height={104} right={10} top={top} touchEnabled>
    <image source="kit_json.side" horizontalCenter={0} top={4} />
    <image source={`kit_json.emblem_${emblem}`} width={46} height={46} horizontalCenter={0} top={14} />
    <group horizontalCenter={0} bottom={4} width={84} height={30}>
      <rect fill={color.plum[900]} alpha={0.72} radius={15} {...FULL} />
      <label style="caption" textColor={color.white} text={name} horizontalCenter={0} verticalCenter={-1} />
    </group>
  </group>
);

skin(
  'IllustratedDetailsViewSkin',
  <skin>
    <Room
      ground={
        <>
          <image id="imgGround" width={960} height={1560} horizontalCenter={0} bottom={0} />
          <image id="imgGroundOld" width={960} height={1560} horizontalCenter={0} bottom={0} alpha={0} />
        </>
      }
    >
      <image id="imgTitle" width={720} height={340} horizontalCenter={0} top={60} />
      <group id="grpPage" {...FULL} touchEnabled>
        <group width={0} height={0} horizontalCenter={0} bottom={228} touchEnabled={false} touchChildren={false}>
          <group id="grpHer" scaleX={1.04} scaleY={1.04} />
          <group id="grpHerNext" scaleX={1.04} scaleY={1.04} />
        </group>
      </group>

      <group id="grpSigns" {...FULL} touchEnabled={false}>
        <image id="imgAttr" width={56} height={56} left={36} top={404} />
        <label
          id="labName"
          size={54}
          fontFamily={family.display}
          textColor={color.plum[700]}
          lineSpacing={8}
          left={36}
          top={476}
        />
        <Sign id="btnList" emblem="wardrobe" name="单品" top={400} />
        <Sign id="btnView" emblem="album" name="欣赏" top={512} />
        <image source={`${A}barcode.png`} width={108} height={54} left={36} bottom={226} />
        <RoundBtn id="btnLeft" glyph="back" x={12} y={752} />
        <group right={12} top={752}>
          <RoundBtn id="btnRight" glyph="next" />
        </group>
      </group>

      <group id="grpBottom" left={24} right={24} bottom={28} height={148}>
        <image source="kit_json.glass" {...FULL} touchEnabled />
        <label id="labDone" style="strong" textColor={role.text} left={28} top={24} />
        <component id="starCom" class="StarCom" x={180} y={27} scaleX={0.9} scaleY={0.9} />
        <label
          id="labCount"
          style="label"
          bold
          textColor={role.text}
          left={340}
          width={112}
          textAlign="right"
          top={54}
        />
        <Bar id="eProgressBar" left={28} width={424} top={88} />
        <component id="gift" class="RewardLiheCom" right={42} verticalCenter={0} />
        <image id="imgRed" source="commom_json.com_red" width={24} height={24} right={44} top={16} />
      </group>

      <group id="grpList" width={560} height={640} horizontalCenter={0} y={640} anchorX={280} anchorY={320}>
        <image source="kit_json.card_raised" {...FULL} touchEnabled />
        <scroller id="scroller" left={16} right={16} top={20} bottom={20}>
          <group layout={{ type: 'vertical', gap: 12 }}>
            <group id="grpEffect" width={528} height={232}>
              <label style="label" bold textColor={role.textSoft} text="套装特效" left={12} top={4} />
              <list id="listEffect" itemRenderer="IllustratedDetailsList" left={8} top={40} />
            </group>
            <label style="label" bold textColor={role.textSoft} text="  单品" />
            <list
              id="list"
              width={528}
              itemRenderer="IllustratedDetailsList"
              layout={{ type: 'tile', requestedColumnCount: 3, horizontalGap: 8, verticalGap: 12, paddingLeft: 8 }}
            />
          </group>
        </scroller>
      </group>
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={16} />
    </Room>
  </skin>,
);

skin(
  'IllustratedDetailsListSkin',
  <skin width={164} height={192}>
    <group width={144} height={144} horizontalCenter={0}>
      <group id="grpInfo" {...FULL}>
        <image id="imgGround" {...FULL} />
        <image id="imgIcon" width={112} height={112} horizontalCenter={0} verticalCenter={2} />
        <image id="imgStars" left={9} top={8} />
        <image id="imgAttr" width={34} height={34} left={6} bottom={6} />
        <group id="grpNotGet" height={30} right={6} bottom={8}>
          <rect fill={color.plum[900]} alpha={0.72} radius={15} {...FULL} />
          <label style="caption" textColor={color.white} text="未获得" left={12} right={12} verticalCenter={-1} />
        </group>
      </group>
      <group id="imgToCome" {...FULL}>
        <image source="kit_json.slot_empty" {...FULL} />
        <image source="kit_json.sparkle" width={48} height={48} horizontalCenter={0} verticalCenter={0} />
      </group>
    </group>
    <label id="labName" style="strong" textColor={role.textLong} horizontalCenter={0} top={152} maxWidth={164} />
  </skin>,
);
