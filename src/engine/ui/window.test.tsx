import { beforeEach, expect, test } from 'vitest';
import { type Button, Component, Ev, type Image, type Label, Stage } from '#engine';
import { bind, skin } from '#engine/skin';

skin(
  'TestWindowSkin',
  <skin width={620} height={400} states={['normal', 'sold']}>
    <rect left={0} right={0} top={0} bottom={0} fill="#ffffff" radius={28} />
    <label id="labTitle" style="title" top={24} horizontalCenter={0} text={bind('data.name')} />
    <image id="imgIcon" x={40} y={100} when={{ sold: { alpha: 0.5 } }} />
    <button id="btnBuy" skinName="TestButtonSkin" label="购买" right={40} bottom={40} only="normal" />
    <label id="labSold" text="已售罄" right={40} bottom={40} only="sold" />
  </skin>,
);
skin(
  'TestButtonSkin',
  <skin width={220} height={80} states={['up', 'down', 'disabled']}>
    <image source="kit_json.button" left={0} right={0} top={0} bottom={0} only={['up', 'disabled']} />
    <image source="kit_json.button_down" left={0} right={0} top={0} bottom={0} only="down" />
    <label id="labelDisplay" style="button" horizontalCenter={0} verticalCenter={0} when={{ down: { alpha: 0.8 } }} />
  </skin>,
);

test('x', () => {
  const c = new Component();
  c.skinName = 'TestWindowSkin';
  const s = new Stage();
  s.addChild(c);
  s.validate();
  console.log(Object.keys(c));
});
