import { color, FULL, role, size, skin } from '#engine/skin';

const MARGIN = size.stage.safe;
/** From the lower edge: above the menus. */
const CARD = 170;
const CARD_HEIGHT = 92;
const ABOVE_CARD = CARD + CARD_HEIGHT + 14;

/** An hour's income beneath its coin; `Coin` is "GoldCoin" or "StarCoin". */
function Income({ Coin, right }: { Coin: 'GoldCoin' | 'StarCoin'; right: number }) {
  const short = Coin.slice(0, 4);
  return (
    <group id={`grp${Coin}Speed`} right={right} top={126} width={164} height={40}>
      <image source="kit_json.label" left={0} right={0} top={4} height={32} />
      <group id={`grp${short}Speed`} {...FULL}>
        <label id={`lab${Coin}Speed`} style="label" textColor={color.white} horizontalCenter={0} verticalCenter={-1} />
      </group>
      <label
        id={`lab${Coin}Max`}
        style="label"
        textColor={color.gold[300]}
        text="收益已满"
        horizontalCenter={0}
        verticalCenter={-1}
      />
    </group>
  );
}

skin(
  'MainUIViewSkin',
  <skin>
    <component
      id="viewStack"
      class="ViewStackEx"
      {...FULL}
      elementsContent={[{ t: 'ClosetPanel' }, { t: 'CityPanel' }]}
    />

    <group id="vidLeft" left={8} top={176} bottom={ABOVE_CARD + 96} width={230}>
      <list
        id="eVidList"
        itemRenderer="AidCity1"
        left={0}
        top={0}
        bottom={0}
        layout={{ type: 'tile', order: 'columns', verticalGap: 10, horizontalGap: 4 }}
      />
    </group>
    <group id="grpRight" right={8} top={176} width={108} />
    <group
      id="subBtnGroup"
      right={124}
      top={176}
      width={108}
      visible={false}
      layout={{ type: 'vertical', gap: 10, horizontalAlign: 'center' }}
    />

    <group id="grpLeft" {...FULL}>
      <group id="grpChat" left={16} bottom={ABOVE_CARD} width={80} height={80}>
        <component id="btnChat" skinName="ChatBtnSkin" {...FULL} />
        <image
          id="imgChatLock"
          source="kit_json.lock"
          width={34}
          height={34}
          right={0}
          bottom={0}
          touchEnabled={false}
        />
      </group>
      <group id="grpChatNewMsg" left={104} bottom={ABOVE_CARD + 16} height={48} visible={false}>
        <image source="kit_json.capsule" left={0} right={0} top={0} />
        <label id="labChatMsg" style="label" textColor={role.textLong} left={24} right={24} verticalCenter={-1} />
      </group>
      <group left={MARGIN} right={136} bottom={CARD} height={CARD_HEIGHT}>
        <group id="grpGrmb" percentWidth={100} height={CARD_HEIGHT}>
          <image source="kit_json.glass" {...FULL} />
          <image source="kit_json.disc" width={64} height={64} left={16} verticalCenter={0} />
          <image source="kit_json.emblem_task" width={44} height={44} left={26} verticalCenter={0} />
          <image id="imgGrmbLock" source="kit_json.lock" width={34} height={34} left={31} verticalCenter={0} />
          <component
            id="clipGrmb"
            class="MovieClipSetter"
            effectSource="eff_goal"
            playCount={-1}
            playOnAdd={false}
            left={0}
            top={-2}
            width={96}
            height={96}
          />
          <label id="labGrmbTitle" style="strong" left={96} top={14} />
          <label id="labGrmbDes" style="caption" textColor={role.textSoft} left={96} right={64} top={52} />
          <image source="kit_json.glyph_next" right={24} verticalCenter={0} />
        </group>
      </group>
      <group id="btnChangeScene" right={MARGIN} bottom={CARD} width={100} height={CARD_HEIGHT}>
        <image id="imgPlate" {...FULL} />
        <image id="btnIcon" width={56} height={56} horizontalCenter={0} top={4} />
        <image id="imgText" horizontalCenter={0} bottom={2} />
      </group>
      <group id="btnDayOrNight" right={32} bottom={ABOVE_CARD} width={80} height={80} visible={false}>
        <image source="kit_json.round_light" horizontalCenter={0} verticalCenter={0} />
        <image source="mainUI_json.day_night" horizontalCenter={0} verticalCenter={0} />
      </group>
      <group id="grpCustomer" left={16} width={250} height={46} visible={false} touchChildren={false}>
        <image source="kit_json.capsule" {...FULL} />
        <image source="kit_json.disc" width={40} height={40} left={3} verticalCenter={0} />
        <image source="kit_json.emblem_friend" width={28} height={28} left={9} verticalCenter={0} />
        <label style="label" bold textColor={role.text} text="有客人留言" left={56} verticalCenter={-1} />
      </group>
    </group>

    <group id="grpUp" left={0} right={0} top={0} height={172}>
      <group left={66} top={44} height={48}>
        <image source="kit_json.capsule" left={0} right={0} top={0} />
        <label id="labRoleName" style="body" bold left={62} right={22} verticalCenter={-1} />
      </group>
      <component id="roleHeadCom" class="RoleHeadCom" left={20} top={18} scaleX={0.42} scaleY={0.42} />
      <component id="moneyTopBar" class="MoneyTopBar" right={2} top={18} />
      <Income Coin="StarCoin" right={229} />
      <Income Coin="GoldCoin" right={29} />
    </group>

    <group id="grpViewContent" {...FULL} />
  </skin>,
);

skin(
  'ChatBtnSkin',
  <skin width={80} height={80} states={['up', 'disabled']}>
    <image source="kit_json.side" horizontalCenter={0} verticalCenter={0} />
    <image
      source="kit_json.emblem_friend"
      width={52}
      height={52}
      horizontalCenter={0}
      verticalCenter={0}
      when={{ disabled: { alpha: 0.5 } }}
    />
  </skin>,
);
