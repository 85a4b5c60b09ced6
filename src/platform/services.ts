import { DeviceUtils } from './DeviceUtils.ts';

export const platformServices = {
  DeviceUtils: () => DeviceUtils.getInstance(),
};
