import { WallowRegView } from './WallowRegView.ts';

// The form may be needed before the features' windows are there.
export default { WallowRegView };
