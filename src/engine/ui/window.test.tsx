import { beforeEach, expect, test } from 'vitest';
import { type Button, Component, Ev, type Group, type Image, type Label, Stage } from '#engine';
import { bind, FULL, skin } from '#engine/skin';

// A window as the game writes them: a skin, a class, a test that opens it, taps it and reads it.

skin(
  'ShopTestSkin',
  <skin width={620} height={400} states={['open', 'sold']}>
    <rect {...FULL} fill="#ffffff" radius={28} />
    <label id="labTitle" style="title" top={24} horizontalCenter={0} text={bind('data.name')} />
    <label id="labCount" y={24} text={bind('data.count')} visible={bind('data.count')} />
    <image id="imgIcon" source="item_json.hat" x={40} y={100} when={{ sold: { alpha: 0.5, y: 120 } }} />
    <button id="btnBuy" skinName="BuyTestSkin" label="购买" right={40} bottom={40} only="open" />
    <label id="labSold" text="已售罄" right={40} bottom={40} only="sold" />
    <group id="grpStars" x={20} y={30} when={{ sold: { right: 0, height: 90 } }}>
      <rect width={60} height={10} />
    </group>
    <component id="inner" skinName="BuyTestSkin" width={100} />
  </skin>,
);
skin(
  'BuyTestSkin',
  <skin width={220} height={80} states={['up', 'down']}>
    <image id="imgUp" source="kit_json.button" {...FULL} only="up" />
    <image source="kit_json.button_down" {...FULL} only="down" />
    <label id="labelDisplay" style="button" horizontalCenter={0} verticalCenter={0} />
  </skin>,
);

class ShopTest extends Component {
  labTitle!: Label;
  labCount!: Label;
  imgIcon!: Image;
  btnBuy!: Button & { labelDisplay: Label };
  labSold!: Label;
  grpStars!: Group;
  inner!: Component & { labelDisplay: Label };
  data?: { name?: string; count?: number };
  readonly life: string[] = [];

  constructor() {
    super();
    for (const type of [Ev.SKIN, Ev.CREATED, Ev.ADDED]) this.on(type, () => this.life.push(type));
    this.skinName = 'ShopTestSkin';
    this.btnBuy.on(Ev.TAP, () => (this.currentState = 'sold'));
    this.inner.on(Ev.CREATED, () => this.life.push('inner created'));
    this.inner.on(Ev.ADDED, () => this.life.push('inner added'));
  }

  protected override childrenCreated(): void {
    this.life.push(`children created ${this.stage !== null}`);
  }

  show(data: ShopTest['data']): void {
    this.data = data;
    this.updateBindings('data');
  }
}

let stage: Stage;
let shop: ShopTest;
beforeEach(() => {
  stage = new Stage();
  shop = new ShopTest();
});

test('hooks come in order: skin, children created from the inside out, added from the outside in', () => {
  stage.addChild(shop);
  const created = ['skin', 'inner created', 'children created true', 'created', 'added', 'inner added'];
  expect(shop.life).toEqual(created);
  shop.removeFromParent();
  stage.addChild(shop);
  expect(shop.life).toEqual([...created, 'added', 'inner added']);
});

test('a tap on the button changes the state: parts come, go and change, and are as before afterwards', () => {
  stage.addChild(shop);
  const order = [...shop.children];
  stage.tap(620 - 40 - 110, 400 - 40 - 40);
  stage.validate();
  expect([shop.btnBuy.parent, shop.labSold.parent, shop.imgIcon.alpha, shop.imgIcon.y]).toEqual([null, shop, 0.5, 120]);
  expect(shop.labSold.x + shop.labSold.width).toBe(580);
  shop.currentState = '';
  expect(shop.children).toEqual(order);
  expect([shop.imgIcon.alpha, shop.imgIcon.y]).toEqual([1, 100]);
});

test('a state that gives an element another place or size gives back the former', () => {
  stage.addChild(shop);
  const box = () => {
    stage.validate();
    return [shop.grpStars.x, shop.grpStars.y, shop.grpStars.width, shop.grpStars.height];
  };
  expect(box()).toEqual([20, 30, 60, 10]);
  shop.currentState = 'sold';
  expect(box()).toEqual([560, 30, 60, 90]);
  shop.currentState = 'open';
  shop.grpStars.children[0]!.height = 15;
  expect(box()).toEqual([20, 30, 60, 15]);
});

test('bound parts follow the data, and say nothing about what it lacks', () => {
  const shown = () => [shop.labTitle.text, shop.labCount.text, shop.labCount.visible];
  expect(shown()).toEqual(['', '', false]);
  shop.show({ name: '草帽', count: 3 });
  expect(shown()).toEqual(['草帽', '3', true]);
  shop.show(undefined);
  expect(shown()).toEqual(['', '', false]);
});

test("a skin's size gives way to the owner's, and another skin replaces its parts beneath everything else", () => {
  expect([shop.width, shop.inner.width, shop.inner.height]).toEqual([620, 100, 80]);
  const dot = shop.btnBuy.addChild(new Component());
  const { labelDisplay } = shop.btnBuy;
  shop.btnBuy.skinName = 'OtherTestSkin';
  expect([shop.btnBuy.labelDisplay === labelDisplay, shop.btnBuy.label, shop.btnBuy.width]).toEqual([
    false,
    '购买',
    300,
  ]);
  expect(shop.btnBuy.children).toEqual([shop.btnBuy.labelDisplay, dot]);
  expect('imgUp' in shop.btnBuy).toBe(false);
});

skin(
  'OtherTestSkin',
  <skin width={300}>
    <label id="labelDisplay" style="button" />
  </skin>,
);

test.each([
  ['no state "dwon"', () => <skin states={['down']} children={<label when={{ dwon: {} }} />} />],
  ['no state "gone"', () => <skin children={<label only="gone" />} />],
  ['two parts are called "a"', () => <skin children={[<label id="a" />, <group children={<label id="a" />} />]} />],
])('a skin file is refused: %s', (reason, root) => {
  expect(() => skin('Wrong', root())).toThrow(reason);
});

test('a part cannot take the place of a method or an accessor', () => {
  skin('HidingTestSkin', <skin children={<label id="show" />} />);
  expect(() => (shop.skinName = 'HidingTestSkin')).toThrow('"show"');
});

test('a name that the theme lacks is an error, and the component keeps its skin', () => {
  expect(() => (shop.skinName = 'NoSkin')).toThrow('"NoSkin"');
  expect([shop.skinName, shop.labTitle.parent]).toEqual(['ShopTestSkin', shop]);
});
