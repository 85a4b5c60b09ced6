import type { SActorInfo } from '#proto/gen/actor';

const friend: SActorInfo = {
  actorId: 10_086,
  name: '苏晚',
  head: 0,
  headFrame: '5',
  sign: '风往哪边吹，裙摆就往哪边走',
  collectionCount: 142,
  clotheIds: [],
  guildName: '纽扣俱乐部',
};

export default {
  OtherRoleInfoPanel: () => [friend, 0],
  NameEditPanel: () => ['林小满'],
};
