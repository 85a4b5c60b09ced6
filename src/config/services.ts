import { ConfigUtil } from './ConfigUtil.ts';
import { I18NUtil } from './I18NUtil.ts';

/** Tables and texts, for `App.provide`. */
export const configServices = {
  _C: () => ConfigUtil.getInstance(),
  _T: () => I18NUtil.getInstance(),
};
