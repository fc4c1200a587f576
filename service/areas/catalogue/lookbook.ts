/*
 * Answers queries for look themes and looks from the sample data, by page or by id; an unknown id
 * gives undefined.
 */
import type { Area } from '../../core/Area';
import { type Paging, pageOf } from '../../core/pageOf';
import { lookSubThemes, looks, lookThemes } from './sampleLooks';

export const lookbook: Area = {
  resolvers: {
    Query: {
      look_themes: (_root, paging: Paging) => pageOf(lookThemes, paging),
      look_theme: (_root, { id }: { id?: string }) => lookThemes.find((theme) => theme.id === id),
      look: (_root, { id }: { id?: string }) => looks.find((look) => look.id === id),

      /** The asked look comes first: the app heads all the others "related". */
      look_sub_theme_by_look(_root, { look_id }: { look_id?: string }) {
        const asked = looks.find((look) => look.id === look_id);
        // Finds the first sub-theme that holds this very look object.
        const subTheme = asked && lookSubThemes.find((known) => known.looks.includes(asked));
        const others = subTheme?.looks.filter((look) => look !== asked) ?? [];
        // Returns a copy with its own list, so the shared sub-theme keeps its order for the next
        // query.
        return subTheme && { ...subTheme, looks: [asked, ...others] };
      },
    },
  },
};
