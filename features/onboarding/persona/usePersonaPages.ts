import type { ResultOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { PORTRAIT_PAGE } from '@/api/groups/userPersona';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import type { PersonaPage } from './personaRecord';

const readPages = ({ portrait_pages_v2: pages }: ResultOf<typeof PORTRAIT_PAGE>) =>
  pages?.length ? pages : null;

/** Empty until the service has given some. */
export const usePersonaPages = (): readonly PersonaPage[] =>
  useNeededAnswer(SERVICE_TYPES.userPersona.PORTRAIT_PAGE, readPages).found ?? [];

/** Her favourite styles, which the questionnaire asks first. */
export const useStyleQuestion = () => usePersonaPages()[0]?.portrait_questions?.[0];
