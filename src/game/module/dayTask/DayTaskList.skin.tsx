import { color, FULL, role, skin } from '#engine/skin';
import { Bar } from '#skins/bars';
import { Btn } from '#skins/buttons';

/** A boarding pass: its stub is torn off when the task is claimed. */
skin(
  'DayTaskListSkin',
  <skin width={680} height={144}>
    <group id="container" width={680} height={144}>
      <image id="imgGround" {...FULL} />
      <image id="imgSign" width={64} height={64} left={58} top={36} />
      <label id="labName" style="strong" textColor={role.text} left={142} top={32} maxWidth={290} />
      <Bar id="progress" slideDuration={0} left={142} top={80} width={230} height={20} />
      <label id="labProgress" style="caption" bold textColor={role.textSoft} left={384} top={76} />
      <label id="labReward" style="label" bold textColor={color.blush[600]} left={436} top={34} />
      <image id="imgDone" source="kit_json.tick" width={56} height={56} right={64} top={44} />
      <Btn id="btnGo" kind="go" size="s" label="前往" right={20} top={32} width={144} />
      <Btn id="btnGet" kind="primary" size="s" label="领取" right={20} top={32} width={144} />
      <image id="imgRed" source="commom_json.com_red" right={18} top={32} />
    </group>
  </skin>,
);
