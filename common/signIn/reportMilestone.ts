import { SERVICE_TYPES } from '@/api';
import { GET } from '@/api/gateway';
import { chinaNow } from '@/platform/clocks';
import { getCustomerName } from '../validators';
import { encodeValues } from './signInRequest';

type Milestone = 'signin_ok' | 'signin_failure' | 'signin_user_ready' | 'signin_user_ready_error';

/** Tells the service's diagnostics how far a sign-in got: never her whole number, nor a code. */
export function reportMilestone(
  message: Milestone,
  telephone?: string,
  details?: { is_true_code: boolean },
) {
  GET(
    SERVICE_TYPES.common.FETCH_ERROR_SIGERR,
    encodeValues({
      telephone: getCustomerName(null, telephone),
      message,
      date: chinaNow().format('YYYY-MM-DD HH:mm:ss'),
      ...details,
    }),
  );
}
