import { RoleCtrl } from './RoleCtrl.ts';
import { RoleModel } from './RoleModel.ts';

export default { RoleCtrl, RoleModel };
