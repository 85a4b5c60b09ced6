import { FULL, role, skin } from '#engine/skin';
import { family, type } from '#engine/skin/tokens';
import { Btn } from '#skins/buttons';

const A = 'assets/ui/places/letters/';

skin(
  'MailItemRenderSkin',
  <skin width={720} states={['normal', 'extend']}>
    <group only="normal" width={720} height={130}>
      <image source={`${A}board.png`} top={108} />
      <image id="imgEnvelope" left={24} width={672} height={122} top={0} />
    </group>

    <group id="grpOpen" only="extend" width={720}>
      <image source={`${A}board.png`} bottom={0} />
      <image source={`${A}open.png`} left={12} right={12} top={0} bottom={18} />
      <image source={`${A}stamp.png`} width={100} height={118} right={68} top={108} />
      <image source={`${A}postmark.png`} width={176} height={100} right={104} top={112} />
      <label id="labText" style="body" lineSpacing={14} textColor={role.textLong} left={76} width={568} top={238} />
      <group id="grpPocket" left={12} right={12} bottom={18} height={246}>
        <image source={`${A}pocket.png`} {...FULL} />
      </group>
      <list
        id="listGifts"
        itemRenderer="SlotItemHaveCount"
        left={52}
        bottom={58}
        layout={{
          type: 'tile',
          requestedColumnCount: 4,
          horizontalGap: 10,
          verticalGap: 10,
          columnWidth: 96,
          rowHeight: 96,
          horizontalAlign: 'justify',
          verticalAlign: 'justify',
        }}
      />
      <Btn id="btnGet" kind="go" label="领取" right={50} bottom={66} width={176} />
    </group>

    <label
      id="labTitle"
      style="strong"
      textColor={role.text}
      left={172}
      top={22}
      maxWidth={420}
      when={{ extend: { left: 76, top: 130, size: type.heading.size, fontFamily: family.display } }}
    />
    <group left={172} top={62} layout={{ type: 'horizontal', gap: 16 }} when={{ extend: { left: 76, top: 180 } }}>
      <label id="labDate" style="caption" textColor={role.textLong} />
      <label id="labTime" style="caption" textColor={role.textLong} />
    </group>
    <image id="imgRibbon" source={`${A}ribbon.png`} left={606} width={72} height={104} top={6} />
    <image id="imgRed" source="commom_json.com_red" left={676} width={22} height={22} top={0} />
  </skin>,
);
