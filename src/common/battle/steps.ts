/** The steps of a story contest's show, and of the curtain by itself. */
export enum eStoryBattleStep {
  Null = 0,
  Create = 1,
  /** The curtain begins to move. */
  show_screen_begin = 2,
  /** It has closed. */
  screen_close = 3,
  /** It has opened to a gap; with the number of the movement. */
  screen_open = 4,
  /** It has framed something; with the number of the movement. */
  screen_capture = 5,
  /** It has left the screen. */
  show_screen_end = 6,
  show_battle = 7,
  battle_result = 8,
  End = 9,
}

/** The steps of a contest of two players. */
export enum eArenaBattleStep {
  Null = 0,
  Create = 1,
  players_head = 2,
  players_head_end = 3,
  round = 4,
  round_end = 5,
  players_role = 6,
  players_role_end = 7,
  PK_attr = 8,
  PK_attr_end = 9,
  score = 10,
  score_end = 11,
  players_role_out = 12,
}
