import type { DisplayObject } from '#engine';
import { color, FULL, skin } from '#engine/skin';
import type { ElementProps } from '#engine/skin/props';
import { family } from '#engine/skin/tokens';
import { CARD } from './cardSize.ts';

/** On velvet, and under words; and the words on it. */
export const NIGHT = '#2C1A38';
export const CREAM = '#FFF3DE';

type Place = Pick<ElementProps<DisplayObject>, 'left' | 'right' | 'top' | 'bottom' | 'horizontalCenter' | 'x' | 'y'>;

/** The smaller the card, the larger its letters on it. `plate` is a part of its width. */
const LOOKS = {
  carried: { sign: 34, corner: [28, 46], plate: 0.78, plateHeight: 32, name: 18, stars: 0.52, starsAt: 190, level: 16 },
  album: { sign: 52, corner: [48, 66], plate: 0.74, plateHeight: 52, name: 26, stars: 0.84, starsAt: 148, level: 20 },
  large: { sign: 70, corner: [62, 84], plate: 0.53, plateHeight: 68, name: 36, stars: 1.1, starsAt: 122, level: 0 },
};

/** A memory card, as large as asked: the parts that `showCard` fills. */
export function CardFace({ width, look, ...place }: Place & { width: number; look: keyof typeof LOOKS }) {
  const { sign, corner, plate, plateHeight, name, stars, starsAt, level } = LOOKS[look];
  const k = width / CARD.w;
  const painting = { x: 20 * k, y: 40 * k, width: 600 * k, height: 800 * k };
  return (
    <group width={width} height={CARD.h * k} {...place}>
      <image id="imgCard" {...painting} />
      <image id="imgFrame" {...FULL} />
      <image id="imgAttr" width={sign} height={sign} left={corner[0]! * k} top={corner[1]! * k} />
      {level > 0 && (
        <group right={56 * k} top={74 * k} height={level * 1.6}>
          <rect fill={NIGHT} alpha={0.62} radius={level} {...FULL} />
          <label
            id="labLevel"
            size={level}
            bold
            textColor={color.white}
            left={level * 0.7}
            right={level * 0.7}
            verticalCenter={-1}
          />
        </group>
      )}
      <group horizontalCenter={0} bottom={starsAt * k} height={42 * stars}>
        <rect fill={NIGHT} alpha={0.62} radius={21 * stars} {...FULL} />
        <component
          id="starCom"
          class="StarCom"
          left={14 * stars}
          right={14 * stars}
          top={6 * stars}
          scaleX={stars}
          scaleY={stars}
        />
      </group>
      <group horizontalCenter={0} bottom={50 * k} width={width * plate} height={plateHeight}>
        <image id="imgPlate" {...FULL} />
        <label
          id="labName"
          size={name}
          fontFamily={family.display}
          textColor={color.plum[900]}
          horizontalCenter={0}
          verticalCenter={-1}
        />
      </group>
    </group>
  );
}

skin(
  'MemoryCardSkin',
  <skin width={CARD.w} height={CARD.h}>
    <CardFace width={CARD.w} look="large" />
  </skin>,
);
