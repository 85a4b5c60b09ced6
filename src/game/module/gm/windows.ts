import { GmItem } from './GmItem.ts';
import { GmSubItem } from './GmSubItem.ts';
import { GmView } from './GmView.ts';

export default { GmView, GmItem, GmSubItem };
