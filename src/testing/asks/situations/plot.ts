import type { Situations } from '../Evening.ts';

export default {
  PlotView: {
    'the next chapter is open': ({ player, server }) => {
      player.state('goals').current = 20;
      player.state('plot').sectionId = 19;
      server.welcome(player);
    },
  },
} satisfies Situations;
