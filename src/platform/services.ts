import { DeviceUtils } from './DeviceUtils.ts';
import { platform } from './platform.ts';

export const platformServices = {
  DeviceUtils: () => DeviceUtils.getInstance(),
  platform: () => platform,
};
