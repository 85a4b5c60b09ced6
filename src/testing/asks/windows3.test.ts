import { tryWindows } from './tryWindows.ts';

tryWindows(3);
