/*
 * Lays out one row of the achievement list, 700 by 158, and below it the stars that the row nests
 * by skin name. Three plates of full size lie on one another, so the renderer changes the look of
 * a row by showing or hiding the upper two. The prize slot and the clip share one square of 96 by
 * 96, which puts the glow right at the prize.
 */
import { FULL, skin } from '#engine/skin';
import { Bar, Clip } from '#skins/bars';

const A = 'assets/ui/places/stars/';
const CREAM = '#FFF4DC';
const PALE = '#C9CFF6';

/** A plate of enamel. What can be claimed lies in a full moon. */
skin(
  'AchieveItemRenderSkin',
  <skin width={700} height={158}>
    <group id="container" width={700} height={158}>
      <image id="imgBg" {...FULL} />
      <image id="imgReady" source={`${A}plate_ready.png`} {...FULL} />
      <image id="imgDone" source={`${A}plate_done.png`} {...FULL} />
      <label id="labTitle" style="strong" textColor={CREAM} left={42} top={28} />
      <component id="stars" class="StarCom" skinName="AchieveStarsSkin" top={27} height={30} />
      <label id="labDes" style="label" bold={false} textColor={PALE} left={42} top={66} />
      <Bar id="progress" slideDuration={0} left={42} top={106} width={252} height={20} />
      <label id="labCount" style="caption" bold textColor={CREAM} left={306} top={102} />
      <Clip id="mcSuccess" effectSource="eff_goal" right={36} top={31} width={96} height={96} />
      <component id="slot" class="SlotItem" right={36} top={31} width={96} height={96} touchEnabled />
      <image id="imgTick" source="kit_json.tick" width={48} height={48} right={32} bottom={27} />
      <image id="imgRed" source="commom_json.com_red" right={28} top={23} />
    </group>
  </skin>,
);

/** Stars that don't shine yet are faint by night. */
skin(
  'AchieveStarsSkin',
  <skin width={160} height={30}>
    <group id="grpCont" {...FULL}>
      <list
        id="dgList"
        itemRenderer="Star"
        itemRendererSkinName="AchieveStarSkin"
        horizontalCenter={0}
        verticalCenter={0}
        layout={{ type: 'horizontal', gap: 2 }}
      />
    </group>
  </skin>,
);

// The same star lies twice on one spot: the faint one has no id and stays, while imgStar can be
// reached. With the list's gap of 2 each star takes 30 + 2 = 32, the width that the row's renderer
// reckons with.
skin(
  'AchieveStarSkin',
  <skin width={30} height={30}>
    <image source="kit_json.star" alpha={0.26} />
    <image id="imgStar" source="kit_json.star" />
  </skin>,
);
