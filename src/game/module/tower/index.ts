import { TowerCtrl } from './TowerCtrl.ts';
import { TowerModel } from './TowerModel.ts';

export default { TowerCtrl, TowerModel };
