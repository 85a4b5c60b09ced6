import { CreateRoleView } from './CreateRoleView.ts';

export default { CreateRoleView };
