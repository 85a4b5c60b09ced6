import { FULL, skin } from '#engine/skin';
import { Popup } from '#skins/frames';
import { LevelUp, Onward } from '#skins/levelUp';
import { Locket } from '../pieces.tsx';

const A = 'assets/ui/places/levelup/';

skin(
  'FetterRewardTipsViewSkin',
  <skin>
    <Popup height={980} dismiss>
      <scroller id="scroller" left={28} right={28} top={124} bottom={40}>
        <list id="list" itemRenderer="FetterRewardTipsList" layout={{ type: 'vertical', horizontalAlign: 'justify' }} />
      </scroller>
    </Popup>
  </skin>,
);

skin(
  'FetterRewardTipsListSkin',
  <skin width={584} height={163}>
    <group id="container" percentWidth={100} height={153}>
      <image id="imgGround" source="kit_json.card" {...FULL} />
      <group id="grpLevel" left={16} verticalCenter={-4}>
        <Locket id="eNameLabel" size={104} />
      </group>
      <group id="grpItem" left={140} top={6} height={148} layout={{ type: 'horizontal', gap: 16 }}>
        <component class="FetterRewardList" />
        <component class="FetterRewardList" />
        <component class="FetterRewardList" />
      </group>
    </group>
  </skin>,
);

const HEART = 262;
const RIM = HEART * (20 / 226);

/** Half of the locket: a picture cut to its heart. */
const Half = ({
  who,
  left,
  top,
  rotation,
  children,
}: {
  who: 'Him' | 'Her';
  left: number;
  top: number;
  rotation: number;
  children: unknown;
}) => (
  <group width={HEART} height={HEART} left={left} top={top} rotation={rotation}>
    <image source={`${A}back.png`} {...FULL} />
    {children as never}
    <image id={`heart${who}`} source={`${A}heart.png`} {...FULL} />
    <image source={`${A}rim.png`} left={-RIM} right={-RIM} top={-RIM} bottom={-RIM} />
  </group>
);

skin(
  'FettrtUpgradeTipsViewSkin',
  <skin>
    <LevelUp
      kind="bond"
      thing={
        <group>
          <Half who="Him" left={112} top={330} rotation={-7}>
            <image id="imgHim" width={403} height={672} left={-69} top={-36} />
          </Half>
          <Half who="Her" left={348} top={298} rotation={7}>
            <group id="grpHer" {...FULL} />
          </Half>
          <image source={`${A}hinge.png`} width={60} height={210} left={330} top={226} />
        </group>
      }
      change={
        <group>
          <Locket id="labOldLevel" size={124} left={150} top={34} alpha={0.8} />
          <Onward left={304} top={82} />
          <Locket id="labLevel" size={172} left={422} top={6} />
        </group>
      }
    />
  </skin>,
);
