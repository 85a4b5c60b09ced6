import { GuildModel } from './GuildModel.ts';

export default { GuildModel };
