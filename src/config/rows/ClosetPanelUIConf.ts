import type { EntryConf } from './MainuiConf.ts';

declare module '#config/ConfigUtil' {
  interface Tables {
    /** [row id] The buttons at home, in two lists. */
    ClosetPanelUIConf: Record<number, EntryConf>;
  }
}
