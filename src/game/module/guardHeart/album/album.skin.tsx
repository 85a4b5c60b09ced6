import { color, FULL, skin } from '#engine/skin';
import { AwningHead, BEYOND, Room } from '#skins/rooms';
import { CardFace, CREAM, NIGHT } from '../cardFace.tsx';

const A = 'assets/ui/guardHeart/';

skin(
  'GuardHeartViewSkin',
  <skin>
    <Room ground={<image source={`${A}velvet.jpg`} horizontalCenter={0} top={0} />}>
      <scroller id="scroller" width={720} horizontalCenter={0} top={112} bottom={BEYOND}>
        <component
          id="list"
          class="CustomList"
          itemRenderer="GuardHeartList"
          layout={{
            type: 'tile',
            horizontalGap: 8,
            verticalGap: 20,
            justify: 'gaps',
            paddingLeft: 14,
            paddingRight: 14,
            paddingTop: 108,
            paddingBottom: 100,
          }}
        />
      </scroller>
      <group id="grpEmpty" width={560} horizontalCenter={0} verticalCenter={20} visible={false}>
        <image source={`${A}asleep.png`} width={320} height={440} horizontalCenter={0} />
        <label
          style="body"
          textColor={CREAM}
          text={'相册还空着。\n集齐一套衣服，它就会变成回忆。'}
          textAlign="center"
          lineSpacing={10}
          horizontalCenter={0}
          top={470}
        />
      </group>
      <AwningHead source={`${A}awning.png`} title="记忆相册" />
      <group width={672} height={72} horizontalCenter={0} top={132}>
        <rect fill={NIGHT} alpha={0.78} radius={36} {...FULL} />
        <tabbar
          id="tabBar"
          left={6}
          right={6}
          top={6}
          bottom={6}
          itemRenderer="TabItem"
          itemRendererSkinName="AlbumTabSkin"
          items={['全部', '魅力', '优雅', '活泼']}
          layout={{ type: 'horizontal', horizontalAlign: 'justify', verticalAlign: 'justify' }}
        />
      </group>
    </Room>
  </skin>,
);

skin(
  'AlbumTabSkin',
  <skin height={60} states={['up', 'down']}>
    <rect fill="#F7E7C5" radius={30} {...FULL} only="down" />
    <label
      id="labelDisplay"
      size={26}
      textColor={CREAM}
      horizontalCenter={0}
      verticalCenter={-1}
      when={{ down: { textColor: color.plum[900], bold: true } }}
    />
  </skin>,
);

skin(
  'GuardHeartListSkin',
  <skin width={340} height={466}>
    <group id="container" width={340} height={466}>
      <group id="grpCard" width={340} height={466}>
        <CardFace width={339} look="album" />
        <image id="imgRed" source="commom_json.com_red" width={26} height={26} right={8} top={14} />
      </group>
    </group>
  </skin>,
);

/** As outfits carry it. */
skin(
  'GuardHeartList1Skin',
  <skin width={160} height={220}>
    <CardFace width={160} look="carried" />
  </skin>,
);
