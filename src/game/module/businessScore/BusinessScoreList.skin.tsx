import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

const Fact = ({ id, name }: { id: string; name: string }) => (
  <group layout={{ type: 'horizontal', gap: 6 }}>
    <label style="caption" textColor={role.textSoft} text={name} />
    <label id={id} style="caption" bold textColor={role.text} />
  </group>
);

/** A shop before the public. */
skin(
  'BusinessScoreListSkin',
  <skin width={688} height={220} states={['open', 'locked']}>
    <group left={0} right={0} top={8} bottom={8}>
      <image source="kit_json.card" {...FULL} />
      <image id="imgGlow" source="kit_json.card_on" {...FULL} visible={false} />
      <image id="imgIcon" width={150} height={150} left={20} verticalCenter={0} when={{ locked: { alpha: 0.45 } }} />
      <label id="labName" style="heading" textColor={role.text} left={194} top={24} />
      <label id="labProgress" style="label" textColor={color.blush[600]} left={194} top={76} only="open" />
      <group left={194} top={112} layout={{ type: 'vertical', gap: 2 }} only="open">
        <Fact id="labLevel" name="店铺等级" />
        <group layout={{ type: 'horizontal', gap: 20 }}>
          <Fact id="labProducts" name="商品" />
          <Fact id="labProductLevels" name="商品总等级" />
        </group>
      </group>
      <group left={194} top={88} layout={{ type: 'horizontal', gap: 10, verticalAlign: 'middle' }} only="locked">
        <image source="kit_json.lock" width={40} height={40} />
        <label id="labLock" style="body" textColor={role.textSoft} />
      </group>
      <image id="imgDone" source="kit_json.tick" width={44} height={44} left={130} top={20} only="open" />
      <Btn id="btnReward" kind="plain" size="s" width={150} right={20} top={20} only="open" />
      <image id="imgOpen" source="kit_json.glyph_down" width={40} height={40} right={76} bottom={30} only="open" />
    </group>
  </skin>,
);
