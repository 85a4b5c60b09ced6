import { PEOPLE, type PersonName } from '../../art/cast/people/index.ts';
import { skeleton } from '../../art/cast/skeleton.ts';

/** Everybody who speaks in the story. */
export default (Object.keys(PEOPLE) as PersonName[]).map(skeleton);
