import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Popup } from '#skins/frames';

skin(
  'DressUpHeadPictureSkin',
  <skin>
    <Popup height={560}>
      <group width={216} height={216} horizontalCenter={0} top={140}>
        <rect fill={color.gold[300]} radius={108} {...FULL} />
        <rect fill={color.blush[100]} radius={102} left={6} right={6} top={6} bottom={6} />
        <group id="grpHead" width={200} height={200} left={8} top={8}>
          <image id="imgHead" width={200} height={200} />
        </group>
      </group>
      <label style="label" textColor={role.textSoft} text="把这张照片作为新头像？" horizontalCenter={0} top={380} />
      <Btn id="btnCancel" kind="plain" label="取消" left={40} bottom={40} width={260} />
      <Btn id="btnOk" kind="primary" label="确定" right={40} bottom={40} width={260} />
    </Popup>
  </skin>,
);
