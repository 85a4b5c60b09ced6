import { ResVer } from '#core/res/ResVer';

let urls: string[] | null = null;

/** For the browser's console: collects the paths of all resources from its first call on, and writes them at every later one. */
export function logUrls(): void {
  if (urls) return console.warn(JSON.stringify(urls));
  const list: string[] = [];
  urls = list;
  const { getVirtualUrl } = ResVer.prototype;
  ResVer.prototype.getVirtualUrl = function (url) {
    list.push(url);
    return getVirtualUrl.call(this, url);
  };
  console.warn('Start log urls');
}
