import { ClothesMakeConfHelp, ClothesMakeItemState } from '#config/helpers/ClothesMakeConfHelp';

/** A suit of which some pieces are missing. */
const SUIT = 10015;

export default {
  ClothesMakeDetail: () => [
    { cfg: ClothesMakeConfHelp.getSuitDrawingConf(SUIT), state: ClothesMakeItemState.NORMAL, closetId: 30015 },
  ],
};
