import type { TadaDocumentNode } from 'gql.tada';
import { useEffect, useState } from 'react';
import type { Sum } from '@/common/yuan';
import { PricePreview } from './PricePreview';

/**
 * A price that depends on nothing she chooses, for the life of a screen. Read it in an `observer`. Its
 * functions stay those of the first drawing.
 */
export function usePricePreview<Data>(
  document: TadaDocumentNode<Data, object>,
  getPrice: (answer: Data) => Sum,
  onAnswer?: (answer: Data) => void,
): PricePreview<Data, object> {
  const [preview] = useState(() => new PricePreview(document, getPrice));
  useEffect(() => {
    preview.ask({}, onAnswer);
    return () => preview.stop();
  }, [preview]);
  return preview;
}
