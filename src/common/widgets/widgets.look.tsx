import { App } from '#core/App';
import { AttrEnum } from '#core/AttrEnum';
import { Collection, Ev, Group, StageTouch } from '#engine';
import { Sample, Samples, type Scenes, scene } from '#look';
import type { CountProgressBar } from './bars/CountProgressBar.ts';
import type { ProgressBarEx } from './bars/ProgressBarEx.ts';
import { GuoChangeEff } from './covers/GuoChangeEff.ts';
import { DarkImage, eImgDirect } from './heads/DarkImage.ts';
import type { RoleHeadCom } from './heads/RoleHeadCom.ts';
import { MovieClipSetter } from './MovieClipSetter.ts';
import type { ButtonList } from './menus/ButtonList.ts';
import { ClothBtnList, TuJianBtnList } from './menus/menuButtons.ts';
import type { MoneyTopBar } from './money/MoneyTopBar.ts';
import type { InputNumCom } from './numbers/InputNumCom.ts';
import type { RunNumberLab } from './numbers/RunNumberLab.ts';
import type { RewardLiheCom } from './RewardLiheCom.ts';
import type { StarCom } from './StarCom.ts';
import type { ScrollTabBar } from './tabs/ScrollTabBar.ts';

const BANNERS = 'assets/icon/buttonListIcon/';
const BARS = ['dayTask_json.dayTask_3', 'kit_json.bar_mint', 'kit_json.bar_gold', 'kit_json.bar_lilac'];

