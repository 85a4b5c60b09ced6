import './ResCleaner.ts';
import { ResourceUtils } from './ResourceUtils.ts';

/** For `App.provide`. */
export const resServices = {
  ResourceUtils: () => ResourceUtils.getInstance(),
};
