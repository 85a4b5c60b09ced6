/** The axis that the scroll helpers work on. */
export enum ScrollBarType {
  VScrollBar = 0,
  HScrollBar = 1,
}
