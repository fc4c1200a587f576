import { settings } from '@/platform/settings';

/** Asked of a customer who leaves her first plan purchase unpaid. */
export const FETCH_QUIT_PLAN = `${settings.webOrigin}/hps/questionnaire/app/quit_plans_v2.json`;

/** Asked on leaving the screen that opens the free service. */
export const FETCH_FREESERVICE_A = `${settings.webOrigin}/hps/questionnaire/app/free_service_question_a.json`;

/** Asked on leaving the free service's payment contract unsigned. */
export const FETCH_FREESERVICE_B = `${settings.webOrigin}/hps/questionnaire/app/free_service_question_b.json`;
