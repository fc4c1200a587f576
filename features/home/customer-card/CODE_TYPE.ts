/** The kinds of customer cards. */
export const CODE_TYPE = {
  UNKNOW: 0,
  TOTE_FEELING: 1,
  TOTE_TETURN_REMIND: 2,
  FIRST_TOTE: 3,
  TOTE_ABNORMAL: 4,
} as const;
