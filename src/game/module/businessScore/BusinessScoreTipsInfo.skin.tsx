import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const Remark = ({ id, ...place }: { id: string; left?: number; right?: number }) => (
  <group width={322} height={92} top={14} {...place}>
    <image source="kit_json.well" {...FULL} />
    <label id={id} style="caption" textColor={role.textLong} left={16} width={290} verticalCenter={0} lineSpacing={4} />
  </group>
);

/** What the public says so far, what it brings, and the way before it. */
skin(
  'BusinessScoreTipsInfoSkin',
  <skin width={672} height={382}>
    <image source="kit_json.glass" {...FULL} />
    <Remark id="labComment1" left={12} />
    <Remark id="labComment2" right={12} />
    <list
      id="listAwards"
      itemRenderer="SlotItemHaveName"
      horizontalCenter={0}
      top={116}
      layout={{ type: 'horizontal', gap: 24 }}
    />
    <group id="grpStart" horizontalCenter={0} bottom={8} width={360} height={84}>
      <image
        id="imgGlow"
        source="business_view_json.glow"
        width={360}
        height={150}
        horizontalCenter={0}
        verticalCenter={0}
      />
      <Btn id="btnStart" kind="primary" label="开始评分" width={300} horizontalCenter={0} verticalCenter={0} />
    </group>
    <group
      id="grpPassed"
      horizontalCenter={0}
      bottom={26}
      height={44}
      layout={{ type: 'horizontal', gap: 10, verticalAlign: 'middle' }}
    >
      <image source="kit_json.tick" width={40} height={40} />
      <label style="strong" textColor={color.blush[600]} text="已通过" />
    </group>
  </skin>,
);
