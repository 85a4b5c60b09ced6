import type { Letter } from './townLetters.ts';

/** What grandmother writes, wherever she is, by the achievement whose first stage the player has claimed. */
const CARDS: Record<string, string> = {
  舍得: '旧东西全扔了，人就轻了。\n那只小袜子不算。我拿它垫箱角。',
  你好呀: '交朋友别急，先看三年。\n我和对面那位，当天就合穿了一件雨衣。',
  今天穿什么: '出门照三遍镜子，万无一失。\n昨天裙子塞在袜子里，一路有人跟我说话。',
  衣橱初成: '出门带五件衣服就够。\n第六件关不进箱子，我坐在上面，认识了半车人。',
  从头到脚: '鞋买大一号，脚会长的。\n我的都长到海边来了。',
  一条街: '账本天天看，客人看一眼就行。\n这家旅馆记得我喝茶要淡。我多住了四天。',
  在路上: '返程票别买。想回来，走着也能回。\n我走了两天，方向反了。',
  聚光灯下: '上台别看人，看灯。\n我照做了。撞翻两排椅子，掌声最响。',
  故事的第一页: '迷路就问穿得最体面的人。\n他也不认识路。面倒是很好吃。',
  有求必应: '许愿要大声，小声的它听不见。\n我喊完，对岸有人喊：知道了！',
};

export function postcard(achievement: string): Letter | undefined {
  const text = CARDS[achievement];
  return text ? { title: '外婆的明信片', text } : undefined;
}
