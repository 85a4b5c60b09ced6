import { HorseRaceLampPanel } from './HorseRaceLampPanel.ts';

export default { HorseRaceLampPanel };
