/*
 * Reads the questionnaire's pages from one query, either all of them or just the first question of
 * the first page.
 */
import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { PORTRAIT_PAGE } from '@/api/groups/userPersona';
import { useNeededAnswer } from '@/common/useNeededAnswer';

/**
 * An empty list of pages counts as no answer, just like a missing one.
 */
const readPages = ({ portrait_pages_v2: pages }: ResultOf<typeof PORTRAIT_PAGE>) =>
  pages?.length ? pages : null;

export const usePersonaPages = () =>
  useNeededAnswer(SERVICE_TYPES.userPersona.PORTRAIT_PAGE, readPages);

const readStyleQuestion = (data: ResultOf<typeof PORTRAIT_PAGE>) =>
  readPages(data)?.[0]?.portrait_questions?.[0];

/** Her favourite styles, which the questionnaire asks first. */
export const useStyleQuestion = () =>
  useNeededAnswer(SERVICE_TYPES.userPersona.PORTRAIT_PAGE, readStyleQuestion);
