import type { SActorInfo } from '#proto/gen/actor';

const friend: SActorInfo = {
  actorId: 102,
  name: '全勤奖得主',
  head: 0,
  headFrame: '5',
  sign: '第四百二十一天。猫可以作证。',
  collectionCount: 142,
  clotheIds: [],
  guildName: '纽扣俱乐部',
};

export default {
  OtherRoleInfoPanel: () => [friend, 0],
  NameEditPanel: () => ['林小满'],
};
