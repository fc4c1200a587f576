import { observer } from 'mobx-react';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Maybe } from '@/stores/records';
import { type BodyMeasures, getSizeTable, type MeasuredSize } from './getSizeTable';
import { MeasureTable } from './MeasureTable';

interface Props {
  sizes: Maybe<readonly MeasuredSize[]>;
  /** Her style record. A dot marks each range that holds her measure. */
  customerInfo?: Maybe<BodyMeasures>;
  recommendedSize?: Maybe<{ name?: Maybe<string> }>;
  /** Runs when some range holds her measure. */
  inToleranceCallback?(inTolerance: true): void;
  style?: StyleProp<ViewStyle>;
}

/** The measures of each size of a garment. */
export const ProductSizeChart = observer((props: Props) => {
  const { recommendedSize, inToleranceCallback } = props;
  const sizes = props.sizes ?? [];
  const table = getSizeTable(sizes, props.customerInfo ?? {});
  const hasFit = table.rows.flat().some(({ fits }) => fits);

  useEffect(() => {
    if (hasFit) inToleranceCallback?.(true);
  }, [hasFit, inToleranceCallback]);

  const marked = sizes.findIndex(({ size }) => !!size?.name && size.name === recommendedSize?.name);
  return <MeasureTable {...table} markedRow={marked} style={props.style} />;
});
