import { WeifareView } from './WeifareView.ts';

export default { WeifareView };
