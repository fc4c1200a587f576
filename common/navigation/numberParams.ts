import type { ParamList, RouteName } from './ScreenProps';

type NumberIn<Params> = Params extends object
  ? { [Key in keyof Params]-?: NonNullable<Params[Key]> extends number ? Key : never }[keyof Params]
  : never;

/** The names of all parameters that are numbers: the compiler finds a missing or a needless one. */
type NumberParam = { [Name in RouteName]: NumberIn<ParamList[Name]> }[RouteName];

const numberParams: Record<NumberParam, true> = {
  free_purchase_clothing_slot_count: true,
  height_inches: true,
  index: true,
  maxLength: true,
  sumCount: true,
  tote_id: true,
  toteId: true,
  weight: true,
};

/** A link brings texts, and the service refuses one in the place of a number. */
export const toNumberIfOne = (name: string, value: unknown) =>
  name in numberParams && /^\d+$/.test(String(value)) ? Number(value) : value;
