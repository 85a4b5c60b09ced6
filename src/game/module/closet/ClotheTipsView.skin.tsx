import { color, FULL, role, size, skin } from '#engine/skin';
import { Btn } from '#skins/buttons';
import { Hairline } from '#skins/panels';
import { GarmentPicture, GarmentTitle, Stars, SuitName } from './garment.tsx';

/** Beside the picture: what the piece is worth, and its story. */
const RIGHT = 330;

function Worth({ name, icon }: { name: string; icon: string }) {
  const words = { charm: '魅力', grace: '优雅', lively: '活泼' } as Record<string, string>;
  return (
    <group percentWidth={100} height={52}>
      <image source={`commom_json.${icon}`} width={36} height={36} left={0} verticalCenter={0} />
      <label style="label" textColor={role.textLong} text={words[name]} left={48} verticalCenter={0} />
      <label id={`lab${name[0]!.toUpperCase()}${name.slice(1)}`} style="strong" right={4} verticalCenter={0} />
    </group>
  );
}

skin(
  'ClotheTipsSkin',
  <skin>
    <component id="rect" class="Shade" />
    <group id="grpShowAction" width={size.popup} height={600} horizontalCenter={0} verticalCenter={0}>
      <image source="kit_json.tag" {...FULL} touchEnabled />
      <image source="kit_json.tag_ribbon" horizontalCenter={0} top={-62} />
      <GarmentTitle horizontalCenter={0} top={66} />
      <GarmentPicture id="imgShow" width={266} height={294} x={40} y={132}>
        <Stars horizontalCenter={0} bottom={14} />
      </GarmentPicture>
      <image id="imgType" scaleX={0.5} scaleY={0.5} x={52} y={144} />

      <group id="grpSerialNum" x={40} width={266} height={0}>
        <label id="labSerialNum" textColor={role.textSoft} horizontalCenter={0} />
      </group>
      <Btn id="btnGetWay" kind="go" size="s" label="获取途径" x={73} y={476} width={200} />

      <group x={RIGHT} y={132} width={250} layout={{ type: 'vertical', gap: 14 }}>
        <SuitName />
        <group id="grpAttr" percentWidth={100} layout={{ type: 'vertical', gap: 0 }}>
          <Worth name="charm" icon="ui_tab_ml" />
          <Worth name="grace" icon="ui_tab_yy" />
          <Worth name="lively" icon="ui_tab_hp" />
          <group height={14} />
          <Hairline width={250} />
        </group>
        <label id="labDes" style="body" textColor={role.textLong} percentWidth={100} />
      </group>

      <group id="grpClick" left={40} bottom={0} width={120} height={size.touch}>
        <label id="labId" style="caption" textColor={color.plum[400]} left={0} bottom={20} />
      </group>
      <button id="btnClose" skinName="CloseBtnSkin" right={-22} top={-22} />
    </group>
  </skin>,
);
