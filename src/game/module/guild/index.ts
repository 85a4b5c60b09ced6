import { GuildCtrl } from './GuildCtrl.ts';
import { GuildModel } from './GuildModel.ts';

export default { GuildCtrl, GuildModel };
