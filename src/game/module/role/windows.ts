import { OtherRoleInfoPanel } from './card/OtherRoleInfoPanel.ts';
import { RoleInfoPanel } from './card/RoleInfoPanel.ts';
import { NameEditPanel } from './NameEditPanel.ts';
import { FeedbackPanel } from './operator/FeedbackPanel.ts';
import { SelectHeadPanel } from './SelectHeadPanel.ts';

export default { FeedbackPanel, NameEditPanel, OtherRoleInfoPanel, RoleInfoPanel, SelectHeadPanel };
