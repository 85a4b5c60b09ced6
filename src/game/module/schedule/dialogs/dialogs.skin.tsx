/*
 * Lays out the windows, tiles and time rows of the trip dialogs and registers each under a skin
 * name. View classes set that name as their skinName and reach the parts by id, so an id has to
 * change in both places. LevelLine carries the ids that showLevel writes to, and Tile is the
 * drawing that both trip tiles share. Lists and components name their classes as strings, so
 * renaming a class means searching here as well.
 */
import { color, FULL, role, skin } from '#engine/skin';
import { Bar } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { Answers, Popup } from '#skins/frames';

const A = 'assets/ui/places/trips/';
const WELL = '#FBEBDD';

/** What `showLevel` fills. */
const LevelLine = ({ top, width }: { top: number; width: number }) => (
  <group left={40} top={top} width={width} height={128}>
    <component id="badge" class="ScheduleMainAttr" x={0} y={2} scaleX={0.5} scaleY={0.5} />
    <label id="labAttr" style="label" textColor={role.textLong} left={124} top={14} />
    <label id="labLevel" style="strong" textColor={role.text} right={96} top={10} />
    <label id="labBuff" style="strong" textColor={color.mint[700]} right={8} top={10} />
    <Bar id="bar" left={124} right={8} top={66} />
  </group>
);

/**
 * The same three names that getCurrentState in ScheduleTripList returns; the parts marked with
 * only appear in the state they name.
 */
const STATES = ['normal', 'lock', 'recommend'];
/**
 * Order is depth: selection frame, ground, picture, veil, and the words last so that the veil
 * doesn't darken them. The frame stands out 7 at the left, right and top but ends at 103, inside
 * the 104 of the tile, and so stays clear of a name below. The lock words and the flag follow the
 * state; frame, picture, veil and ongoing group are switched by ScheduleTripList itself.
 */
const Tile = () => (
  <>
    <image id="imgSelected" source="kit_json.slot_on" left={-7} right={-7} top={-7} height={110} visible={false} />
    <rect fill={color.plum[200]} radius={14} width={144} height={104} />
    <image id="imgTrip" width={144} height={104} />
    <rect id="imgDim" fill={color.plum[900]} alpha={0.46} radius={14} width={144} height={104} />
    <label style="label" textColor={color.white} text="未解锁" width={144} textAlign="center" top={36} only="lock" />
    <group id="grpOngoing" width={144} height={104}>
      <label style="label" bold textColor={color.white} text="行程中" width={144} textAlign="center" top={36} />
    </group>
    <group left={-6} top={-8} width={56} height={36} only="recommend">
      <image source="kit_json.flag_hot" width={56} height={36} />
      <label style="caption" bold textColor={color.white} text="推荐" width={56} textAlign="center" top={4} />
    </group>
  </>
);

// The tile without a name, as the windows for an ongoing and a finished trip use it; they write
// the name in a label of their own.
skin(
  'ScheduleTripListSkin',
  <skin width={144} height={104} states={STATES}>
    <Tile />
  </skin>,
);
// Adds 36 to the height of the tile for the name, which starts at 110, just below the picture's
// edge at 104.
skin(
  'ScheduleTripList1Skin',
  <skin width={144} height={140} states={STATES}>
    <Tile />
    <label id="labName" style="caption" textColor={role.text} width={144} textAlign="center" top={110} />
  </skin>,
);

// Four tiles of 144, three gaps of 10 and the left padding of 14 take 620 across. The padding also
// leaves room for the selection frame and the flag, which stick out of a tile by up to 8. The
// cover is transparent but takes touches once visible; it comes after the trip list and before the
// time group, so it blocks the first and leaves the second in reach. The time group hangs from its
// bottom edge and so grows upwards. The arrow is anchored at its centre, so it can turn in place.
skin(
  'ScheduleAddTipsViewSkin',
  <skin>
    <Popup height={970} width={672}>
      <scroller left={26} right={18} top={124} height={314}>
        <list
          id="list"
          itemRenderer="ScheduleTripList1"
          layout={{
            type: 'tile',
            requestedColumnCount: 4,
            horizontalGap: 10,
            verticalGap: 12,
            paddingLeft: 14,
            paddingTop: 12,
          }}
        />
      </scroller>
      <group left={40} right={40} top={460} height={124}>
        <rect fill={WELL} radius={20} {...FULL} />
        <image id="imgTrip" width={144} height={104} left={12} top={10} />
        <label id="labName" style="strong" textColor={role.text} left={176} top={26} />
        <label id="labCost" style="label" textColor={role.textSoft} left={176} top={68} />
      </group>
      <LevelLine top={592} width={600} />
      <rect id="cover" alpha={0} {...FULL} touchEnabled visible={false} />
      <group id="grpTime" left={40} right={40} bottom={148} height={88}>
        <image source="kit_json.card" {...FULL} />
        <list
          id="listTime"
          itemRenderer="ScheduleAddTimeList"
          left={8}
          right={72}
          top={8}
          layout={{ type: 'vertical', gap: 0, horizontalAlign: 'justify' }}
        />
        <group id="btnTime" right={0} bottom={0} width={80} height={88}>
          <group horizontalCenter={0} verticalCenter={0} width={32} height={32}>
            <image
              id="imgArrow"
              source="kit_json.glyph_down"
              width={32}
              height={32}
              x={16}
              y={16}
              anchorX={16}
              anchorY={16}
            />
          </group>
        </group>
      </group>
      <Answers no={['btnBack', '取消']} yes={['btnOk', '出发']} />
    </Popup>
  </skin>,
);

