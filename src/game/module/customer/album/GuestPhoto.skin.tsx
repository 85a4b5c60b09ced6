import { FULL, skin } from '#engine/skin';
import { A } from './album.tsx';

skin(
  'GuestPhotoSkin',
  <skin width={324} height={424}>
    <image source={`${A}photo.png`} left={-12} top={-6} width={348} height={454} />
    <group left={18} top={18} width={288} height={304} clip={{ x: 0, y: 0, width: 288, height: 304 }}>
      <image id="imgPlace" {...FULL} />
      <image id="imgBody" includeInLayout={false} />
      <image source={`${A}shine.png`} {...FULL} />
    </group>
    <image id="imgTape" width={130} height={42} horizontalCenter={0} top={-18} />
  </skin>,
);
