import { Component, Ev, ItemRender, type List, type Scroller, stage, type TabBar, type ViewStack } from '#engine';
import { bind, color, FULL, quality, skin } from '#engine/skin';

export interface Garment {
  name: string;
  price: number;
  edge: string;
  ground: string;
}

const KINDS = ['连衣裙', '外套', '上衣', '下装', '袜子', '鞋子', '发型', '耳饰'];

export function garments(count: number): Garment[] {
  return Array.from({ length: count }, (_, i) => {
    const { edge, light } = quality[i % quality.length]!;
    return { name: `${KINDS[i % KINDS.length]} ${i + 1}`, price: 100 + ((i * 37) % 900), edge, ground: light };
  });
}

skin(
  'SampleTabSkin',
  <skin width={180} height={72} states={['up', 'down']}>
    <rect left={6} right={6} top={6} bottom={6} radius={30} fill={color.blush[500]} only="down" />
    <label
      horizontalCenter={0}
      verticalCenter={0}
      size={28}
      textColor={color.plum[700]}
      text={bind('data')}
      when={{ down: { textColor: color.white } }}
    />
  </skin>,
);

skin(
  'SampleRowSkin',
  <skin height={128} states={['up', 'down']}>
    <rect
      left={0}
      right={0}
      top={0}
      bottom={0}
      radius={20}
      fill={color.white}
      when={{ down: { fill: color.blush[100] } }}
    />
    <rect x={16} y={16} width={96} height={96} radius={20} fill={bind('data.ground')} />
    <rect x={36} y={36} width={56} height={56} radius={28} fill={bind('data.edge')} />
    <label x={136} y={30} size={28} textColor={color.plum[900]} text={bind('data.name')} />
    <label x={136} y={74} size={22} textColor={color.plum[500]} text={bind('data.price')} />
    <button id="btnBuy" skinName="SampleButtonSkin" right={20} verticalCenter={0} label="购买" />
  </skin>,
);

skin(
  'SampleButtonSkin',
  <skin width={144} height={64} states={['up', 'down']}>
    <rect {...FULL} radius={32} fill={color.mint[500]} />
    <label id="labelDisplay" horizontalCenter={0} verticalCenter={0} size={26} textColor={color.white} />
  </skin>,
);

skin(
  'SampleTileSkin',
  <skin width={156} height={180} states={['up', 'down']}>
    <rect {...FULL} radius={20} fill={bind('data.ground')} />
    <rect x={38} y={24} width={80} height={80} radius={40} fill={bind('data.edge')} />
    <label horizontalCenter={0} y={128} size={22} textColor={color.plum[900]} text={bind('data.name')} />
  </skin>,
);

skin(
  'SampleWindowSkin',
  <skin percentWidth={100} percentHeight={100}>
    <rect {...FULL} fill={color.cream[100]} />
    <tabbar id="tabBar" top={24} horizontalCenter={0} itemRendererSkinName="SampleTabSkin" items={['列表', '方格']} />
    <viewstack id="viewStack" left={24} right={24} top={120} bottom={24}>
      <scroller id="scroller" percentWidth={100} percentHeight={100}>
        <list
          id="list"
          itemRendererSkinName="SampleRowSkin"
          layout={{ type: 'vertical', gap: 12, horizontalAlign: 'justify' }}
        />
      </scroller>
      <scroller id="gridScroller" percentWidth={100} percentHeight={100}>
        <list
          id="grid"
          itemRendererSkinName="SampleTileSkin"
          layout={{ type: 'tile', requestedColumnCount: 4, verticalGap: 16, justify: 'gaps' }}
        />
      </scroller>
    </viewstack>
  </skin>,
);

/** A window as the game has many: tabs over pages, each with a long list. */
export interface SampleWindow {
  tabBar: TabBar;
  viewStack: ViewStack;
  scroller: Scroller;
  list: List;
  gridScroller: Scroller;
  grid: List;
}
export class SampleWindow extends Component {
  constructor() {
    super();
    this.skinName = 'SampleWindowSkin';
    this.list.items = garments(1000);
    this.grid.items = garments(1000);
    this.tabBar.on(Ev.CHANGE, () => (this.viewStack.selectedIndex = this.tabBar.selectedIndex));
  }
}

export function openSample(): SampleWindow {
  stage.removeChildren();
  return stage.addChild(new SampleWindow());
}

/** Rows of both lists that exist at all. */
export const rowsOf = (list: List) => list.children.filter(row => row instanceof ItemRender).length;
