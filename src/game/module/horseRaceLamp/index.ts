import { HorseRaceLampModel } from './HorseRaceLampModel.ts';

export default { HorseRaceLampModel };
