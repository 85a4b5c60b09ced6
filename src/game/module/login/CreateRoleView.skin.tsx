import { FULL, skin } from '#engine/skin';
import { Btn, RoundBtn } from '#skins/buttons';

skin(
  'CreateRolesSkin',
  <skin>
    {/* Nothing beneath it takes touches. */}
    <rect fill="#FFFFFF" alpha={0} {...FULL} />
    <group horizontalCenter={0} bottom={290} width={0} height={0}>
      <group id="grpEffect" />
      <group id="grpName" x={-250} y={-38} width={500} height={80}>
        <component class="FieldGround" left={0} width={400} top={0} height={80} />
        <input id="inputName" style="strong" maxChars={14} left={28} width={344} top={0} height={80} />
      </group>
      <RoundBtn id="btnRefresh" glyph="swap" x={170} y={-38} />
      <Btn id="btnCreate" kind="primary" size="l" label="就叫这个名字" x={-170} y={70} width={340} />
    </group>
  </skin>,
);
