/** What the pedlar has seen at the pictures: a shop can make a product from each drawing. */
interface Seen {
  /** Of the product, and of its drawing. */
  id: number;
  /** What he says of the drawing. */
  said: string;
  /** What he has missed of the film. The drawings of these are sold too, with tickets to go and see. */
  missed?: string;
}

/** In the order of the street's shops, from which the bundles have their numbers. */
export const PEDLAR: Seen[] = [
  { id: 10112, said: '照着电影画的。前排也戴帽子，帽檐靠猜。' },
  { id: 10117, said: '她转圈，我转纸。画完了，两个人都晕。', missed: '看完告诉我，她停了没有。' },
  { id: 10206, said: '全场都在哭，我在画布丁。它也在抖。', missed: '看完告诉我，他们哭什么。' },
  { id: 10306, said: '他俩在花篮后面和好了。我光顾着画花篮。', missed: '看完告诉我，谁先开的口。' },
  { id: 10406, said: '镜头就一秒。镜子里的人没画上，你自己照。', missed: '看完告诉我，镜子里是谁。' },
  { id: 10506, said: '看了六场才画全。每一场，她都摘得太快。', missed: '看完告诉我，她摘了去哪儿。' },
  { id: 10606, said: '她一吹蜡烛，银幕就黑了。后半张是摸黑画的。', missed: '看完告诉我，她许了什么愿。' },
  { id: 10706, said: '片子断在这儿。有人站起来讲结局，我捂着耳朵。', missed: '看完告诉我，结局好不好。' },
];
