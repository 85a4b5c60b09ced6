import type { Emblem } from '#content/art/kit/emblems';
import { color, FULL, role, size, skin } from '#engine/skin';
import { RoundBtn, SideBtn } from '#skins/buttons';

const STREET = 702;
/** Where the house stands. */
const GROUND = 566;
const TABS = 160;
const RAIL = 44;
const SHELF = 178;

/** What this shop earns of a coin, what its next level adds, and all shops together. */
function Earnings({
  Coin,
  icon,
  name,
  ...place
}: {
  Coin: 'Gold' | 'Star';
  icon: Emblem;
  name: string;
  left?: number;
  right?: number;
}) {
  return (
    <group id={`grp${Coin}CoinSpeed`} width={184} height={170} top={300} {...place}>
      <image source="kit_json.glass" {...FULL} />
      <image id={`img${Coin}Icon`} source={`kit_json.emblem_${icon}`} width={36} height={36} left={14} top={12} />
      <label style="caption" textColor={role.textSoft} text={name} left={58} top={18} />
      <label id={`lab${Coin}`} size={28} bold textColor={role.text} left={16} top={52} maxWidth={156} />
      {Coin === 'Gold' && <label id="labGoldAdd" style="caption" bold textColor={color.mint[700]} left={16} top={90} />}
      <image source="kit_json.line" left={14} right={14} top={124} height={2} />
      <group id={`grp${Coin}Speed`} left={16} top={132} height={28} layout={{ type: 'horizontal', gap: 4 }}>
        <label style="caption" textColor={role.textSoft} text="共" />
        <label id={`lab${Coin}CoinSpeed`} style="caption" textColor={role.textSoft} />
      </group>
      <label
        id={`lab${Coin}CoinMax`}
        style="caption"
        bold
        textColor={color.blush[600]}
        text="收益已满"
        left={16}
        top={132}
      />
    </group>
  );
}

skin(
  'NewBusinessUpgradeViewSkin',
  <skin>
    <group id="content">
      <group left={0} right={0} top={0} height={STREET}>
        <image source="before_shop_jpg" horizontalCenter={0} bottom={-58} />
        <component id="house" class="ShopHouse" horizontalCenter={0} top={0} width={720} height={GROUND} />
        <component id="eUpgradeBtnBase" class="NewBusinessUpgradeBtnPanel" horizontalCenter={0} top={580} />
      </group>
      <RoundBtn id="eBackBtn" glyph="back" left={8} top={80} />
      <group left={92} top={84} layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
        <label id="labName" style="title" maxWidth={300} />
        <group id="grpLevel" layout={{ type: 'vertical', gap: 2, horizontalAlign: 'center' }}>
          <group height={34}>
            <rect fill={color.mint[500]} radius={17} {...FULL} />
            <label
              id="labLevel"
              style="caption"
              bold
              textColor={color.white}
              left={16}
              right={16}
              verticalCenter={-1}
            />
          </group>
          <group id="grpStage" height={28}>
            <rect fill={color.white} alpha={0.7} radius={14} {...FULL} />
            <label id="labStage" style="caption" textColor={color.plum[700]} left={10} right={10} verticalCenter={-1} />
          </group>
        </group>
      </group>
      <component id="ruleBtn" class="RuleBtn" skinName="RoundBtnSkin" icon="kit_json.glyph_info" right={8} top={80} />
      <SideBtn id="btnStyle" emblem="brush" label="外观" right={16} top={168} />
      <Earnings Coin="Gold" icon="coin" name="金币" left={16} />
      <Earnings Coin="Star" icon="heartCoin" name="心币" right={16} />

      <group
        id="grpShop"
        left={0}
        right={0}
        top={STREET}
        bottom={TABS}
        layout={{ type: 'vertical', horizontalAlign: 'justify' }}
      >
        <group percentHeight={100}>
          <image id="imgWall" fillMode="repeat" {...FULL} />
          <scroller id="scrollerItems" {...FULL} scrollPolicyX="off" bounces={false}>
            <group>
              {/* The boards scroll with what stands on them. */}
              <group left={0} right={0} height={0}>
                <image source="shelf_png" fillMode="repeat" left={0} right={0} height={SHELF * 8} />
              </group>
              <list
                id="eItemList"
                itemRenderer="NewBusinessItemList"
                left={0}
                right={0}
                layout={{ type: 'tile', requestedColumnCount: 5, justify: 'cells', horizontalAlign: 'center' }}
              />
            </group>
          </scroller>
          <image id="imgValance" fillMode="repeat" left={0} right={0} top={-8} height={48} />
        </group>
        <group id="grpRecommend" height={240}>
          <image id="imgWindow" left={0} right={0} top={0} height={240} />
          <list
            id="eRecommendList"
            itemRenderer="NewBusinessRecommendItem"
            left={0}
            right={0}
            top={RAIL}
            height={240 - RAIL}
            layout={{ type: 'horizontal', horizontalAlign: 'justify' }}
          />
          <image source="pane_png" left={0} right={0} top={RAIL} height={240 - RAIL} touchEnabled={false} />
          <group id="grpRail" left={0} right={0} top={0} height={RAIL}>
            <rect fill={color.cream[50]} {...FULL} />
            <image source="kit_json.line" left={0} right={0} bottom={0} height={2} />
            <label style="strong" size={24} textColor={color.plum[900]} text="主推橱窗" left={20} verticalCenter={0} />
            <group left={132} verticalCenter={0} layout={{ type: 'horizontal', gap: 16 }}>
              <label id="labHot" style="caption" textColor={color.plum[700]} />
              <label id="labNextHot" style="caption" textColor={color.plum[700]} />
            </group>
            <group id="imgOpenRecommend" right={0} top={-18} width={80} height={80}>
              <image
                id="imgArrow"
                source="kit_json.glyph_down"
                anchorX={16}
                anchorY={16}
                horizontalCenter={0}
                verticalCenter={0}
              />
            </group>
          </group>
        </group>
      </group>

      <group id="grpSite" left={0} right={0} top={STREET} bottom={TABS}>
        <image source="fence_jpg" fillMode="repeat" {...FULL} />
        <label
          id="labTips"
          style="label"
          textColor={role.textLong}
          text="所有店铺达到对应等级可解锁新店铺"
          horizontalCenter={0}
          top={24}
        />
        <scroller left={0} right={0} top={64} bottom={0} scrollPolicyX="off">
          <component
            id="eLockList"
            class="CustomList"
            itemRenderer="NewBusinessUpgradeList"
            layout={{ type: 'vertical', gap: 12, horizontalAlign: 'center', paddingTop: 8, paddingBottom: 24 }}
          />
        </scroller>
      </group>

      <group left={0} right={0} bottom={0} height={TABS}>
        <rect fill="#FDF3EC" left={0} right={0} bottom={-size.stage.beyond} height={size.stage.beyond + 2} />
        <image source="kerb_jpg" fillMode="repeat" {...FULL} />
        <scroller id="scrollerTabs" {...FULL} scrollPolicyY="off">
          <list
            id="eCityList"
            itemRenderer="NewBusinessCityList"
            layout={{ type: 'horizontal', paddingLeft: 6, paddingRight: 6 }}
          />
        </scroller>
      </group>
    </group>
  </skin>,
);
