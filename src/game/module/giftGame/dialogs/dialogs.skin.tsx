/*
 * Registers the skins of the game's dialogs by name, from the bomb's question to a row of the
 * bonus list. A view picks its skin through skinName and reaches the parts by their ids, so names,
 * ids and states have to agree on both sides. Crew and Gifts are pieces used more than once.
 * Within a skin the order matters: what comes later is drawn over what comes before.
 */
import { color, FULL, role, skin } from '#engine/skin';
import { AdDialog } from '#skins/adDialog';
import { Clip } from '#skins/bars';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';
import { Panel } from '#skins/panels';

const A = 'assets/ui/places/gift-game/';
const TAN = '#8A3A1C';

/** The four look over the edge at what she has: they stand behind it, and their paws lie on it. */
const Crew = ({ part, top }: { part: '' | '_paws'; top: number }) => (
  <group horizontalCenter={0} top={top} width={540} height={10} touchEnabled={false} touchChildren={false}>
    {['panda', 'rabbit', 'peacock', 'fox'].map((who, i) => {
      // Bodies and paws share a step of 131 and nearly the same middle: the first body runs from
      // -2 and is 150 wide, middle 73; its paws start at 25 and are 97 wide, middle 73.5. Change
      // one and the other has to follow. A body reaches from -113 to 20, so its lowest 20 lie
      // below the edge, where the panel hides them.
      const place = part
        ? { width: 97, height: 26, left: i * 131 + 25, top: -12 }
        : { width: 150, height: 133, left: i * 131 - 2, top: -113 };
      return <image source={`${A}crew/${who}${part}.png`} {...place} />;
    })}
  </group>
);

/** What a run has brought, on linen like her sack's. */
const Gifts = ({ top, height }: { top: number; height: number }) => (
  <Panel kind="well" left={40} right={40} top={top} height={height}>
    <scroller left={12} right={12} top={10} bottom={10} scrollPolicyX="off">
      <list
        id="list"
        itemRenderer="SlotItemHaveCount"
        layout={{ type: 'tile', requestedColumnCount: 4, horizontalGap: 10, verticalGap: 10 }}
      />
    </scroller>
  </Panel>
);

// The emblem sits in the middle of the disc by its numbers: 20 above, 72 of its own and 20 below
// make 112.
skin(
  'miniGameAdCouponViewSkin',
  <skin>
    <AdDialog
      countTail={<image source="kit_json.emblem_energy" width={32} height={32} />}
      note={<label id="labDis2" style="label" textColor={role.textSoft} text="加上去的体力上限，一直都在" />}
    >
      <group width={160} height={112}>
        <image source="kit_json.disc" width={112} height={112} horizontalCenter={0} />
        <image source="kit_json.emblem_energy" width={72} height={72} horizontalCenter={0} top={20} />
      </group>
    </AdDialog>
  </skin>,
);

/** The bomb takes taps too: its fuse can be cut. */
skin(
  'GiftGameFuseSkin',
  <skin width={176} height={176} states={['up', 'down', 'disabled']}>
    <image source="kit_json.disc" {...FULL} />
    <image id="iconDisplay" width={36} height={36} right={14} bottom={14} />
  </skin>,
);

// The bomb's picture and the seconds lie over btnBomb and take no touches, so that a tap on them
// still reaches the button. The seconds start at alpha 0 and the warning starts hidden; code has
// to bring them up. The blast comes last, to cover the whole dialog. At four times its 160 it is
// 640 high, so from -116 its middle falls at 204, close to the bomb's own at 116 + 4 + 79 = 199.
skin(
  'GiftMiniGameAdSkin',
  <skin states={['state1', 'state2']}>
    <Popup height={820} title="拆到炸弹了" close={false}>
      <group horizontalCenter={0} top={116} width={300} height={176}>
        <button id="btnBomb" skinName="GiftGameFuseSkin" horizontalCenter={0} />
        <image
          id="imgBomb"
          source={`${A}bomb.png`}
          width={150}
          height={158}
          horizontalCenter={0}
          top={4}
          touchEnabled={false}
        />
        <Clip
          id="mcFuse"
          effectSource="giftEff/eff_gift_lgnite"
          left={176}
          top={-4}
          width={50}
          height={50}
          scaleX={1.4}
          scaleY={1.4}
        />
        <label
          id="labSeconds"
          size={96}
          bold
          stroke={6}
          strokeColor={TAN}
          textColor="#FFE06A"
          x={150}
          y={92}
          alpha={0}
          touchEnabled={false}
        />
      </group>
      <group id="grpWarning" horizontalCenter={0} top={286} height={40} visible={false}>
        <rect fill={color.blush[600]} radius={20} {...FULL} />
        <label id="labWarning" style="strong" textColor={color.white} left={22} right={22} verticalCenter={-1} />
      </group>
      <label style="strong" textColor={role.text} text="再选一次，不然这些全没了" horizontalCenter={0} top={338} />
      <label id="labTimes" style="label" textColor={role.textSoft} horizontalCenter={0} top={376} />
      <Gifts top={416} height={156} />
      <group horizontalCenter={0} top={582} height={80} layout={{ type: 'vertical', horizontalAlign: 'center' }}>
        <toggle id="cboxAd" skinName="AdCheckSkin" />
        <Panel id="grpItem" kind="well" width={420} height={80}>
          <image id="imgIcon" width={60} height={60} left={20} verticalCenter={0} />
          <label id="labName" style="label" bold left={94} top={12} />
          <label id="labCount" style="caption" textColor={role.textSoft} left={94} top={44} />
          <label id="labCost" style="strong" right={28} verticalCenter={0} />
        </Panel>
      </group>
      <Btn id="btnCancel" kind="plain" label="算了" left={40} bottom={42} width={260} />
      <button id="btnAgain" skinName="ComPlayBtnSkin" label="再选一次" right={40} bottom={42} width={260} />
      {/* The bomb is in its middle. */}
      <Clip id="mcBlast" horizontalCenter={0} top={-116} width={160} height={160} scaleX={4} scaleY={4} />
    </Popup>
  </skin>,
);

