import { HeadImageLoader } from './heads/HeadImageLoader.ts';

/** For `App.provide`. */
export const widgetServices = { HeadImageLoader: () => HeadImageLoader.getInstance() };
