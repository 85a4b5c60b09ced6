/** What can start a tutorial. */
export enum GuideConst {
  /** With the system whose window has opened for the first time. */
  firstOpenWin = 3,
  /** With the system whose button has come onto the screen. */
  openSysEnterIcon = 5,
}
