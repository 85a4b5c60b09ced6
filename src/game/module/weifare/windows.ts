import { WeifareView } from './WeifareView.ts';
import { WelfareCloth } from './WelfareCloth.ts';

export default { WeifareView, WelfareCloth };
