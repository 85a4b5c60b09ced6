/*
 * Lays out the popup for the airship: a preview on top, a chooser each for ship and banner, and a
 * field of at most 12 characters with the save button. Looks builds both choosers and puts its
 * kind into the ids, so Ship gives btnShipLeft, labShip, btnShipRight and btnShipUse. Changing
 * that word therefore changes the names by which the parts are reached.
 */
import { FULL, role, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';
import { Field } from '#skins/fields';
import { Popup } from '#skins/frames';

/** One look of several, with its name between the arrows. */
const Looks = ({ of, top }: { of: 'Ship' | 'Banner'; top: number }) => (
  <group left={40} right={40} top={top} height={80}>
    <RoundBtn id={`btn${of}Left`} glyph="back" left={0} />
    <label
      id={`lab${of}`}
      style="strong"
      textColor={role.text}
      left={80}
      width={200}
      textAlign="center"
      verticalCenter={-1}
    />
    <RoundBtn id={`btn${of}Right`} glyph="next" left={280} />
    <Btn id={`btn${of}Use`} kind="go" size="s" right={0} width={180} />
  </group>
);

skin(
  'AirshipViewSkin',
  <skin>
    <Popup height={744} title="空艇">
      <group left={40} right={40} top={124} height={260}>
        <image source="kit_json.well" {...FULL} />
        <group id="grpPreview" left={230} top={130} />
      </group>
      <Looks of="Ship" top={410} />
      <Looks of="Banner" top={506} />
      <Field id="txtBanner" prompt="横幅上写什么" maxChars={12} left={40} right={240} top={620} />
      <Btn id="btnSave" kind="primary" label="保存" right={40} top={616} width={180} />
    </Popup>
  </skin>,
);
