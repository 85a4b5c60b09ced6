import { color, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/businessScore/';

const Fact = ({ id, name }: { id: string; name: string }) => (
  <group layout={{ type: 'horizontal', gap: 6 }}>
    <label style="caption" textColor={role.textLong} text={name} />
    <label id={id} style="caption" bold textColor={role.text} />
  </group>
);

/** A shop before the public, in its stall at the fair. */
skin(
  'BusinessScoreListSkin',
  <skin width={688} height={220} states={['open', 'locked']}>
    <group id="container" width={688} height={204} y={8}>
      <image source={`${A}stall.png`} width={688} height={212} when={{ locked: { source: `${A}stall_closed.png` } }} />
      <image id="imgGlow" source={`${A}stall_lit.png`} visible={false} />
      <image id="imgIcon" width={128} height={128} left={34} top={50} when={{ locked: { alpha: 0.45 } }} />
      <image id="imgAwning" width={688} height={64} />
      <label id="labName" style="heading" textColor={role.text} left={184} top={60} />
      <label id="labProgress" style="label" textColor={color.blush[600]} left={350} top={68} only="open" />
      <group left={184} top={110} layout={{ type: 'vertical', gap: 8 }} only="open">
        <Fact id="labLevel" name="店铺等级" />
        <group layout={{ type: 'horizontal', gap: 20 }}>
          <Fact id="labProducts" name="商品" />
          <Fact id="labProductLevels" name="商品总等级" />
        </group>
      </group>
      <group left={184} top={112} layout={{ type: 'horizontal', gap: 10, verticalAlign: 'middle' }} only="locked">
        <image source="kit_json.lock" width={40} height={40} />
        <label id="labLock" style="body" textColor={role.textLong} />
      </group>
      <image id="imgDone" source="kit_json.tick" width={44} height={44} left={124} top={52} only="open" />
      <Btn id="btnReward" kind="plain" size="s" width={150} right={34} top={60} only="open" />
      <image
        id="imgOpen"
        source="kit_json.glyph_down"
        width={36}
        height={36}
        x={579}
        y={152}
        anchorX={18}
        anchorY={18}
        only="open"
      />
    </group>
  </skin>,
);
