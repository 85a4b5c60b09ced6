import { FeedbackPanel } from './FeedbackPanel.ts';
import { NameEditPanel } from './NameEditPanel.ts';
import { OtherRoleInfoPanel } from './OtherRoleInfoPanel.ts';
import { RoleInfoPanel } from './RoleInfoPanel.ts';
import { SelectHeadPanel } from './SelectHeadPanel.ts';

export default { FeedbackPanel, NameEditPanel, OtherRoleInfoPanel, RoleInfoPanel, SelectHeadPanel };
