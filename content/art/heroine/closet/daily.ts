import {
  bags,
  beside,
  boots,
  bottoms,
  CLOTH,
  coats,
  crowns,
  dresses,
  extras,
  hair,
  handheld,
  hats,
  jewels,
  PATTERN,
  piece,
  type Suit,
  shoes,
  star,
  tops,
  wings,
} from './tools.ts';

/** Clothes for days that need nothing special. */
export const daily: Suit[] = [
  {
    id: 10052,
    name: '初来乍到',
    quality: 1,
    attribute: 'lively',
    tags: ['pink', 'daily', 'flowers'],
    pieces: {
      hair: piece('晨风长发', '拖着行李箱走出车站时，风先认出了她。', () =>
        hair('fringed', 'chestnut', undefined, '#e6b083'),
      ),
      top: piece('第一天衬衫', '熨了三遍的领子，和一颗扑通扑通的心。', () => tops.blouse(CLOTH.white)),
      bottom: piece('花田半裙', '把家乡的花田穿在身上，就不怕想家。', () =>
        bottoms.midi(CLOTH.blush, PATTERN.floral('#fff4ee', '#ffe3a8')),
      ),
      shoes: piece('不怕走远鞋', '店员说这双最耐走，她当真了。', () => shoes.pumps(CLOTH.rose)),
      ornament: piece('一周行李箱', '说好只住一周。糖带了一整罐，外婆给的。', () => beside.suitcase('#e8a0a8')),
    },
  },
  {
    id: 10002,
    name: '慵懒周末',
    quality: 1,
    attribute: 'lively',
    tags: ['green', 'daily', 'knit'],
    pieces: {
      hair: piece('赖床丸子头', '三秒扎好，一整天不塌。', () => hair('updo', 'cocoa')),
      top: piece('云朵卫衣', '口袋里装得下两块曲奇和一个下午。', () => tops.hoodie(CLOTH.mint)),
      bottom: piece('阔腿牛仔裤', '走到哪里，风就跟到哪里。', () => bottoms.wideJeans(CLOTH.denim)),
      shoes: piece('小熊拖鞋', '只在家里见客。', () => shoes.slippers('#d9b08c')),
    },
  },
  {
    id: 10003,
    name: '条纹午后',
    quality: 1,
    attribute: 'charm',
    tags: ['blue', 'daily', 'stripes'],
    pieces: {
      hair: piece('汽水短发', '剪短那天，连影子都轻了。', () => hair('bob', 'honey')),
      top: piece('海平线条纹衫', '一条是海，一条是天。', () =>
        tops.tee('#fff7f0', turn => PATTERN.stripes('#8fb6d9', 1, turn)),
      ),
      bottom: piece('一排纽扣裙', '从上往下数，每一颗都是好日子。', () =>
        bottoms.buttoned('#7f9fcb', PATTERN.denim('#ffffff')),
      ),
      shoes: piece('白帆布鞋', '下雨前要记得绕开水坑。', () => shoes.sneakers('#ffffff')),
      socks: piece('花边短袜', '露出来一点点，刚刚好。', () => boots.ankleSocks('#fff7f0')),
      hold: piece('帆布购物袋', '本来只想买葱，结果买了一束雏菊。', () => bags.tote('#fff3dc')),
      clip: piece('双星发卡', '借了两颗星星，天亮前还。', () => crowns.starClips('#ffd873')),
    },
  },
  {
    id: 10006,
    name: '青柠校园',
    quality: 2,
    attribute: 'lively',
    tags: ['yellow', 'school', 'checks'],
    pieces: {
      hair: piece('课间麻花辫', '左边记单词，右边记心事。', () => hair('braids', 'chestnut')),
      top: piece('值日生衬衫', '粉笔灰拍一拍就没有了。', () => tops.shirt('#ffffff')),
      bottom: piece('格子百褶裙', '一共十八道褶，每天早上数一遍。', () =>
        bottoms.pleated('#7e93c8', PATTERN.tartan('#5a6aa6', '#ffe9b0', 0.9)),
      ),
      socks: piece('双杠及膝袜', '跑八百米的时候从来不掉。', () => boots.socks('#ffffff', { stripes: '#7e93c8' })),
      shoes: piece('图书馆乐福鞋', '走起来没有声音，除非踩到秘密。', () => shoes.loafers('#7a4a48')),
      chest: piece('柠檬针织背心', '酸甜口味，适合考试前穿。', () => tops.knitVest('#f7d98f')),
      clip: piece('蝴蝶结发带', '系在头上，比系在礼物上更开心。', () => crowns.ribbon('#f4a7b6')),
    },
  },
  {
    id: 10005,
    name: '晨跑计划',
    quality: 2,
    attribute: 'lively',
    tags: ['pink', 'sport', 'stripes'],
    pieces: {
      hair: piece('元气高马尾', '甩一甩，困意就掉了。', () => hair('ponytail', 'honey')),
      top: piece('冲刺短背心', '目标五公里，先跑到早餐店。', () => tops.sportTop('#ff8fa6')),
      bottom: piece('侧边跑步裤', '两道粉线替她记着里程。', () => bottoms.leggings('#5c5470')),
      coat: piece('热身外套', '拉链拉到一半最神气。', () => coats.trackJacket('#ffffff')),
      shoes: piece('起跑线球鞋', '鞋带系了两次蝴蝶结。', () => shoes.sneakers('#ffffff', '#ffb3c4', '#ff8fa6')),
      head: piece('吸汗发带', '刘海终于安静了。', () => crowns.headband('#ffffff')),
      hold: piece('冰柠檬水壶', '晃一晃，听见夏天。', () => handheld.bottle('#a9dcf0')),
    },
  },
  {
    id: 10007,
    name: '雨天的心情',
    quality: 2,
    attribute: 'lively',
    tags: ['yellow', 'daily', 'stripes'],
    pieces: {
      hair: piece('雨丝侧辫', '淋了一点雨，反而更好编。', () => hair('sideBraid', 'plum')),
      top: piece('彩虹条纹衫', '雨停之后会用到的。', () =>
        tops.tee('#fff7f0', turn => PATTERN.stripes('#f6b6a6', 1, turn)),
      ),
      bottom: piece('窄腿牛仔裤', '塞进雨靴里，正正好。', () => bottoms.slimJeans('#6f86b8')),
      coat: piece('小鸭子雨衣', '整条街最亮的一盏灯。', () => coats.raincoat(CLOTH.butter)),
      shoes: piece('波点雨靴', '水坑不是障碍，是游乐场。', () =>
        boots.boots('#7fcfc0', { top: 980, soleColour: '#fff7e0', pattern: PATTERN.dots('#ffffff', 0.8) }),
      ),
      hold: piece('薄荷波点伞', '伞下刚好站得下两个人。', () =>
        handheld.parasol(CLOTH.mint, { print: PATTERN.dots('#ffffff', 1.5) }),
      ),
    },
  },
  {
    id: 10008,
    name: '面包的香气',
    quality: 2,
    attribute: 'charm',
    tags: ['red', 'daily', 'checks'],
    pieces: {
      hair: piece('发酵麻花辫', '和面团一样，要耐心编。', () => hair('braids', 'copper', '#d9606a')),
      dress: piece('红格子衬衫裙', '每个格子里都有一口热乎乎的早晨。', () =>
        dresses.shirtDress('#fff3ea', PATTERN.gingham('#d9606a', 1), '#a9714f'),
      ),
      waist: piece('面粉围裙', '口袋里永远有一块刚出炉的饼干。', () => extras.apron(CLOTH.cream)),
      head: piece('烘焙头巾', '面粉沾在上面，像雪。', () => hats.headscarf('#d9606a', PATTERN.dots('#fff3ea', 1.4))),
      shoes: piece('木底圆头鞋', '走起来咚咚响，像在敲门送面包。', () => shoes.maryJanes('#a9714f')),
      hold: piece('法棍提篮', '回家路上少了一截，是它自己断的。', () => bags.basket()),
    },
  },
  {
    id: 10030,
    name: '星空露营',
    quality: 2,
    attribute: 'lively',
    tags: ['green', 'sport', 'stars'],
    pieces: {
      hair: piece('篝火双丸子', '火星溅起来的时候，绑紧一点。', () => hair('spaceBuns', 'cocoa', '#f2b35e')),
      top: piece('松针套头衫', '闻起来像刚下过雨的山。', () => tops.hoodie('#8fb59a', star(361, 430, 15, '#ffe9a8'))),
      bottom: piece('工装口袋裤', '地图、指南针、三颗糖。', () => bottoms.cargo('#d9cdb8')),
      shoes: piece('翻山短靴', '鞋底沾着三座山的泥。', () =>
        boots.boots('#b98a5c', { top: 1066, laces: '#fff3dc', soleColour: '#6b4a45' }),
      ),
      back: piece('看星星背包', '装得下一条毯子，和整条银河。', () => wings.backpack('#e9a95e', '#c9834a')),
      neck: piece('方巾领结', '能包扎、能擦汗，也能好看。', () =>
        jewels.neckerchief('#e07a5f', PATTERN.dots('#fff', 0.8)),
      ),
      ornament: piece('小小篝火', '棉花糖要离火三指远。', () => beside.campfire()),
    },
  },
];
