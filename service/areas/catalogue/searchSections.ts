import type { Area } from '../../core/Area';
import { selectionSections } from './sampleSelections';
import { filterSections } from './searchSlots';

export const searchSections: Area = {
  resolvers: {
    Query: {
      product_search_context: (_root, { context }: { context?: string }) => ({
        context,
        product_search_sections: context?.startsWith('tote_swap')
          ? selectionSections
          : filterSections,
      }),
    },
  },
};
