/*
 * Lays out three popups: the question before tokens are spent, the advert offer, and an exchange
 * that shows two items with an arrow between them. Icons and most texts are empty here, since the
 * views fill them through the ids; an id that changes here must change in its view too. The two
 * popups with icons share one bubble, whose back and front pictures enclose whatever is put
 * inside.
 */
import { type Children, role, skin } from '#engine/skin';
import { AdDialog } from '#skins/adDialog';
import { Answers, Popup } from '#skins/frames';

const A = 'assets/ui/places/wish/';

/** What it is about floats in a bubble of the pool. */
const InBubble = ({ children, size = 156 }: { children: Children; size?: number }) => (
  <group width={size} height={size}>
    <image source={`${A}bubble_back.png`} width={size} height={size} />
    {children}
    <image source={`${A}bubble_front.png`} width={size} height={size} />
  </group>
);
/**
 * For things that lie on top of each other, such as the tick over its empty box.
 */
const middle = { horizontalCenter: 0, verticalCenter: 0 };

// The tick starts hidden, so the answer is no until the player taps. With touchChildren off, a tap
// on the box or on its words reaches grpGou itself, where the view listens. The `{0}` in labHasNum
// has to stay, as the view puts the number of tokens there.
skin(
  'UseItemWishSkin',
  <skin>
    <Popup close={false}>
      <group
        left={40}
        right={40}
        top={132}
        bottom={164}
        layout={{ type: 'vertical', gap: 14, horizontalAlign: 'center' }}
      >
        <InBubble>
          <image id="imgIcon" width={104} height={104} {...middle} />
        </InBubble>
        <label id="labUseMoney" style="body" textColor={role.text} />
        <label id="labHasNum" style="caption" textColor={role.textSoft} text="（手里有{0}张）" />
        <group id="grpGou" height={80} touchChildren={false}>
          <group left={0} top={0} bottom={0} width={64}>
            <image source="kit_json.check_off" {...middle} />
            <image id="imgGou" source="kit_json.check_on" {...middle} visible={false} />
          </group>
          <label style="label" textColor={role.textLong} text="先别问了，直接许" left={64} verticalCenter={0} />
        </group>
      </group>
      <Answers no={['btnCancel', '取消']} yes={['btnOk', '许愿']} />
      <button id="eBackBtn" skinName="CloseBtnSkin" right={-22} top={-22} />
    </Popup>
  </skin>,
);

// The state names are the strings that WishAdPanel assigns to currentState. Both labels start
// without text; the panel fills them only when nothing is left.
skin(
  'WishAdSkin',
  <skin states={['readAd', 'notCount']}>
    <AdDialog>
      <label id="labTips" style="body" textColor={role.text} />
      <label id="labCount" style="label" textColor={role.textSoft} />
    </AdDialog>
  </skin>,
);

/** So much of the one for as much of the other. */
const Coins = ({ i }: { i: 1 | 2 }) => (
  <group width={196} layout={{ type: 'vertical', gap: 10, horizontalAlign: 'center' }}>
    <InBubble size={124}>
      <image id={`imgIcon${i}`} width={72} height={72} {...middle} />
    </InBubble>
    <label id={`eTips${i}`} style="label" textColor={role.textLong} />
  </group>
);

// Each Coins builds its ids from `i`, giving imgIcon1 with eTips1 and imgIcon2 with eTips2, so the
// two numbers must differ.
skin(
  'DiamondTipsViewSkin',
  <skin>
    <Popup dismiss>
      <group
        left={40}
        right={40}
        top={132}
        bottom={164}
        layout={{ type: 'vertical', gap: 18, horizontalAlign: 'center' }}
      >
        <label id="eTips" style="body" textColor={role.text} />
        <group layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
          <Coins i={1} />
          <image source="kit_json.glyph_next" />
          <Coins i={2} />
        </group>
      </group>
      <Answers no={['eTwoBtn', '取 消']} yes={['eOneBtn', '兑 换']} />
    </Popup>
  </skin>,
);
