import { color, FULL, role, skin } from '#engine/skin';
import { Btn, SideBtn } from '#skins/buttons';
import { BEYOND, Room } from '#skins/rooms';

const A = 'assets/ui/places/story/';
/** The town and the sky stay where they are: the way comes from behind them. */
const HORIZON = 206;

skin(
  'PlotViewSkin',
  <skin>
    <Room
      ground={
        // Sky and ground go on behind a notch and a bar.
        <group id="grpBeyond">
          <image id="imgBelow" width={720} height={1760} />
          <image id="imgAbove" width={720} height={1760} scaleY={-1} />
        </group>
      }
    >
      {/* The way goes on behind a bar. */}
      <scroller id="eScroller" {...FULL} bottom={BEYOND} scrollPolicyX="off">
        <group>
          <group id="grpGround" includeInLayout={false}>
            <image id="imgBg" width={720} height={1760} />
          </group>
          <group id="eChapterGroup" horizontalCenter={0} width={720} top={0}>
            <group id="grpAhead" width={720}>
              <group id="grpGate" width={720} height={280}>
                <image id="imgAhead" source={`${A}ribbon_next.png`} x={0} y={-60} height={240} />
                <group id="grpTips" left={24} right={24} top={120} height={132}>
                  <image source="kit_json.card_raised" {...FULL} />
                  <label id="labTips1" style="strong" textColor={role.text} left={28} top={26} />
                  <label id="labPro" style="label" textColor={role.textSoft} left={28} top={74} />
                  <Btn id="btnCK" kind="plain" label="去看看" right={24} verticalCenter={0} width={170} />
                  <group id="imgYDC" right={24} verticalCenter={0} width={150} height={48}>
                    <image source="kit_json.tick" width={36} height={36} left={6} verticalCenter={0} />
                    <label style="strong" textColor={color.mint[700]} text="已达成" left={52} verticalCenter={-1} />
                  </group>
                  <Btn id="btnOn" kind="primary" label="下一章" right={24} verticalCenter={0} width={190} />
                </group>
                <group id="eContinuedBtn" horizontalCenter={0} top={130} width={360} height={96}>
                  <image source="kit_json.glass" {...FULL} />
                  <label
                    style="heading"
                    textColor={role.text}
                    text="未完待续"
                    horizontalCenter={0}
                    verticalCenter={0}
                  />
                </group>
              </group>
              <group id="grpBuds" width={720} touchEnabled={false} touchChildren={false} />
            </group>
            <list id="list" width={720} itemRenderer="PlotList" virtual={false} firstOnTop />
          </group>
        </group>
      </scroller>
      <group id="grpHorizon" left={0} top={0} width={720} height={HORIZON} touchEnabled={false}>
        <image id="imgHorizon" width={720} height={1760} />
      </group>

      <component
        id="baseChapter"
        class="PlotChapterList"
        skinName="PlotChapterSignSkin"
        horizontalCenter={0}
        top={92}
        touchEnabled
      />
      <button id="eUpperBtn" skinName="SignArrowSkin" horizontalCenter={-186} top={104} scaleX={-1} />
      <button id="eNextBtn" skinName="SignArrowSkin" horizontalCenter={186} top={104} />

      <button id="eBackBtn" skinName="BackBtnSkin" left={8} top={16} />
      <group id="eGouGroup" left={12} top={110} width={84} height={92} touchEnabled touchChildren={false}>
        <SideBtn emblem="story" label="剧情" left={0} top={0} />
        <image id="eGouImage" source="kit_json.tick" width={34} height={34} right={-2} top={-6} />
      </group>
      <SideBtn id="eRewardBtn" emblem="welfare" right={12} top={110} />
      <SideBtn id="btnChuanson" emblem="wardrobe" label="套装" right={12} top={214} />

      <group id="grpChapters" {...FULL} visible={false}>
        <rect fill={color.plum[900]} alpha={0.58} {...FULL} touchEnabled />
        <scroller id="eChapterScroller" {...FULL} top={80} scrollPolicyX="off">
          <list
            id="eChapterList"
            itemRenderer="PlotChapterList"
            layout={{ type: 'vertical', gap: 8, horizontalAlign: 'center', paddingBottom: 40 }}
          />
        </scroller>
      </group>
    </Room>
  </skin>,
);

skin(
  'SignArrowSkin',
  <skin width={80} height={80} states={['up', 'down', 'disabled']}>
    <image
      source="kit_json.glyph_next_w"
      horizontalCenter={0}
      verticalCenter={0}
      when={{ down: { alpha: 0.6 }, disabled: { alpha: 0.4 } }}
    />
  </skin>,
);

/** The chapter's name, on a bunting between two posts. */
const Sign = () => (
  <>
    <image source={`${A}sign.png`} {...FULL} />
    <group
      horizontalCenter={0}
      top={26}
      height={50}
      layout={{ type: 'horizontal', gap: 14, verticalAlign: 'middle', horizontalAlign: 'center' }}
    >
      <label id="eChapterLabel" size={28} fontFamily="title, syht" textColor={color.white} />
      <label id="eNameLabel" size={30} fontFamily="title, syht" textColor={color.white} />
    </group>
  </>
);

skin(
  'PlotChapterSignSkin',
  <skin width={460} height={120}>
    <Sign />
    <image id="eNextImage" source="kit_json.glyph_next_w" width={22} height={22} x={241} y={80} rotation={90} />
  </skin>,
);

/** The same in the list of all chapters, with what has been played of it. */
skin(
  'PlotChapterListSkin',
  <skin width={460} height={150}>
    <group id="container" width={460} height={150}>
      <group left={0} right={0} top={0} height={120}>
        <Sign />
      </group>
      <group horizontalCenter={0} top={98} height={36} layout={{ type: 'horizontal', verticalAlign: 'middle' }}>
        <group id="grpCount" width={96} height={36}>
          <rect fill={color.white} alpha={0.94} radius={18} {...FULL} />
          <label id="labCount" style="label" bold textColor={role.text} horizontalCenter={0} verticalCenter={-1} />
        </group>
        <group id="grpLock" height={36}>
          <rect fill={color.plum[700]} radius={18} {...FULL} />
          <label id="labLock" style="caption" textColor={color.white} left={18} right={18} verticalCenter={-1} />
        </group>
      </group>
    </group>
  </skin>,
);
