import { color, FULL, skin } from '#engine/skin';

/** The bar keeps its distance from the window's corner by itself: its cells stand in the middle of the awning. */
skin(
  'MoneyTopBarSkin',
  <skin height={82}>
    <component
      id="dgpMoneyList"
      class="MoneyList"
      itemRenderer="MoneyCom"
      right={9}
      verticalCenter={0}
      layout={{ type: 'horizontal', gap: 0 }}
    />
  </skin>,
);

/** 48 px high to look at, 80 to touch. */
skin(
  'MoneyComSkin',
  <skin width={200} height={80}>
    <image source="kit_json.capsule" left={4} right={4} verticalCenter={0} />
    <component
      id="progress"
      class="ProgressBarEx"
      skinName="MoneyBarSkin"
      left={48}
      right={48}
      top={56}
      slideDuration={0}
      visible={false}
    />
    <group left={5} width={38} height={46} verticalCenter={0}>
      <image id="imgMoneyIcon" horizontalCenter={0} verticalCenter={0} />
    </group>
    <label id="labText" style="label" bold right={48} verticalCenter={-1} />
    <component id="labRunNum" class="RunNumberLab" right={48} verticalCenter={-1} width={88} visible={false} />
    <image id="clipPro" source="kit_json.capsule_full" left={4} right={4} verticalCenter={0} visible={false} />
    <button id="btnAdd" skinName="MoneyAddSkin" right={0} top={0} />
  </skin>,
);

skin(
  'MoneyAddSkin',
  <skin width={52} height={80} states={['up', 'down', 'disabled']}>
    <image source="kit_json.plus" right={8} verticalCenter={0} />
  </skin>,
);

/** How full the store is: a thin line in the capsule. */
skin(
  'MoneyBarSkin',
  <skin height={4}>
    <rect fill={color.cream[300]} radius={2} {...FULL} />
    <rect id="thumb" fill={color.gold[400]} radius={2} {...FULL} />
  </skin>,
);
