/*
 * Lays out the dressing step of role creation: a touchable scrim at the back, and over it the room
 * with the avatar's place and the go button, beside the sheet that offers the clothes.
 */
import { color, FULL, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { ClothesSheet } from '#skins/clothesSheet';

skin(
  'ClientDressUpViewSkin',
  <skin>
    <group id="backdrop">
      <rect id="rect" fill={color.scrim} {...FULL} touchEnabled />
    </group>
    <group id="content">
      <group id="grpImage" {...FULL} touchEnabled>
        <image id="imgBg" source="room_night_jpg" horizontalCenter={0} />
        <group id="grpPosition" horizontalCenter={0} />
        <Btn id="btnGo" kind="go" size="l" label="出发" horizontalCenter={0} bottom={140} />
      </group>
      <ClothesSheet selector="ClientDressUpItemSelector" />
    </group>
  </skin>,
);
