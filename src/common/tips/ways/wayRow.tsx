import { bind, FULL, role } from '#engine/skin';
import { Btn } from '../../skins/buttons.tsx';

/** A place where something is got or used, with the button that leads there. */
export function WayRow() {
  return (
    <skin width={540} height={96}>
      <image id="imgBg" {...FULL} />
      <label
        style="strong"
        textColor={role.text}
        left={44}
        verticalCenter={0}
        maxWidth={300}
        text={bind('data.text')}
      />
      <Btn id="btnOk" kind="go" size="s" label="前往" right={20} verticalCenter={0} />
    </skin>
  );
}
