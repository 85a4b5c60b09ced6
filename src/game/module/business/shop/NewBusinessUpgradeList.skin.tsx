import { FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

/** An earlier shop, on a bill pinned to the fence. */
skin(
  'NewBusinessUpgradeListSkin',
  <skin width={672} height={136}>
    <group id="container" width={672} height={136}>
      <image source="kit_json.card" {...FULL} />
      <component id="house" class="ShopHouse" left={20} top={8} width={110} height={116} />
      <label id="labName" style="strong" textColor={role.text} left={140} top={14} />
      <label id="labLevel" style="label" textColor={role.textSoft} left={260} top={18} />
      <label id="labTarget" style="caption" textColor={role.textLong} left={140} top={54} />
      <component
        id="bar"
        class="ProgressBarEx"
        skinName="ProgressBarExSkin"
        thumbSoure="kit_json.bar_mint"
        bgSoure="kit_json.bar_track"
        left={140}
        top={90}
        width={250}
      />
      <label id="labProgress" style="caption" textColor={role.textSoft} left={404} top={88} />
      <image id="imgDone" source="kit_json.tick" right={56} verticalCenter={0} width={48} height={48} />
      <Btn id="btnGo" kind="go" size="s" label="前往" right={20} verticalCenter={0} />
    </group>
  </skin>,
);
