import type { Label } from '#engine';
import { type Children, color, FULL, role, skin } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';
import { AdDialog } from '#skins/adDialog';
import { Btn, type ButtonKind } from '#skins/buttons';
import { BEYOND } from '#skins/rooms';
import { CabinetRoom } from '../cabinet.tsx';

const A = 'assets/ui/places/donate/';
/** From the lower edge: the counter, on which the jar stands. */
const COUNTER = 588;
const FUND = 'assets/icon/item/guildFund.png';

/** The counter before the cabinet of buttons, with the guild's jar on it. */
function Counter({
  title,
  jarRight,
  behind,
  children,
}: {
  title: string;
  jarRight: number;
  behind?: Children;
  children: Children;
}) {
  return (
    <CabinetRoom title={title}>
      <group width={720} height={1280} horizontalCenter={0} bottom={0}>
        <image source={`${A}spot.png`} width={620} height={620} right={jarRight - 110} top={160} />
        {behind}
      </group>
      <image source={`${A}stone.png`} left={0} right={0} bottom={BEYOND} height={COUNTER + 16 - BEYOND} />
      <group width={720} height={1280} horizontalCenter={0} bottom={0}>
        <group right={jarRight} bottom={COUNTER - 24} width={320} height={412}>
          <image id="imgJar" {...FULL} />
          <group left={38} bottom={88} width={244} height={112}>
            <image source={`${A}label.png`} {...FULL} />
            <label style="caption" textColor={role.textSoft} text="联盟当前资金" horizontalCenter={0} top={26} />
            <label id="labFunds" size={32} bold textColor={role.text} horizontalCenter={0} top={52} />
          </group>
        </group>
        {children}
      </group>
    </CabinetRoom>
  );
}

/** A kind of donation: its parts are numbered. */
function Kind({ kind, card, button, icon }: { kind: number; card: string; button: ButtonKind; icon?: boolean }) {
  return (
    <group left={16 + (kind - 1) * 232} bottom={64} width={224} height={472}>
      <image source={`${A}${card}.png`} {...FULL} />
      <label id={`labFund${kind}`} style="strong" size={24} textColor={role.text} horizontalCenter={0} top={216} />
      <label id={`labActive${kind}`} style="label" textColor={role.textLong} horizontalCenter={0} top={252} />
      <group
        horizontalCenter={0}
        top={285}
        height={34}
        layout={{ type: 'horizontal', gap: 6, verticalAlign: 'middle' }}
      >
        <label id={`labCoin${kind}`} style="label" textColor={role.textLong} />
        <image source="assets/icon/item/guildCoin.png" width={32} height={32} />
      </group>
      <label id={`labTimes${kind}`} style="caption" textColor={role.textSoft} horizontalCenter={0} top={330} />
      <group id={kind === 2 ? 'grpFree' : undefined} horizontalCenter={0} top={354} width={176} height={80}>
        <Btn
          id={`btn${kind}`}
          kind={button}
          size="s"
          label="观看"
          width={176}
          {...(icon && { icon: 'kit_json.emblem_diamond' })}
        />
      </group>
    </group>
  );
}

skin(
  'GuildDonateTipsViewSkin',
  <skin>
    <Counter title="联盟捐献" jarRight={34} behind={<group id="grpHer" x={190} y={1150} scaleX={1.28} scaleY={1.28} />}>
      <group left={488} bottom={1280 - 278} width={76} height={100}>
        <image id="imgFalling" source={`${A}falling.png`} width={76} height={100} alpha={0} />
      </group>
      <Kind kind={1} card="film" button="go" />
      <Kind kind={2} card="star" button="primary" />
      <Kind kind={3} card="gem" button="reward" icon />
    </Counter>
  </skin>,
);

interface OfferProps {
  id: string;
  card: string;
  left: number;
  /** The text, or the id of a label that gets it later. */
  title: ElementProps<Label>;
  text: string;
  /** Stands in the button's place when there is nothing to buy. */
  done: ElementProps<Label>;
}

/** What is bought with the funds. */
function Offer({ id, card, left, title, text, done }: OfferProps) {
  return (
    <group left={left} bottom={64} width={224} height={472}>
      <image source={`${A}${card}.png`} {...FULL} />
      <label style="strong" size={24} textColor={role.text} horizontalCenter={0} top={216} {...title} />
      <label
        style="caption"
        lineSpacing={8}
        textColor={role.textLong}
        text={text}
        textAlign="center"
        horizontalCenter={0}
        top={264}
      />
      <label style="label" bold horizontalCenter={0} bottom={62} {...done} />
      <Btn id={id} kind="primary" size="s" icon={FUND} label="" horizontalCenter={0} bottom={36} width={176} />
    </group>
  );
}

skin(
  'GuildCapitalTipsViewSkin',
  <skin>
    <Counter title="联盟资金" jarRight={200}>
      <Offer
        id="btnLevel"
        card="level"
        left={120}
        title={{ id: 'labLevel' }}
        text={'更多挂钩，\n更大的罐子'}
        done={{ id: 'labHighest', text: '已是最高等级', textColor: color.gold[700] }}
      />
      <Offer
        id="btnCall"
        card="call"
        left={376}
        title={{ text: '招募成员' }}
        text={'全城都听得见，\n名单里排第一'}
        done={{ id: 'labFull', text: '已经满员', textColor: color.mint[700] }}
      />
      <label id="labKeep" style="label" bold textColor={color.plum[900]} horizontalCenter={0} bottom={26} />
    </Counter>
  </skin>,
);

skin(
  'GuildLMJXSkin',
  <skin>
    <AdDialog>
      <list id="listAwards" itemRenderer="SlotItemHaveName" layout={{ type: 'horizontal', gap: 40 }} />
    </AdDialog>
  </skin>,
);
