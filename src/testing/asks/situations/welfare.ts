import { ProtoMap } from '#proto/ProtoMap';
import type { TestClient } from '../../client.ts';
import type { Situations } from '../Evening.ts';

const [CALENDAR, GIFTS] = [1, 3];
/** One quilt is full: what she can sew on is the first patch of the next. */
const FULL = 28;

const calendar =
  (isTodaySigned: boolean) =>
  ({ player }: TestClient) => {
    const days = Object.assign(player.state('signIn'), { signInDays: FULL, isTodaySigned });
    player.push(ProtoMap.welfareSignInInfo, days);
    return [CALENDAR];
  };

export default {
  WeifareView: {
    'the calendar': calendar(false),
    'a day to make up': calendar(true),
    'the gifts of the day': () => [GIFTS],
  },
} satisfies Situations;
