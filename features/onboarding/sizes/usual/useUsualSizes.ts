import { useRef, useState } from 'react';
import { rootStores } from '@/stores';
import { getNumberSize, type UsualSizes } from '../../kit/getNumberSize';
import type { HeightAndWeight } from '../../routes';

function estimateSizes(measures: HeightAndWeight): UsualSizes {
  const { jean_size, jean_size_unknow } = rootStores.currentCustomerStore.style;
  const sizes = getNumberSize(measures);
  return jean_size_unknow && !jean_size ? { ...sizes, jeanSize: undefined } : sizes;
}

/** Her usual sizes, with the height and weight that they rest on. */
export function useUsualSizes() {
  const basis = useRef<HeightAndWeight>({});
  const [sizes, setSizes] = useState<UsualSizes>({});

  /** Another height or weight replaces all five, also those that she chose herself. */
  function restOn(measures: HeightAndWeight) {
    const earlier = basis.current;
    const now = { ...earlier, ...measures };
    basis.current = now;
    if (now.height_inches !== earlier.height_inches || now.weight !== earlier.weight) {
      setSizes(estimateSizes(now));
    }
  }
  return { sizes, setSizes, restOn, basis };
}
