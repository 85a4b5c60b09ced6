import { color, FULL, skin } from '#engine/skin';
import { family } from '#engine/skin/tokens';
import { Btn } from '#skins/buttons';
import { LevelUp } from '#skins/levelUp';
import { CARD } from '../cardSize.ts';

/** In the wreath. */
const SCALE = 0.68;
const MIDDLE = 436;

skin(
  'NewGuardHeartActivationTipsViewSkin',
  <skin>
    <LevelUp
      kind="card"
      stays
      thing={
        <>
          <image source="assets/ui/guardHeartBg/xzsh_bj.png" x={-10} y={MIDDLE - 370} />
          <group id="grpCard" x={360} y={MIDDLE} scaleX={SCALE} scaleY={SCALE} />
          <group id="grpName" width={310} height={62} horizontalCenter={0} top={622}>
            <image id="imgPlate" {...FULL} />
            <label
              id="labName"
              size={30}
              fontFamily={family.display}
              textColor={color.plum[900]}
              horizontalCenter={0}
              verticalCenter={-1}
            />
          </group>
        </>
      }
      change={<Btn id="btnActive" kind="reward" size="l" label="激活" horizontalCenter={0} top={60} width={320} />}
    />
  </skin>,
);

skin(
  'GuardHeartActivationCardViewSkin',
  <skin width={CARD.w} height={CARD.h}>
    <image id="imgCard" x={20} y={40} width={600} height={800} />
    <image id="imgFrame" {...FULL} />
  </skin>,
);
