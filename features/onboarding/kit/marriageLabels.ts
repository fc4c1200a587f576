import type { CustomerStyle } from '@/stores/customer/CustomerRecord';
import { MARRIAGESTATUS } from '@/stores/style/personalDetails';

/** The one label that says both of her answers, or none. */
export const toMarriageLabels = ({ mom, marital_status }: CustomerStyle): string[] =>
  MARRIAGESTATUS.filter(
    ({ value }) => value.mom === mom && value.marital_status === marital_status,
  ).map(({ display }) => display);

/** The two style fields of a label of the wheel. */
export const fromMarriageLabels = ([label]: readonly unknown[]) =>
  MARRIAGESTATUS.find(({ display }) => display === label)?.value;
