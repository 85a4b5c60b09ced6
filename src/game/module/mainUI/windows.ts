import { MainUIView } from './MainUIView.ts';

export default { MainUIView };
