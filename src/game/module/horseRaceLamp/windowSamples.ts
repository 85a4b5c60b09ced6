import { App } from '#core/App';

export default {
  /** It shows what has been told last. */
  HorseRaceLampPanel: () => {
    App.getModel('HorseRaceLampModel').onCommNoticeChange({ msg: '猫找到了。它说它没丢，是我们丢了。', displayPos: 0 });
    return [];
  },
};
