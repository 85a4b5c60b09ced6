/*
 * Sample arguments for the box: one thing, with no shelf or callback.
 */
import { Item } from '#proto/gen/guest';

export default { GuestItemGetTipsView: () => [Item.create({ id: 2 }), null, null, null] };
