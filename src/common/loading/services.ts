import { EasyLoading, eEasyLoadingType } from './EasyLoading.ts';

/** The busy signs, for `App.provide`. */
export const loadingServices = {
  EasyLoading: () => EasyLoading.getInstance(),
  EasyUILoading: () => EasyLoading.getInstance(eEasyLoadingType.ui),
  EasyShowLoading: () => EasyLoading.getInstance(eEasyLoadingType.show, 0, 10_000),
  EasyDragonLoading: () => EasyLoading.getInstance(eEasyLoadingType.dragon, 800, -1),
};
