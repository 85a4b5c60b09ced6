/*
 * Offers the developers' test window under its class name.
 */
import { TestMain } from './TestMain.ts';

export default { TestMain };
