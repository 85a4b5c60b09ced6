/** What a week of the wishing pool is called, and what runs over everybody's screen when it begins. Six take turns. */
const WEEKS: readonly (readonly [name: string, line: string])[] = [
  ['岸上水里', '公主想下水，人鱼想上岸。池子两头跑。'],
  ['十二点以后', '魔女刚下班，晚宴刚开席。门口停着一把扫帚。'],
  ['月亮下午茶', '仙子带了兔子，茶会备了司康。兔子先到。'],
  ['岸上水里', '公主会憋气了。人鱼买了鞋，舍不得踩地。'],
  ['十二点以后', '魔女说她不饿。停车场少了一辆南瓜车。'],
  ['月亮下午茶', '这回司康摆得很高。兔子笑了一下。'],
];

export function newsOfWeek(week: number): string {
  const [name, line] = WEEKS[week % WEEKS.length]!;
  return `本周池·${name}：${line}`;
}
