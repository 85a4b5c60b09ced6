import { color, FULL, role, size, skin } from '#engine/skin';
import { type ButtonKind, type ButtonSize, ButtonSkin, buttonSkinName } from './buttons.tsx';

for (const kind of ['primary', 'go', 'reward', 'plain'] satisfies ButtonKind[])
  for (const size of ['s', 'm', 'l'] satisfies ButtonSize[])
    for (const icon of [false, true])
      skin(buttonSkinName({ kind, size, icon }), <ButtonSkin {...{ kind, size, icon }} />);

// Those that windows put on their buttons while they are open.
skin('ComBtn1Skin', <ButtonSkin kind="go" />);
skin('ComBtn2Skin', <ButtonSkin kind="primary" />);
skin('ComBtn3Skin', <ButtonSkin kind="plain" />);
skin('ComBtn4Skin', <ButtonSkin kind="primary" size="l" />);
skin('ComBtn9Skin', <ButtonSkin kind="plain" />);
skin('ComBtnDisabledSkin', <ButtonSkin kind="primary" off />);
skin('ComBtnDisabled1Skin', <ButtonSkin kind="primary" size="l" off />);

/** An entry of a small menu. */
skin(
  'ComBtn5Skin',
  <skin width={168} height={40} states={['up', 'down', 'disabled']}>
    <image
      source="kit_json.chip"
      left={0}
      right={0}
      top={2}
      bottom={2}
      when={{ down: { source: 'kit_json.chip_on' }, disabled: { alpha: 0.6 } }}
    />
    <label id="labelDisplay" style="caption" textColor={color.plum[700]} horizontalCenter={0} verticalCenter={-1} />
  </skin>,
);

/** Round signs, 64 px of the 80 that take touches. */
function RoundSkin({ ground, sign }: { ground: string; sign?: boolean }) {
  return (
    <skin width={size.touch} height={size.touch} states={['up', 'down', 'disabled']}>
      <image
        source={`kit_json.${ground}`}
        horizontalCenter={0}
        verticalCenter={0}
        when={{ down: { source: `kit_json.${ground}_down` }, disabled: { source: 'kit_json.round_off' } }}
      />
      {sign && <image id="iconDisplay" horizontalCenter={0} verticalCenter={0} when={{ disabled: { alpha: 0.4 } }} />}
    </skin>
  );
}
skin('BackBtnSkin', <RoundSkin ground="btn_back" />);
skin('RoundBtnSkin', <RoundSkin ground="round_light" sign />);

/** A sign on its plate, with its name: what stands at the sides of a scene. */
skin(
  'SideBtnSkin',
  <skin width={84} height={92} states={['up', 'down', 'disabled']}>
    <group {...FULL} when={{ down: { alpha: 0.8 } }}>
      <image source="kit_json.side" horizontalCenter={0} top={0} when={{ disabled: { source: 'kit_json.side_off' } }} />
      <image
        id="iconDisplay"
        width={46}
        height={46}
        horizontalCenter={0}
        top={10}
        when={{ disabled: { alpha: 0.4 } }}
      />
      <image source="mainUI_json.icon_bg_01" horizontalCenter={0} bottom={0} when={{ disabled: { alpha: 0.4 } }} />
      <label id="labelDisplay" style="caption" textColor={color.white} horizontalCenter={0} bottom={5} />
    </group>
  </skin>,
);

/** One of the tabs over a page. */
skin(
  'TabSkin',
  <skin height={60} states={['up', 'down']}>
    <image source="kit_json.tabs_thumb" {...FULL} only="down" />
    <label
      id="labelDisplay"
      style="strong"
      bold={false}
      textColor={role.textSoft}
      horizontalCenter={0}
      verticalCenter={-1}
      when={{ down: { textColor: color.blush[600], bold: true } }}
    />
  </skin>,
);

/** Where there is little room beside it, the sign stands above the words. */
skin(
  'ComPlay2BtnSkin',
  <skin width={126} height={88} states={['up', 'down', 'disabled']}>
    <image
      source="kit_json.btn_primary_m"
      {...FULL}
      when={{ down: { source: 'kit_json.btn_primary_m_down' }, disabled: { source: 'kit_json.btn_off_m' } }}
    />
    <image source="kit_json.glyph_play_w" width={30} height={30} horizontalCenter={2} top={13} />
    <label id="labelDisplay" size={22} bold textColor={color.white} horizontalCenter={0} top={44} />
  </skin>,
);
