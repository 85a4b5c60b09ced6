import { HeadImageLoader } from './HeadImageLoader.ts';

/** For `App.provide`. */
export const widgetServices = { HeadImageLoader: () => HeadImageLoader.getInstance() };
