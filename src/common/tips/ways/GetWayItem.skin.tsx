import { skin } from '#engine/skin';
import { WayRow } from './wayRow.tsx';

skin('GetWayItemSkin', <WayRow />);
