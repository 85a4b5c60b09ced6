import { color, FULL, role, skin } from '#engine/skin';
import { A, Album, INK, Kept, Photo } from './album.tsx';

const WHOLE = { percentWidth: 100, percentHeight: 100 };

const Empty = ({ text }: { text: string }) => (
  <group id="grpEmpty" horizontalCenter={0} top={220}>
    <image source={`${A}wanted.png`} width={318} height={416} horizontalCenter={0} />
    <label style="body" textColor={INK} text={text} horizontalCenter={0} top={440} />
  </group>
);

skin(
  'CustomerInfoPanelSkin',
  <skin {...WHOLE}>
    <image source={`${A}scribbles.png`} left={30} bottom={34} />
    <Empty text="还没有客人坐下来" />
    <scroller {...FULL} bottom={28}>
      <group>
        <image id="imgWanted" source={`${A}wanted.png`} width={318} height={416} rotation={-0.9} />
        <list
          id="list"
          itemRenderer="CustomerInfoList"
          layout={{
            type: 'tile',
            requestedColumnCount: 2,
            horizontalGap: 16,
            verticalGap: 46,
            paddingLeft: 26,
            paddingTop: 46,
            paddingBottom: 40,
          }}
        />
      </group>
    </scroller>
  </skin>,
);

skin(
  'CustomerInfoListSkin',
  <skin width={324} height={424}>
    <group id="container" width={324} height={424}>
      <Photo />
      <label id="labName" style="strong" size={28} textColor={role.text} left={22} top={338} />
      <label id="labJob" style="label" textColor={role.textSoft} left={22} top={378} />
      <group id="grpNew" right={-8} top={-22} width={88} height={88} rotation={12}>
        <image source={`${A}fresh.png`} {...FULL} />
        <label style="strong" size={28} textColor={color.white} text="新" horizontalCenter={0} verticalCenter={-2} />
      </group>
    </group>
  </skin>,
);

skin(
  'CustomerMessagePanelSkin',
  <skin {...WHOLE}>
    <Empty text="还没有人留言" />
    <scroller {...FULL} bottom={28}>
      <list
        id="list"
        itemRenderer="CustomerMessageList"
        layout={{ type: 'vertical', gap: 24, paddingLeft: 30, paddingTop: 34, paddingBottom: 30 }}
      />
    </scroller>
  </skin>,
);

skin(
  'CustomerMessageListSkin',
  <skin width={652} height={138}>
    <image id="imgNote" left={-6} top={-4} />
    <image id="imgHead" width={100} height={100} left={18} verticalCenter={0} />
    <label id="labName" style="strong" size={28} textColor={role.text} left={136} top={26} />
    <label id="labTime" style="caption" textColor={role.textSoft} right={26} top={33} />
    <label id="labText" style="body" textColor={role.textLong} left={136} top={76} />
    <group id="grpNew" right={8} top={-12} width={76} height={76}>
      <image source={`${A}wax.png`} {...FULL} />
      <label id="labNew" style="strong" textColor={color.white} horizontalCenter={0} verticalCenter={-4} />
    </group>
  </skin>,
);

skin(
  'CustomerRecordsPanelSkin',
  <skin {...WHOLE}>
    <Empty text="还没有讲完的故事" />
    <scroller {...FULL} bottom={28}>
      <list
        id="list"
        itemRenderer="CustomerRecordsList"
        virtual={false}
        layout={{ type: 'vertical', gap: 24, paddingLeft: 30, paddingTop: 34, paddingBottom: 30 }}
      />
    </scroller>
  </skin>,
);

skin(
  'CustomerRecordsListSkin',
  <skin width={652} layout={{ type: 'vertical', gap: 12 }}>
    <group id="grpHead" width={652} height={108} touchChildren={false}>
      <image source={`${A}story.png`} left={-6} top={-4} />
      <image id="imgHead" width={88} height={88} left={18} top={10} />
      <label id="labName" style="strong" size={28} textColor={role.text} left={124} top={36} />
      <Kept right={84} top={34} />
      <group right={28} top={38} width={32} height={32}>
        <image
          id="imgArrow"
          source="kit_json.glyph_next"
          width={32}
          height={32}
          anchorX={16}
          anchorY={16}
          x={16}
          y={16}
          scaleX={-1}
        />
      </group>
    </group>
    <list
      id="list2"
      itemRenderer="CustomerRecordsStrList"
      virtual={false}
      layout={{ type: 'vertical', gap: 12, paddingLeft: 58, paddingBottom: 8 }}
    />
  </skin>,
);

skin(
  'CustomerRecordsStrListSkin',
  <skin width={594} height={80}>
    <image source={`${A}topic.png`} left={-6} top={-4} />
    <label id="labName" style="body" size={26} textColor={role.text} left={32} verticalCenter={-1} />
    <Kept right={26} verticalCenter={0} />
  </skin>,
);

const Fact = ({ id, i }: { id: string; i: number }) => (
  <group left={396} top={196 + i * 88} width={286} height={64}>
    <label id={id} style="strong" size={28} textColor={INK} left={0} top={0} />
    <image source={`${A}pencil.png`} left={0} top={46} width={286} height={10} />
  </group>
);

skin(
  'CustomerInfoViewSkin',
  <skin>
    <Album leaf={112} head={0}>
      <group left={34} top={156} width={324} height={424} rotation={-2}>
        <Photo />
        <image source={`${A}stickers.png`} left={26} top={340} width={220} height={64} />
      </group>
      {['labName', 'labSex', 'labAge', 'labJob'].map((id, i) => (
        <Fact id={id} i={i} />
      ))}
      <scroller left={0} right={0} top={610} bottom={28}>
        <list
          id="list"
          itemRenderer="CustomerInfoViewList"
          layout={{ type: 'vertical', gap: 20, paddingLeft: 30, paddingTop: 18, paddingBottom: 30 }}
        />
      </scroller>
    </Album>
  </skin>,
);

skin(
  'CustomerInfoViewListSkin',
  <skin width={652} height={102} states={['sealed', 'known']}>
    <image source={`${A}sealed.png`} left={-6} top={-4} when={{ known: { source: `${A}known.png` } }} />
    <label
      id="labName"
      style="label"
      bold
      textColor={INK}
      left={26}
      verticalCenter={-1}
      when={{ known: { textColor: color.blush[700] } }}
    />
    <label
      id="labText"
      style="body"
      size={26}
      textColor={color.plum[700]}
      left={206}
      verticalCenter={-1}
      when={{ known: { textColor: role.text, left: 186 } }}
    />
  </skin>,
);
