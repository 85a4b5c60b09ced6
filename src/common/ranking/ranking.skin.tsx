import { color, skin } from '#engine/skin';

/** A rung of the short rope ladder. */
skin(
  'ArenaClothesTypeListSkin',
  <skin width={176} height={116}>
    <image source={'assets/ui/places/rank/piece.png'} left={-14} top={-14} width={204} height={148} />
    <image id="imgIcon" width={56} height={56} left={14} top={7} />
    <image id="imgType" width={30} height={30} left={80} top={16} />
    <label id="labattr" size={24} bold textColor={color.plum[900]} left={116} top={18} />
    <label id="labName" style="caption" size={18} textColor={color.plum[700]} left={14} top={64} maxWidth={150} />
    <component id="starCom" class="StarCom" left={14} top={85} scaleX={0.45} scaleY={0.45} />
    <group id="grpLock" right={6} bottom={14}>
      <image source="kit_json.lock" width={26} height={26} />
    </group>
  </skin>,
);
