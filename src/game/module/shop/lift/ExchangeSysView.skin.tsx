import { bind, color, FULL, size, skin } from '#engine/skin';
import { BEYOND } from '#skins/rooms';

const page = (t: string) => ({ t, percentWidth: 100, percentHeight: 100 });

/**
 * Each page is a floor as large as the screen, with a ground of its own that goes on behind a notch. The lintel covers
 * its upper 146 px, the lift its lower 132.
 */
skin(
  'ExchangeSysViewSkin',
  <skin>
    <group id="backdrop" touchEnabled>
      <rect fill={color.plum[900]} {...FULL} />
    </group>
    <group id="content" {...FULL}>
      <group {...FULL}>
        <component
          id="viewStack"
          class="Floors"
          {...FULL}
          elementsContent={['ShopPanel', 'ExchangePanel', 'RechargePanel', 'MonthCardPanel'].map(page)}
        />
      </group>
      <group left={0} right={0} top={0} height={146} touchEnabled>
        <rect id="rectAbove" left={0} right={0} top={BEYOND} height={size.stage.beyond + 1} />
        <image id="imgLintel" left={0} right={0} top={0} height={176} />
        <label id="labTitle" style="title" left={96} top={78} />
      </group>
      <group left={0} right={0} bottom={0} height={132} touchEnabled>
        <image source="assets/ui/places/lift/panel.png" left={0} right={0} bottom={0} height={152} />
        <rect fill="#B98643" left={0} right={0} bottom={BEYOND} height={size.stage.beyond} />
        <component
          id="tabBar"
          class="ScrollTabBar"
          itemRenderer="LiftButton"
          horizontalCenter={0}
          top={8}
          height={120}
        />
      </group>
      <component id="ruleBtn" class="RuleBtn" left={176} top={64} />
      <button id="btnBack" skinName="BackBtnSkin" left={8} top={64} />
    </group>
  </skin>,
);

skin(
  'LiftButtonSkin',
  <skin width={160} height={120} states={['up', 'down', 'upAndSelected', 'downAndSelected']}>
    <image id="imgFloor" width={84} height={84} horizontalCenter={0} top={0} />
    <label
      size={22}
      bold
      textColor={color.plum[900]}
      text={bind('data')}
      horizontalCenter={0}
      top={82}
      when={{ upAndSelected: { textColor: '#8E1F3A' }, downAndSelected: { textColor: '#8E1F3A' } }}
    />
    <image id="eRedImage" source="commom_json.com_red" width={22} height={22} left={96} top={6} visible={false} />
  </skin>,
);
