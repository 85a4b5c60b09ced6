/*
 * Offers the notice window under its class name.
 */
import { SysOpenTipsView } from './SysOpenTipsView.ts';

export default { SysOpenTipsView };
