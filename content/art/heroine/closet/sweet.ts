import {
  bags,
  beside,
  boots,
  CLOTH,
  coats,
  crowns,
  dresses,
  effects,
  extras,
  gowns,
  hair,
  handheld,
  hats,
  jewels,
  PATTERN,
  piece,
  robes,
  type Suit,
  shoes,
  tops,
} from './tools.ts';

/** Holidays, parties and tea. */
export const sweet: Suit[] = [
  {
    id: 10009,
    name: '海边来信',
    quality: 3,
    attribute: 'charm',
    tags: ['white', 'daily', 'flowers'],
    pieces: {
      hair: piece('海风长发', '有一点咸，有一点甜。', () => hair('waves', 'copper')),
      dress: piece('橘子花吊带裙', '裙摆一转，整片沙滩都香了。', () =>
        dresses.sundress('#fff8ec', PATTERN.floral('#ff9c8f', '#f7c65f', 0.9)),
      ),
      head: piece('宽檐草帽', '遮住太阳，留下雀斑。', () => hats.strawHat('#f5dfae', '#f4a58f')),
      shoes: piece('贝壳凉鞋', '倒出来的沙子，舍不得扔。', () => shoes.sandals('#e7b98a')),
      hand: piece('叠戴金镯', '碰在一起，是浪花的声音。', () => jewels.bangles()),
      ear: piece('浪花耳圈', '戴上就能听见海。', () => jewels.hoops()),
      hold: piece('装信的草篮', '信写给海，海还没回。', () => bags.basket('#ecd2a0', bags.letters)),
    },
  },
  {
    id: 10010,
    name: '甜心派对',
    quality: 3,
    attribute: 'charm',
    tags: ['pink', 'sweet', 'bows'],
    pieces: {
      hair: piece('玫瑰波波头', '彩纸落在上面，就当是发饰。', () => hair('bob', 'rose')),
      dress: piece('草莓奶霜裙', '转三圈会掉糖粉。', () => dresses.party('#f58fb0')),
      shoes: piece('金线高跟鞋', '跳到十二点，脚后跟先回家了。', () => shoes.strapHeels()),
      neck: piece('糖心项链', '咬一口会碎的，只能看。', () => jewels.heartPendant('#ff8fae')),
      ear: piece('小花耳钉', '收到的第一份礼物。', () => jewels.flowerStuds()),
      clip: piece('生日星星夹', '许愿的时候会亮一下。', () => crowns.starClips('#ffcf6a')),
      hold: piece('三只气球', '一只给你，一只给我，一只给风。', () =>
        handheld.balloons(['#ffb3c4', '#ffe08a', '#b9d9f2']),
      ),
    },
  },
  {
    id: 10014,
    name: '水手日记',
    quality: 3,
    attribute: 'lively',
    tags: ['blue', 'school', 'stripes'],
    pieces: {
      hair: piece('起航双马尾', '左舷一束，右舷一束。', () => hair('twinTails', 'honey', '#4d5784')),
      dress: piece('水手领百褶裙', '海军蓝，浪花白，心跳红。', () =>
        dresses.sailorDress('#fffdf9', '#4d5784', '#d9606a'),
      ),
      head: piece('小船长帽', '虽然船是纸折的。', () => hats.sailorCap('#ffffff', '#4d5784')),
      socks: piece('甲板长袜', '不怕浪打湿，会自己晒干。', () =>
        boots.socks('#ffffff', { top: 880, stripes: '#4d5784' }),
      ),
      shoes: piece('靠岸圆头鞋', '鞋扣是从旧船上捡的。', () => shoes.maryJanes('#4d5784')),
      chest: piece('锚形徽章', '走再远，也有地方停。', () =>
        extras.badge(
          () =>
            '<path d="M0 -12V12M-7 -5H7M-10 4Q-8 13 0 13Q8 13 10 4" fill="none" stroke="#c99a4c" stroke-width="3" stroke-linecap="round"/><circle cy="-14" r="3.4" fill="none" stroke="#c99a4c" stroke-width="2.4"/>',
        ),
      ),
    },
  },
  {
    id: 10020,
    name: '玫瑰茶会',
    quality: 4,
    attribute: 'charm',
    tags: ['red', 'sweet', 'lace'],
    pieces: {
      hair: piece('人偶卷发', '昨晚卷了四十九个发卷。', () => hair('ringlets', 'wheat', '#c95f7c')),
      dress: piece('玫瑰司康裙', '先涂奶油，再涂果酱，最后穿上。', () =>
        dresses.teaDress('#f2a9b5', CLOTH.white, PATTERN.floral('#fff0f0', '#c95f7c', 0.8)),
      ),
      head: piece('大蝴蝶结发箍', '茶匙掉了也不弯腰，会歪。', () => crowns.bowBand('#c95f7c')),
      socks: piece('蕾丝长袜', '花边数过了，一共二十六朵。', () =>
        boots.socks('#fffaf6', { top: 900, pattern: PATTERN.lace('#f0cfd4', 0.5), lace: CLOTH.white }),
      ),
      shoes: piece('丝绒圆头鞋', '踩到玫瑰花瓣不会痛。', () => shoes.maryJanes('#a8455f')),
      hand: piece('花边手袖', '端茶时翘起小指的资格证。', () => jewels.laceCuffs(CLOTH.white, '#c95f7c')),
      hold: piece('蕾丝阳伞', '影子也是花边的。', () =>
        handheld.parasol('#fbd3d9', { lace: CLOTH.white, handle: '#a8455f' }),
      ),
      ornament: piece('草莓蛋糕架', '三层，最上面那颗留给最后到的人。', () => beside.cakeStand()),
    },
  },
  {
    id: 10019,
    name: '舞台中央',
    quality: 4,
    attribute: 'lively',
    tags: ['pink', 'evening', 'stars'],
    effect: piece('安可音符', '唱到副歌，它们就飞起来。', () => effects.notes(['#ff8fb4', '#ffd873', '#9fc9f5'])),
    pieces: {
      hair: piece('应援色双马尾', '左边粉，右边也粉，整个场馆都粉。', () =>
        hair('twinTails', 'rose', '#8d86c9', '#8fb6f0'),
      ),
      dress: piece('安可蓬蓬裙', '三层裙摆，三次返场。', () => gowns.stageDress('#ff8fb4', '#b9a3ea', '#9fd0f5')),
      coat: piece('开场礼服外套', '金线是粉丝一针一针缝的。', () => coats.paradeJacket('#fff6fa')),
      shoes: piece('闪光舞靴', '跳到最后一个八拍也不脱胶。', () =>
        boots.boots('#fff3f8', { top: 930, laces: '#ff8fb4', cuff: '#b9a3ea', soleColour: '#ff8fb4' }),
      ),
      face: piece('耳麦', '试音，试音，喜欢你。', () => extras.headset()),
      hold: piece('星光话筒', '关掉以后，说的才是真话。', () => handheld.microphone('#ff9dbb')),
      front: piece('应援灯海', '每一盏，都在喊她的名字。', () => beside.lightSticks(['#ffb3d0', '#b9c9ff', '#ffe08a'])),
    },
  },
  {
    id: 10027,
    name: '庙会新春',
    quality: 3,
    attribute: 'lively',
    tags: ['red', 'oriental', 'flowers'],
    pieces: {
      hair: piece('年画双丸子', '两颗丸子，团团圆圆。', () => hair('spaceBuns', 'ink', '#e0525f')),
      top: piece('立领棉内衫', '贴身口袋里藏着压岁钱。', () => tops.turtleneck('#fff6ec')),
      bottom: piece('织金马面裙', '走一步，金线就亮一下。', () => robes.horseFaceSkirt('#c9485a', '#f2c66d')),
      coat: piece('毛边小红袄', '奶奶说，过年要红一点，再红一点。', () =>
        coats.paddedJacket('#d9525f', CLOTH.white, PATTERN.floral('#f7c5a6', '#ffe3a8', 0.8)),
      ),
      neck: piece('长命金锁', '保平安，也保开心。', () => jewels.lockRing()),
      shoes: piece('虎头绣花鞋', '踩着鞭炮屑去拜年。', () => shoes.embroidered('#d9525f', '#ffe3a8')),
      hold: piece('冰糖葫芦', '第一颗最酸，最后一颗最甜。', () => handheld.candyFruit()),
      clip: piece('绒花发簪', '一朵像石榴，一朵像你笑。', () => crowns.hairpins('#e0525f', '#ffd0a6')),
    },
  },
];
