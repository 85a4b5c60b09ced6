import { GameCmd } from './GameCmd.ts';

export default { GameCmd };
