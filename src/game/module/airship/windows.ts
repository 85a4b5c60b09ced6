import { AirshipView } from './AirshipView.ts';

export default { AirshipView };
