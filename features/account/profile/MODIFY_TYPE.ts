export const MODIFY_TYPE = {
  BIRTHDAY: 'BIRTHDAY',
  OCCUPATION: 'OCCUPATION',
  MARITAL_STATUS: 'MARITAL_STATUS',
} as const;

export type ModifyType = keyof typeof MODIFY_TYPE;
