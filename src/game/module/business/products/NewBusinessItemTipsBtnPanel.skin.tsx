/*
 * Lays out the action area below a product: a time text with a button, a work timer, or a note
 * that the highest level is reached. The timer is not tied to a skin state, so its owner has to
 * start and stop it.
 */
import { role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';

skin(
  'NewBusinessItemTipsBtnPanelSkin',
  <skin width={560} height={112} states={['upgrade', 'buildable', 'build', 'renovation', 'complete', 'maxLevel']}>
    <label
      id="labTime"
      style="label"
      textColor={role.textSoft}
      horizontalCenter={0}
      top={0}
      only={['upgrade', 'buildable']}
    />
    <Btn
      id="btnAct"
      kind="primary"
      width={300}
      horizontalCenter={0}
      bottom={0}
      only={['upgrade', 'buildable', 'complete']}
    />
    <component id="work" class="WorkTimer" horizontalCenter={0} bottom={0} />
    <label
      style="strong"
      textColor={role.textSoft}
      text="已是最高等级"
      horizontalCenter={0}
      bottom={24}
      only="maxLevel"
    />
  </skin>,
);
