import type { Maybe } from '../records';
import { getDisplaySizeName } from './sizeNames';

interface Size {
  id?: Maybe<string>;
  name?: Maybe<string>;
  abbreviation?: Maybe<string>;
}

interface SizeFit {
  size?: Maybe<Size>;
  realtime_fit_message?: Maybe<string>;
}

interface FitMessage {
  /** Empty when there is nothing to say. */
  fitMessage: string;
  /** Named only when the message is about the recommended size. */
  size?: string;
}

/** How the selected size will fit her, or the recommended one while none is selected. */
export function getFitMessage(
  recommendedSize: Maybe<Size>,
  fits: Maybe<readonly SizeFit[]>,
  selected?: Maybe<{ size?: Maybe<Size> }>,
): FitMessage {
  if (!selected && !recommendedSize) return { fitMessage: '可能没有合适你的尺码' };

  const size = selected ? selected.size : recommendedSize;
  const fit = size && fits?.find((entry) => entry.size?.id === size.id);
  if (!fit) return { fitMessage: '' };

  const message = fit.realtime_fit_message ?? '';
  if (!recommendedSize || size.name !== recommendedSize.name) return { fitMessage: message };
  return { size: getDisplaySizeName(size.abbreviation), fitMessage: message && `（${message}）` };
}
