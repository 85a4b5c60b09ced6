import { tryWindows } from './tryWindows.ts';

tryWindows(4);
