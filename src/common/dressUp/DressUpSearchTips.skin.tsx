import { color, FULL, role, skin } from '#engine/skin';
import { Btn } from '../skins/buttons.tsx';
import { Popup } from '../skins/frames.tsx';

const ATTRIBUTES = ['魅力', '优雅', '活泼'];

function Attribute({ n }: { n: number }) {
  return (
    <group id={`grpAttr${n}`} width={168} height={148} touchEnabled touchChildren={false}>
      <image source="kit_json.well" {...FULL} />
      <image id={`imgAttr${n}`} source="kit_json.slot_on" {...FULL} visible={false} />
      <image
        source={`commom_json.${['ui_tab_ml', 'ui_tab_yy', 'ui_tab_hp'][n - 1]}_big`}
        horizontalCenter={0}
        top={14}
      />
      <label style="label" textColor={role.textLong} text={ATTRIBUTES[n - 1]} horizontalCenter={0} bottom={12} />
    </group>
  );
}

function Quality({ n }: { n: number }) {
  return (
    <group id={`grpQuality${n}`} width={98} height={88} touchEnabled touchChildren={false}>
      <image source={`kit_json.slot_${n - 1}`} {...FULL} />
      <image id={`imgQuality${n}`} source="kit_json.slot_on" {...FULL} visible={false} />
      <image source={`kit_json.rarity_${n}`} horizontalCenter={0} verticalCenter={-1} scaleX={1.2} scaleY={1.2} />
    </group>
  );
}

skin(
  'DressUpSearchTipsSkin',
  <skin>
    <Popup height={640}>
      <label style="body" textColor={role.textSoft} text="最擅长" left={44} top={136} />
      <group horizontalCenter={0} top={178} layout={{ type: 'horizontal', gap: 16 }}>
        {[1, 2, 3].map(n => (
          <Attribute n={n} />
        ))}
      </group>
      <label style="body" textColor={role.textSoft} text="品质" left={44} top={350} />
      <group horizontalCenter={0} top={392} layout={{ type: 'horizontal', gap: 12 }}>
        {[1, 2, 3, 4, 5].map(n => (
          <Quality n={n} />
        ))}
      </group>
      <Btn id="btnReset" kind="plain" label="重置" left={40} bottom={40} width={260} />
      <Btn id="btnOk" kind="primary" label="确定" right={40} bottom={40} width={260} />
    </Popup>
  </skin>,
);
void color;
