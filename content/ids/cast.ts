/** The people of the story, with the names of their skeletons and pictures. No player may take their names. */
export const CAST = {
  小桃: 'shopGirl',
  沈桂香: 'grandmother',
  沈知言: 'designer',
  顾怀川: 'partner',
  程野: 'photographer',
  林知夏: 'student',
  周以宁: 'officeWorker',
  苏晚: 'rival',
} as const;
