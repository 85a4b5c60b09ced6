import { BeginnerLoginItem } from './BeginnerLoginItem.ts';
import { BeginnerLoginView } from './BeginnerLoginView.ts';

export default { BeginnerLoginItem, BeginnerLoginView };
