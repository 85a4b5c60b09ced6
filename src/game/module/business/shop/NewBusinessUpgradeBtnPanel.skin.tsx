import { color, FULL, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

/** What can be done about the shop now, before its door. */
skin(
  'NewBusinessUpgradeBtnPanelSkin',
  <skin
    width={440}
    height={110}
    states={['upgrade', 'buildable', 'canRenovation', 'complete', 'build', 'renovation', 'maxLevel']}
  >
    <image
      id="imgGlow"
      source="business_view_json.glow"
      width={440}
      height={200}
      horizontalCenter={0}
      verticalCenter={0}
      visible={false}
    />
    <Btn
      id="btnAct"
      kind="primary"
      size="l"
      icon=""
      width={340}
      horizontalCenter={0}
      verticalCenter={0}
      only={['upgrade', 'buildable', 'canRenovation', 'complete']}
    />
    <component id="work" class="WorkTimer" horizontalCenter={0} verticalCenter={0} />
    <group horizontalCenter={0} verticalCenter={0} height={48} only="maxLevel">
      <image source="kit_json.label" {...FULL} />
      <label style="strong" textColor={color.gold[200]} text="已满级" left={36} right={36} verticalCenter={-1} />
    </group>
  </skin>,
);
