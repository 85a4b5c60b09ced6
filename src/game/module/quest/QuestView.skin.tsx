import { color, FULL, role, skin } from '#engine/skin';
import { Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

const A = 'assets/ui/places/goals/';

/** The journal: a page for each goal, with a photograph of the place to which it leads. */
skin(
  'QuestViewSkin',
  <skin>
    <component id="touchBg" class="Shade" />
    <group id="grpCard" width={672} height={950} horizontalCenter={0} verticalCenter={0}>
      <image source={`${A}binder.png`} left={-14} top={-6} width={700} height={990} touchEnabled />
      <group id="grpPage" left={58} top={22} width={620} height={930}>
        <image source={`${A}page.png`} {...FULL} />
        <label id="labTitle" style="title" textColor={role.text} left={64} top={26} />
        <image id="imgPhoto" left={62} top={104} width={304} height={336} rotation={-3} />
        <image source={`${A}clip.png`} left={180} top={70} width={44} height={80} />
        <image id="imgStamp" source={`${A}stamp.png`} x={212} y={284} width={150} height={150} />

        <group left={370} top={112} width={200} height={46} rotation={-2}>
          <image source={`${A}tape.png`} {...FULL} />
          <label id="labNumber" style="body" bold textColor={color.white} horizontalCenter={-2} verticalCenter={-1} />
        </group>
        <label id="labName" style="heading" textColor={role.text} left={374} top={184} width={196} />
        <label id="labDes" style="body" textColor={role.textLong} left={374} top={240} width={196} lineSpacing={8} />

        <label id="labProgress" style="label" textColor={role.textLong} left={64} top={462} />
        <component
          id="eProgress"
          class="ProgressBarEx"
          skinName="ProgressBarExSkin"
          bgSoure="kit_json.bar_track"
          thumbSoure="kit_json.bar_blush"
          left={64}
          top={500}
          width={490}
          height={24}
          slideDuration={0}
        />
        <list
          id="listAwards"
          itemRenderer="SlotItemName"
          left={64}
          top={560}
          layout={{ type: 'horizontal', gap: 14 }}
        />
        <group horizontalCenter={0} top={734} width={380} height={132}>
          <image id="imgShine" source={`${A}shimmer.png`} {...FULL} touchEnabled={false} />
          <group id="grpReceive" width={300} height={96} horizontalCenter={0} verticalCenter={0}>
            <Btn id="btnReceive" kind="primary" size="l" label="领取" {...FULL} />
          </group>
          <Btn id="btnGo" kind="go" size="l" label="前往" width={300} horizontalCenter={0} verticalCenter={0} />
        </group>
        <image source={`${A}stickers.png`} left={452} top={806} width={132} height={97} touchEnabled={false} />
      </group>
      {[70, 262, 454, 646, 838].map(y => (
        <image source={`${A}rings.png`} left={14} top={y} width={84} height={40} touchEnabled={false} />
      ))}
      <button id="btnClose" skinName="CloseBtnSkin" right={-14} top={-30} />
    </group>
  </skin>,
);

/** A bookmark slides out of the left edge. */
skin(
  'QuestNewTipsViewSkin',
  <skin touchEnabled={false} touchChildren={false}>
    <group id="grpTips" left={0} bottom={304} width={312} height={108}>
      <image source={`${A}bookmark.png`} {...FULL} />
      <Clip id="mcEff" effectSource="eff_goal" x={4} y={-2} width={96} height={96} playCount={1} />
      <label id="labTips" style="button" textColor={color.white} left={96} top={28} />
    </group>
  </skin>,
);

skin(
  'QuestionnaireTipsViewSkin',
  <skin>
    <Popup height={440} dismiss>
      <image source="kit_json.emblem_mail" width={96} height={96} horizontalCenter={0} top={128} />
      <label
        style="body"
        textColor={role.textLong}
        text="小城想听听你的想法，三分钟就好。"
        horizontalCenter={0}
        top={240}
      />
      <Btn id="btnOk" kind="primary" label="去填写" width={260} horizontalCenter={0} bottom={48} />
    </Popup>
  </skin>,
);
