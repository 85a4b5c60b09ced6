import { color, FULL, skin } from '#engine/skin';

skin(
  'HorseRaceLampPanelSkin',
  <skin>
    <group width={660} height={56} horizontalCenter={0} top={136}>
      <rect fill={color.plum[900]} alpha={0.84} radius={28} {...FULL} />
      <image source="kit_json.sparkle" width={24} height={24} left={22} verticalCenter={0} />
      <group left={60} width={580} height={56} clip={{ x: 0, y: 0, width: 580, height: 56 }}>
        <label id="labText" style="body" textColor={color.white} top={16} />
      </group>
    </group>
  </skin>,
);
