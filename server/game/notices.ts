import { ProtoMap } from '#proto/ProtoMap';
import { commands } from '../commands.ts';

/** What hangs on the poster pillar. */
export const NOTICES = [
  {
    title: '末班电车时刻调整',
    content:
      '即日起，末班电车十点二十分发车。\n看见有人在跑，十点三十分发车。\n跑的人提着裙子，等她坐稳再发车。\n车上只有一位乘客时，报站照常，声音减半。',
  },
  {
    title: '关于五张寻猫启事',
    content:
      '今日本柱收到寻猫启事五张，分别寻找店长、小计、老板、大福和“那个谁”。\n经核对，是同一只猫。\n猫现在本柱顶上，已逐张看完。它对第三张的照片不满意。',
  },
  {
    title: '祈愿池每周一清洗',
    content:
      '每周一早上五点，捞硬币，换泡泡。\n捞上来的愿望，请本人认领。上周无人认领的有：\n早睡，三十九个。准点下班，三十八个。“随便”，一个。\n“随便”已经实现。',
  },
  {
    title: '天梯每周擦一次',
    content:
      '每周日十一点五十分起，时尚天梯停用十分钟。\n台阶要擦，掌声要数，主题要换。\n请勿在台阶上刻名字。\n上周擦掉一个，擦完才想起来，是冠军。已请她本人重刻。',
  },
  {
    title: '为什么有三座灯塔',
    content:
      '当年三位守塔人，一位要紫条纹，一位要黄条纹，一位要蓝格子。\n开了九年会，盖了三座。\n船长们表示：看得很清楚，就是不知道该听谁的。\n三位守塔人表示：听我的。',
  },
  {
    title: '关于抓币机里的猫',
    content:
      '昨日开箱检查。门锁完好，猫在里面。\n请它出来，它出来了。锁门，回头，它在里面。\n本机照常营业。\n玩的时候请别看它。它会以为你在抓它，很得意。',
  },
];

/** "@notice 猫找到了" lets a line run over everybody's screen. */
commands.set('notice', ({ game }, words) => {
  game.pushTo(game.everybody(), ProtoMap.commNotice, { displayPos: 1, msg: words.join(' ') || NOTICES[0]!.title });
});
