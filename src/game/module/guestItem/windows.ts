/*
 * Lists the box, the page and its two cell classes by name.
 */
import { GuestItemGetTipsView } from './GuestItemGetTipsView.ts';
import { GuestItemList, GuestItemRackList } from './GuestItemList.ts';
import { GuestItemView } from './GuestItemView.ts';

export default { GuestItemGetTipsView, GuestItemList, GuestItemRackList, GuestItemView };
