import { expect, it } from 'vitest';
import { App } from '#core/App';
import { Business } from '#proto/gen/business';
import { startClient } from '#testing/client';

const model = () => App.getModel('BusinessModel');
const levels = () =>
  model()
    .getBusinessList()
    .map(shop => shop.level);

it('knows all shops in their order as soon as the server has told of the first ones', async () => {
  await startClient({ player: null });
  expect([levels(), model().getBusinessData(1), model().checkIsCanBuilded(1)]).toEqual([[], undefined, false]);
  await startClient({ player: 'new' });
  expect(levels()).toEqual([1, 0, 0, 0, 0, 0, 0]);
  // Those that a later list leaves out stay.
  model().onBusinessListChange([Business.create({ businessId: 2, level: 7 })]);
  expect(levels()).toEqual([1, 7, 0, 0, 0, 0, 0]);
});

it('lets the player into the shops that she has built, and into the next one', async () => {
  await startClient({ player: 'new' });
  // One that is being built has a record, but no level yet.
  model().onBusinessListChange([
    Business.create({ businessId: 2, state: 2 }),
    Business.create({ businessId: 4, level: 1 }),
  ]);
  expect([1, 2, 3, 4, 5].map(id => model().checkIsCanBuilded(id))).toEqual([true, true, false, true, false]);
});
