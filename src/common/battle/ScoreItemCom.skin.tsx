import { FULL, skin } from '#engine/skin';

/** Dark glass over the stage, 212 wide. */
skin(
  'BattlePartSkin',
  <skin width={212} height={44}>
    <rect fill="#3A1530" alpha={0.62} radius={22} {...FULL} />
    <label id="labName" style="caption" textColor="#FFE3D6" left={18} verticalCenter={-1} />
    <label id="labScore" size={24} bold textColor="#FFE49A" right={18} verticalCenter={-1} />
  </skin>,
);