// Its states carry the names of EndState, which open() sets as currentState. The order of Crew,
// Gifts, Crew makes the picture: bodies, then the panel over them, then the paws over the panel,
// all from the same top of 306, so the three must move together. For 'outBySelf' two buttons take
// the place of btnClose, and for 'boom' that button only changes its label. labNone lies over the
// panel and is switched by the view when the list is empty.
skin(
  'openGiftMiniGameExitSkin',
  <skin states={['outBySelf', 'endOut', 'boom', 'tongGuan']}>
    <Popup height={800} title="拆拆礼物" close={false}>
      <label
        id="labTitle"
        style="heading"
        textColor={role.text}
        horizontalCenter={0}
        top={128}
        maxWidth={540}
        textAlign="center"
      />
      <Crew part="" top={306} />
      <Gifts top={306} height={296} />
      <Crew part="_paws" top={306} />
      <label id="labNone" style="body" textColor={role.textSoft} text="口袋还空着" horizontalCenter={0} top={436} />
      <group only="outBySelf" left={0} right={0} bottom={48} height={132}>
        <label style="label" textColor={role.textSoft} text="现在走，这些都是你的" horizontalCenter={0} top={0} />
        <Btn id="btnReturn" kind="plain" label="再拆一关" left={40} bottom={0} width={260} />
        <Btn id="btnLeave" kind="primary" label="收好走人" right={40} bottom={0} width={260} />
      </group>
      <group id="grpBoom" only="boom" left={0} right={0} bottom={140} height={40}>
        <label style="label" textColor={role.textSoft} text="四个卖家都说：不是我。" horizontalCenter={0} top={4} />
      </group>
      <Btn
        id="btnClose"
        kind="primary"
        label="收下"
        horizontalCenter={0}
        bottom={48}
        width={300}
        when={{ outBySelf: { visible: false }, boom: { label: '再来' } }}
      />
    </Popup>
  </skin>,
);

// The number stands in a label of its own between two fixed words, and the horizontal layout
// closes up around it, whatever its width. The list names its row class by a string, so renaming
// GiftOpenBigGiftItem means changing it here too.
skin(
  'openGiftMiniGameBigGiftSkin',
  <skin>
    <Popup height={760} title="大礼盒" dismiss>
      <group horizontalCenter={0} top={122} layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}>
        <label style="label" textColor={role.textSoft} text="这一趟过了" />
        <label id="labPassed" style="strong" textColor={color.blush[600]} />
        <label style="label" textColor={role.textSoft} text="关" />
      </group>
      <scroller left={24} right={24} top={166} bottom={40} scrollPolicyX="off">
        <list id="list" itemRenderer="GiftOpenBigGiftItem" layout={{ type: 'vertical' }} />
      </scroller>
    </Popup>
  </skin>,
);

/**
 * The middle of the line, from the row's left. The strokes are 6 wide and start 3 before it, the
 * picture is 60 wide and starts 30 before it, so both stay centred on 34.
 */
const LINE = 34;
// Both halves of the line meet at 90, the middle of the row's 180, behind the picture that covers
// 60 to 120; a row at either end can thus hide one half without a visible stump. The states are
// the two strings that getCurrentState returns: 'unable' dims the picture, 'get' adds the tick and
// colours the floor.
skin(
  'bigGiftItemSkin',
  <skin width={572} height={180} states={['unable', 'get']}>
    <rect id="imgUp" fill="#F3C07A" left={LINE - 3} top={0} width={6} height={90} />
    <rect id="imgDown" fill="#F3C07A" left={LINE - 3} top={90} width={6} height={90} />
    <group left={LINE - 30} top={60} width={60} height={60}>
      <image source={`${A}bonus.png`} {...FULL} when={{ unable: { alpha: 0.6 } }} />
      <image source="kit_json.tick" width={30} height={30} right={-4} bottom={-2} only="get" />
    </group>
    <Panel kind="well" left={84} right={0} top={8} bottom={8}>
      <label
        id="labFloor"
        style="label"
        bold
        textColor={role.textSoft}
        left={20}
        top={12}
        when={{ get: { textColor: color.mint[900] } }}
      />
      <list
        id="listAwards"
        itemRenderer="SlotItemOpenGift"
        left={20}
        top={48}
        layout={{ type: 'horizontal', gap: 14 }}
      />
    </Panel>
  </skin>,
);
