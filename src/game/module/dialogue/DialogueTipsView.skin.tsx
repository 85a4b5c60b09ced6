/*
 * Lays out three choice buttons in a column above the text box, and makes a skin for each cloth.
 * The column is anchored at its bottom, so fewer choices leave the lowest place unchanged.
 */
import { FULL, role, skin } from '#engine/skin';

const CLOTHS = ['rose', 'mint', 'butter'] as const;

/** Strips of cloth right above the words. */
skin(
  'DialogueTipsViewSkin',
  <skin>
    <group
      horizontalCenter={0}
      bottom={298}
      width={720}
      layout={{ type: 'vertical', gap: -4, horizontalAlign: 'center' }}
    >
      {(['eOneBtn', 'eTwoBtn', 'eThreeBtn'] as const).map((id, i) => (
        <button id={id} skinName={`DialogueChoice_${CLOTHS[i]}`} anchorX={332} />
      ))}
    </group>
  </skin>,
);

// The names made here must match those the buttons above ask for.
for (const cloth of CLOTHS) {
  skin(
    `DialogueChoice_${cloth}`,
    <skin width={664} height={116} states={['up', 'down', 'disabled']}>
      <image source={`dialogue_json.choice_${cloth}`} {...FULL} />
      <label id="labelDisplay" style="dialogue" bold textColor={role.text} left={148} verticalCenter={-8} />
    </skin>,
  );
}
