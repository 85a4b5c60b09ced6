import { AccelerateCommPanel } from './AccelerateCommPanel.ts';
import { AidNotesPanel, AidView } from './AidView.ts';

export default { AccelerateCommPanel, AidNotesPanel, AidView };
