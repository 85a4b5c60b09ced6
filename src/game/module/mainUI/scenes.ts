import { ClosetEvents } from '#common/events/ClosetEvents';
import { ClothesMakeEvents } from '#common/events/ClothesMakeEvents';
import { FetterEvents } from '#common/events/FetterEvents';
import { GuardHeartEvents } from '#common/events/GuardHeartEvents';
import { IllustratedEvents } from '#common/events/IllustratedEvents';
import { PlotEvents } from '#common/events/PlotEvents';
import { ScheduleEvents } from '#common/events/ScheduleEvents';
import { ClothesMakeConfHelp } from '#config/helpers/ClothesMakeConfHelp';
import { FetterConfHelp } from '#config/helpers/FetterConfHelp';
import { GuardHeartConfHelp } from '#config/helpers/GuardHeartConfHelp';
import { IllustratedConfHelp } from '#config/helpers/IllustratedConfHelp';
import { PlotConfHelp } from '#config/helpers/PlotConfHelp';
import { ScheduleConfHelp } from '#config/helpers/ScheduleConfHelp';
import type { ModelEvents } from './redPoints.ts';

/** The scenes of the main screen, which are the pages of its stack too. */
export const HOME = 0;
export const CITY = 1;
export type Scene = typeof HOME | typeof CITY;

/** Where the player begins, and where she comes back to from dressing. */
export const START: Scene = CITY;

/** What the switch between the scenes shows in each: the way to the other one, and whether something waits there. */
export const sceneInfo = {
  [HOME]: {
    text: 'mainUI_json.wb_chengshi',
    btnIcon: 'mainUI_json.nav_city',
    plate: 'kit_json.glass',
    toIdx: CITY,
    isRed: () => PlotConfHelp.getAllChapterAwardRed() || ScheduleConfHelp.getScheduleRed(),
  },
  [CITY]: {
    text: 'mainUI_json.wb_jia',
    btnIcon: 'mainUI_json.nav_home',
    plate: 'mainUI_json.plate_home',
    toIdx: HOME,
    isRed: () =>
      GuardHeartConfHelp.getisAllRed() ||
      ClothesMakeConfHelp.getSuitMakeAllRed() ||
      IllustratedConfHelp.getSuitAllRedPoint() ||
      FetterConfHelp.getAllRed(),
  },
} as const;

/** After this the other scene is looked at again. */
export const sceneNews: ModelEvents = {
  FetterModel: [FetterEvents.FETTER_LIST_CHANGE],
  GuardHeartModel: [GuardHeartEvents.GUARDHEART_LIST_CHANGE],
  PlotModel: [PlotEvents.PLOT_NEXT_CHANGE, PlotEvents.PLOT_INFO_CHANGE],
  ClosetModel: [ClosetEvents.UPDATE_CLOTHE, ClosetEvents.ADD_CLOTHE],
  ClothesMakeModel: [ClothesMakeEvents.MAKE_CLOTHESMAKE_SUCCESS, ClothesMakeEvents.MAKE_DRAWINGSE_UPDATA],
  ScheduleModel: [
    ScheduleEvents.SCHEDULE_INFO_CHANGE,
    ScheduleEvents.SCHEDULE_ADDTASK_CHANGE,
    ScheduleEvents.SCHEDULE_TASK_UPDATA_CHANGE,
    ScheduleEvents.SCHEDULE_FINISH_CHANGE,
  ],
  IllustratedModel: [
    IllustratedEvents.ILLUSTRATION_GETAWARD_CHANGE,
    IllustratedEvents.ILLUSTRATION_INFO_CHANGE,
    IllustratedEvents.ILLUSTRATION_LEVEL_CHANGE,
  ],
};
