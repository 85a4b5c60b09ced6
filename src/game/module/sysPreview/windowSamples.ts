/*
 * Sample parameters to open the notice with: the clothes shop's.
 */
import { SystemInfo } from '#config/SystemInfo';

export default { SysOpenTipsView: () => [{ sysId: SystemInfo.CLOTHES_SHOP }] };
