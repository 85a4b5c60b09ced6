import { AidCity } from './AidCity.ts';
import { AidCity1 } from './AidCity1.ts';
import { CityPanel } from './CityPanel.ts';
import { ClosetPanel } from './ClosetPanel.ts';
import { MainUIView } from './MainUIView.ts';

export default { MainUIView, ClosetPanel, CityPanel, AidCity, AidCity1 };
