/*
 * Gathers the main screen's view, its two scene panels and their entry classes under their own
 * names.
 */
import { MainUIView } from './MainUIView.ts';
import { AidCity } from './panels/AidCity.ts';
import { AidCity1 } from './panels/AidCity1.ts';
import { CityPanel } from './panels/CityPanel.ts';
import { ClosetPanel } from './panels/ClosetPanel.ts';

export default { MainUIView, ClosetPanel, CityPanel, AidCity, AidCity1 };