export default {
  indicators: scene<{ stars: StarCom; many: StarCom; number: RunNumberLab } & Record<string, RewardLiheCom>>(
    <Samples>
      <Sample name="StarCom">
        <component id="stars" class="StarCom" />
        <component id="many" class="StarCom" />
      </Sample>
      <Sample name="RedPoint">
        {[0, 3, 12, 128].map(redNum => (
          <component class="RedPoint" redNum={redNum} />
        ))}
      </Sample>
      <Sample name="RewardLiheCom 0, 1, 2">
        {[0, 1, 2].map(state => (
          <component id={`box${state}`} class="RewardLiheCom" />
        ))}
      </Sample>
      <Sample name="RunNumberLab">
        <component id="number" class="RunNumberLab" />
      </Sample>
    </Samples>,
    parts => {
      Object.assign(parts.stars, { starMaxCount: 5, starCount: 3.5 });
      Object.assign(parts.many, { starMaxCount: 8, starCount: 6 });
      for (const state of [0, 1, 2]) parts[`box${state}`]!.rewardState = state;
      parts.number.text = '1208';
    },
  ),

  bars: scene<Record<string, ProgressBarEx & CountProgressBar>>(
    <Samples>
      <Sample name="ProgressBarEx">
        {BARS.slice(0, 2).map((thumbSoure, i) => (
          <component class="ProgressBarEx" skinName="ProgressBarExSkin" thumbSoure={thumbSoure} value={70 - i * 25} />
        ))}
      </Sample>
      <Sample name="short fills">
        {[0, 4, 10].map(value => (
          <component class="ProgressBarEx" skinName="ProgressBarExSkin" value={value} width={180} />
        ))}
      </Sample>
      <Sample name="with its text">
        {BARS.slice(2).map(thumbSoure => (
          <component
            class="ProgressBarEx"
            skinName="ProgressBarTextSkin"
            thumbSoure={thumbSoure}
            maximum={10}
            value={9}
          />
        ))}
      </Sample>
    </Samples>,
    () => {},
  ),

  controls: scene<{ number: InputNumCom; bar: ScrollTabBar; words: ScrollTabBar }>(
    <Samples>
      <Sample name="InputNumCom">
        <component id="number" class="InputNumCom" />
      </Sample>
      <Sample name="ScrollTabBar">
        <component id="words" class="ScrollTabBar" width={672} height={96} />
      </Sample>
    </Samples>,
    ({ number, words }) => {
      number.num = 12;
      words.data = new Collection(['全部', '连衣裙', '上装', '下装', '外套', '鞋子', '饰品'].map(label => ({ label })));
      words.selectedIndex = 1;
      words.setItemRed(3, true);
    },
  ),

  money: scene<Record<string, MoneyTopBar>>(
    <Samples>
      <Sample name="coins, with how full their stores are">
        <component id="coins" class="MoneyTopBar" />
      </Sample>
      <Sample name="diamonds">
        <component id="diamonds" class="MoneyTopBar" />
      </Sample>
      <Sample name="as many as there is room for">
        <component id="many" class="MoneyTopBar" />
      </Sample>
      <Sample name="an item, and a cell of the window's own">
        <component id="other" class="MoneyTopBar" />
      </Sample>
    </Samples>,
    ({ coins, diamonds, many, other }) => {
      const all = [AttrEnum.redDiamond, AttrEnum.diamond, AttrEnum.starCoin, AttrEnum.goldCoin];
      many!.setShow(
        all.map(attrEnum => ({ attrEnum })),
        true,
      );
      coins!.setShow([{ attrEnum: AttrEnum.goldCoin }, { attrEnum: AttrEnum.starCoin }], true);
      diamonds!.setShow([{ attrEnum: AttrEnum.diamond, bRunNum: true }, { attrEnum: AttrEnum.redDiamond }], true);
      other!.setShow([{ itemId: 1015 }, { specialMoneyUrl: 'kit_json.emblem_energy', count: '3600秒' }], true);
    },
  ),

  heads: scene<Record<string, RoleHeadCom>>(
    <Samples>
      <Sample name="RoleHeadCom">
        <component id="plain" class="RoleHeadCom" />
        <component id="framed" class="RoleHeadCom" />
      </Sample>
    </Samples>,
    ({ plain, framed }) => {
      plain!.data = {};
      framed!.data = { headFrame: 2 };
    },
  ),

  menus: scene<Record<string, ButtonList>>(
    <skin width={720} height={320}>
      <component id="closed" class="ButtonList" left={40} bottom={24} />
      <component id="opened" class="ButtonList" left={260} bottom={24} />
    </skin>,
    ({ closed, opened }) => {
      App.getModel('RoleModel').setAttrValue(AttrEnum.sysPreview, -1);
      App.getModel('RoleModel').setAttrValue(AttrEnum.nextSysPreview, -1);
      closed!.bindData(ClothBtnList);
      opened!.bindData(TuJianBtnList);
      opened!.once(Ev.ADDED, () => opened!.emit(new StageTouch(Ev.TAP, 0, 0, 0)));
    },
  ),

  banners: (
    <Samples>
      {[TuJianBtnList, ClothBtnList].flatMap(({ titleIcon, btnList }) => [
        <image source={`${BANNERS}bt_${titleIcon}.png`} />,
        ...btnList.map(({ icon }) => (
          <group height={200}>
            <image source={`${BANNERS}banner_${icon}.png`} />
            <image source={`${BANNERS}banner_${icon}_2.png`} left={40} top={60} />
            <image source={`${BANNERS}banner_${icon}_3.png`} right={42} bottom={19} />
          </group>
        )),
      ])}
    </Samples>
  ),

  /** Halfway through. */
  clip: () => {
    const clip = new MovieClipSetter();
    Object.assign(clip, { width: 720, height: 240, effectSource: 'eff_slot', playCount: -1 });
    return clip;
  },

  curtain: () => {
    const curtain = new GuoChangeEff();
    curtain.once(Ev.ADDED, () => curtain.showGuoChangeEff());
    return curtain;
  },

  shade: () => {
    const people = new Group();
    for (const [i, source] of ['icon/roleIcon_0.png', 'icon/roleIcon_0.png', 'icon/roleIcon_0.png'].entries()) {
      const image = people.addChild(new DarkImage(i === 2 ? eImgDirect.right : eImgDirect.left));
      Object.assign(image, { x: 140 + i * 220, y: 230, source: `assets/${source}` });
      image.setMask(i === 1);
    }
    return Object.assign(people, { width: 720, height: 260 });
  },
} satisfies Scenes;
