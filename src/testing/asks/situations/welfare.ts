import { ProtoMap } from '#proto/ProtoMap';
import type { TestClient } from '../../client.ts';
import type { Situations } from '../Evening.ts';

const [CALENDAR, GIFTS] = [1, 3];

function hasSignedToday({ player }: TestClient): unknown[] {
  const days = player.state('signIn');
  days.isTodaySigned = true;
  player.push(ProtoMap.welfareSignInInfo, days);
  return [CALENDAR];
}

export default {
  WeifareView: {
    'the calendar': () => [CALENDAR],
    'a day to make up': hasSignedToday,
    'the gifts of the day': () => [GIFTS],
  },
} satisfies Situations;
