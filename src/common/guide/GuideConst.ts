/** What can start a tutorial, and what is told with it. */
export enum GuideConst {
  /** The goal that has been reached. */
  quest = 1,
  /** The section of the story that has been completed. */
  story = 2,
  /** The system whose window has opened for the first time. */
  firstOpenWin = 3,
  /** The system that has opened. */
  openSys = 4,
  /** The system whose button has come onto the screen. */
  openSysEnterIcon = 5,
  /** The tutorial that has ended. */
  guideOver = 6,
  other = 7,
  /** The player dresses for the story: its chapter and section. */
  plotDress = 8,
  /** How many characters the list of bonds has. */
  getNpc = 9,
  /** The next chapter is still locked. */
  lastChapterId = 10,
  /** The shop that is entered. */
  firstOpenBuilding = 11,
  /** A shop and its new level. */
  buildingUpdate = 12,
  /** 1 when the season can be joined, else 0. */
  arenaGuide = 13,
  /** The first clothes have been shown. */
  guideStoryEnd = 14,
  /** The section whose contest was lost. */
  plotLose = 15,
}