// A row of 72 with 8 above and 8 below fills the 88 of the closed time group. The lock group comes
// last, so its veil lies over the texts. The lock takes up the space from 14 to 54 at the right,
// and the experience, held at 64, stays clear of it.
skin(
  'ScheduleAddTimeListSkin',
  <skin width={520} height={72}>
    <image id="imgSelected" source="kit_json.card_on" left={0} right={0} top={2} bottom={2} visible={false} />
    <label id="labTime" style="strong" textColor={role.text} left={24} verticalCenter={0} />
    <label id="labExp" style="label" textColor={color.mint[700]} right={64} verticalCenter={0} />
    <group id="grpLock" {...FULL}>
      <rect fill={color.plum[300]} alpha={0.5} radius={16} left={0} right={0} top={4} bottom={4} />
      <image source="kit_json.lock" width={40} height={40} right={14} verticalCenter={0} />
    </group>
  </skin>,
);

// The name keeps 20 below the tile, which ends at 140 + 104 = 244.
skin(
  'ScheduleExistTipsViewSkin',
  <skin>
    <Popup height={520}>
      <component id="tile" class="ScheduleTripList" horizontalCenter={0} top={140} />
      <label id="labName" style="strong" textColor={role.text} horizontalCenter={0} top={264} />
      <label style="body" textColor={role.textLong} text="你已经在那趟车上了。" horizontalCenter={0} top={314} />
      <Answers yes={['btnOk', '知道了']} />
    </Popup>
  </skin>,
);

// The group around the stamp has no size: it is merely the point on which the stamp's centre lies,
// by its anchor of 100. Scaling from 2 to 1 therefore happens around that point. At rest the stamp
// reaches from 110 to 310, 10 above the level line at 320.
skin(
  'ScheduleFinishTipsViewSkin',
  <skin>
    <Popup height={620} dismiss>
      <component id="tile" class="ScheduleTripList" left={44} top={148} />
      <label id="labName" style="heading" textColor={role.text} left={212} top={146} />
      <label id="labTime" style="label" textColor={role.textSoft} left={212} top={198} />
      <label id="labExp" style="label" textColor={role.textSoft} left={212} top={230} />
      <group right={110} top={210} width={0} height={0}>
        <image id="imgStamp" source={`${A}home.png`} width={200} height={200} x={0} y={0} anchorX={100} anchorY={100} />
      </group>
      <LevelLine top={320} width={540} />
      <Answers yes={['btnOk', '收好']} />
    </Popup>
  </skin>,
);

// Two columns of equal size, one for each way to pay, with the remaining count above its button.
// The buy button and the box have no label here, because open writes the price and the number of
// coupons into them.
skin(
  'ScheduleCountAdViewSkin',
  <skin>
    <Popup height={560}>
      <label
        id="labDis"
        style="body"
        textColor={role.textLong}
        lineSpacing={10}
        textAlign="center"
        left={60}
        right={60}
        top={136}
      />
      <toggle id="cboxAd" skinName="CheckBoxSkin" horizontalCenter={0} top={236} />
      <group left={40} bottom={48} width={260} height={170}>
        <label id="labFree" style="caption" textColor={role.textSoft} horizontalCenter={0} top={40} />
        <Btn id="btnAd" kind="go" label="观看" width={260} bottom={0} />
      </group>
      <group right={40} bottom={48} width={260} height={170}>
        <label id="labPaid" style="caption" textColor={role.textSoft} horizontalCenter={0} top={40} />
        <Btn id="btnBuy" kind="reward" icon="kit_json.emblem_diamond" width={260} bottom={0} />
      </group>
    </Popup>
  </skin>,
);

/**
 * Held 60 from both sides rather than given a width, so the text wraps to whatever popup it stands
 * in.
 */
const Say = ({ text }: { text: string }) => (
  <label style="body" textColor={role.textLong} textAlign="center" text={text} left={60} right={60} top={150} />
);

// The message has no id, so the view can't change it; a different wording belongs here.
skin(
  'ScheduleBuyChallengeTipsViewSkin',
  <skin>
    <Popup height={380}>
      <Say text="今天的车票用完了。明早五点再开。" />
      <Answers yes={['btnOk', '知道了']} />
    </Popup>
  </skin>,
);

// The ids btnBack and btnOk are the ones the view binds: the first just closes, the second runs
// the callback first.
skin(
  'ScheduleTipsViewSkin',
  <skin>
    <Popup height={380}>
      <Say text="这就出发？行李都在门口了。" />
      <Answers no={['btnBack', '取消']} yes={['btnOk', '出发']} />
    </Popup>
  </skin>,
);
