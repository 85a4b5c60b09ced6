import type { Packs } from './types.ts';

const landscape = [
  'scene_sky.jpg',
  'bgBuiding.png',
  'scene_land.png',
  'scene_front.png',
  'bridge.png',
  'bridge_bg.png',
];
/** By day (1) or by night (2). The shops come one by one, as the player has built them. */
const city = (light: number) => [
  ...landscape.map(picture => `assets/ui/scene/${light}/${picture}`),
  `assets/ui/scene/sceneObj/${light}`,
];

const clip = (name: string) => ['json', 'png'].map(ending => `assets/mc/${name}.${ending}`);

const giftClip = (name: string) => clip(`giftEff/eff_gift_${name}`);

const drawers = (tabs: number[]) =>
  tabs.flatMap(tab => ['', 'name_'].map(kind => `assets/ui/clothes/dressType/dress_type_${kind}${tab}.png`));

const skeleton = (name: string) => ['ske.json', 'tex.json', 'tex.png'].map(file => `assets/dragon/${name}_${file}`);

const pictures = (folder: string, names: string[]) => names.map(name => `assets/${folder}/${name}.png`);

/** The storeys of a doll's house, and who works there. */
const storeys = (icons: string[]) =>
  pictures(
    'icon/buttonListIcon',
    icons.flatMap(icon => ['', '_2', '_3', '_asleep'].map(part => `banner_${icon}${part}`)),
  );

/** Effects that make one show. */
const effects = (names: string[]) => names.flatMap(name => skeleton(`effect/${name}`));

/** The shops at all their stages, for the list of their scores. */
const shopBadges = ['fzd', 'tpd', 'qb', 'cwd', 'zbd', 'hy', 'mtl'].flatMap(shop =>
  [1, 2, 3, 4].map(stage => `assets/icon/businessScore/pf_${shop}_${stage}.png`),
);

/**
 * Files that travel together, so that a screen asks for one where it would ask for dozens. What a pack holds is named by
 * resource group, file or folder; the first pack that names a file has it. The files of a skeleton, a clip or a sheet make
 * a pack where none is named here.
 */
export default {
  packs: {
    /** What the start shows first. It is asked for before any list has been read, and holds the lists. */
    start: [
      'default.res.json',
      'versions.json',
      'load_group',
      'first/gameUx.cfg',
      'font/first',
      'config/global.json',
      'res_ux_loading',
    ],
    login: ['res_game_core'],
    /** Fetched while the player logs in. */
    main: [
      ...['res_def', 'res_ux_BaseView', 'assets/ui/funBtn', 'assets/ui/sysBtn', 'assets/ui/roleHeadFrame'],
      ...[...clip('eff_click'), 'assets/sound/click_ty.mp3'],
      ...['body_hand', 'body_hand_2'].map(name => `assets/dragon/entity/part/${name}.bin`),
      ...['assets/icon/roleIcon_0.png', 'assets/ui/scene/buildingState.png'],
      ...['business_state1', 'business_state2', 'shipWaterWave_1', 'eff_goal', 'star'].flatMap(clip),
      // The last shop's building site.
      ...skeleton('scene_building/build_7_0'),
      ...['assets/ui/scene/cloudObj', 'assets/sheet/dayTask.json', 'assets/sheet/dayTask.webp'],
    ],
    newRole: ['res_new_role'],
    cityDay: city(1),
    cityNight: city(2),
    /** The drawers of the closet, and those of the accessories. */
    drawers: drawers([0, 1, 2, 3, 4, 5, 6, 7, 8, 99, 778]),
    shopBadges,
    shopScoring: effects(['1', '2', '2_1', '3', '4', '5', '6', '7'].map(number => `jingying_${number}`)),
    /** The wishing pool; what only this week's has; and what it looks like from below. */
    wishPool: [
      ...['assets/ui/places/wish', 'assets/sheet/wish.json', 'assets/sheet/wish.webp'],
      ...['eff_wish', 'eff_wish_ten'].flatMap(clip),
    ],
    wishWeek: ['assets/ui/places/wishWeek', 'assets/ui/clothes/suitImage'],
    wishing: effects([1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map(number => `qiyuan_${number}`)),
    dollsHouse: ['assets/ui/menu/sky.jpg', ...pictures('ui/menu', ['roof', 'sign', 'gable', 'snore'])],
    handbook: [
      ...storeys(['yftj', 'tztj', 'djtj']),
      ...pictures('icon/buttonListIcon', ['bt_tj', 'bg_tjk_disa', 'pic_yftj_disa']),
    ],
    /** The fair's tent, and what is said there. */
    giftGame: [
      ...['assets/ui/places/gift-game', 'assets/ui/places/gift-game/crew', ...['grow', 'open_box'].flatMap(giftClip)],
      ...[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 9999].map(floor => `assets/config/giftGame/${floor}`),
    ],
    giftGameBlast: ['lgnite', 'blast1', 'blast', 'blast2'].flatMap(giftClip),
    hotProducts: effects([1, 2, 3, 4, 5, 6].map(number => `fenxi_${number}`)),
    accessories: drawers([9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 21, 777]),
  },
  /**
   * The small files of a folder below assets/ui travel together by themselves, but for those of single things and unless
   * they are many. These do so too.
   */
  folders: [
    ...['buttonListIcon', 'closeTypeIcon', 'tjIcon'].map(folder => `assets/icon/${folder}`),
    'assets/ui/products/1',
    'assets/ui/places/light',
    'assets/ui/places/story',
    'assets/ui/places/trial',
  ],
} satisfies Packs;
