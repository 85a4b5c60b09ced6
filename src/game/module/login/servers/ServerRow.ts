import type { Image, Label } from '#engine';
import type { PhpServerInfo } from '#platform/backEnd';

/** The parts that show a server, on the login screen and in the list of servers. */
interface ServerParts {
  imgStatus: Image;
  labServer: Label;
  labName: Label;
}

const STATUS: Record<number, string> = { 1: 'liuc', 2: 'yongji', 3: 'weihu' };

/** Before the web back end has offered one, the account decides which server it will be. */
export function showServer({ imgStatus, labServer, labName }: ServerParts, server: Partial<PhpServerInfo>): void {
  imgStatus.source = `login_json.pic_${STATUS[server.server_status ?? 1]}`;
  labServer.text = server.labServer ? `${server.labServer} · ` : '';
  labName.text = server.name || AppVars.srvname || '自动选择服务器';
}
