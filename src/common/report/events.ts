/** What the operator counts. */
export enum ClientReportDataType {
  loginGame = 0,
  createRoleView = 1,
  createRoleSuccess = 2,
  enterGame = 3,
  plotDialogueTime = 4,
  plotClothesTime = 5,
  newGuideDialogue = 6,
  plotDialogueStepTime = 7,
  newGuideTimeOut = 8,
  newGuideStart = 9,
  newGuideProgress = 10,
  newGuideEnd = 11,
  loadModelCompleted = 12,
  clickClothesShop = 13,
  clothesShopOpen = 14,
  clothesShopClose = 15,
  showAd = 16,
  mainMonthCard = 17,
  openMonthEx = 18,
  wishGdyhBtn = 19,
  operationDressUpView = 20,
}

/** What the shell's account kit is told of a player's way. */
export enum SDKReportDataType {
  selectSever = 1,
  createRole = 2,
  loginGame = 3,
  lvUp = 4,
  exit = 5,
}
