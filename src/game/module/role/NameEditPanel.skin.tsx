import { role, skin } from '#engine/skin';
import { RoundBtn } from '#skins/buttons';
import { Field } from '#skins/fields';
import { Answers, Popup } from '#skins/frames';
import { Panel } from '#skins/panels';

skin(
  'NameEditPanelSkin',
  <skin>
    <Popup height={600} dismiss>
      <group horizontalCenter={0} top={136} layout={{ type: 'horizontal', gap: 12, verticalAlign: 'middle' }}>
        <label style="label" textColor={role.textSoft} text="现在的名字" />
        <label id="labName" style="strong" textColor={role.text} />
      </group>
      <Field id="txtName" prompt="给自己起个新名字" maxChars={7} left={40} right={136} top={192} />
      <RoundBtn id="btnRandom" glyph="swap" right={44} top={192} />
      <Panel kind="well" left={40} right={40} top={296} height={136}>
        <image id="imgCard" width={96} height={96} left={24} verticalCenter={0} touchEnabled />
        <label id="labCard" style="strong" textColor={role.text} left={148} top={30} />
        <label id="labCount" style="label" textColor={role.textSoft} left={148} top={74} />
      </Panel>
      <Answers yes={['btnOk', '确定']} />
    </Popup>
  </skin>,
);
