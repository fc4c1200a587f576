import { useState } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import { rootStores } from '@/stores';
import { completeSizes, getNumberSize } from '../../kit/getNumberSize';
import { StepPager } from '../../kit/StepPager';
import { useStepIndex } from '../../kit/useStepIndex';
import type { StepProps } from '../StepProps';
import { SizeClothingPage } from './SizeClothingPage';
import { SizeMeasuresPage } from './SizeMeasuresPage';

/** Her measures, and then the sizes that follow from them. */
export function Size(step: StepProps) {
  const { index, isShown, forward, back } = useStepIndex(2);
  const [sizes, setSizes] = useState(() => getNumberSize());

  // A top or dress size that she holds stays; the others follow the measures just saved.
  const propose = () => {
    const { height_inches, weight, waist_size } = rootStores.currentCustomerStore.style;
    setSizes(({ topSize, dressSize }) =>
      completeSizes({
        height_inches,
        weight,
        waist_size,
        top_size: topSize,
        dress_size: dressSize,
      }),
    );
  };

  return (
    <StepPager index={index}>
      <SizeMeasuresPage
        {...step}
        next={(properties = {}) => {
          propose();
          forward();
          AnalyticsTracker.profileSet(properties);
        }}
      />
      <SizeClothingPage
        {...step}
        sizes={sizes}
        onChange={setSizes}
        previous={back}
        next={(properties) => isShown(1) && step.next(properties)}
      />
    </StepPager>
  );
}
