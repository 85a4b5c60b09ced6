import { FULL, size, skin } from '#engine/skin';

/** Higher than any screen, so that no edge shows but the one that moves. */
const HEIGHT = size.stage.maxH + 240;
const HEM = 64;

/** Two curtains: velvet, with a row of lamps along the edges that meet. */
skin(
  'BattleScreenShowSkin',
  <skin>
    <group id="content" {...FULL}>
      <group id="grpUp" percentWidth={100} height={HEIGHT}>
        <group id="grpUpBody" {...FULL}>
          <rect fill="#B83F5E" {...FULL} />
        </group>
        <group id="grpUpEffect" left={0} right={0} bottom={0} height={HEM} />
      </group>
      <group id="grpDown" percentWidth={100} height={HEIGHT}>
        <group id="grpDownBody" {...FULL}>
          <rect fill="#B83F5E" {...FULL} />
        </group>
        <group id="grpDownEffect" left={0} right={0} top={0} height={HEM} />
      </group>
    </group>
  </skin>,
);
