import { skin } from '#engine/skin';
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
