/** The only place where a customer becomes signed in or signed out. */
export { resetQueriseStore } from '@/api/gateway';
export { customerLogin } from './customerLogin';
export { getCurrentCustomerAfterSignIn } from './getCurrentCustomerAfterSignIn';
export { initJVerification, preLogin } from './initJVerification';
export {
  alertMessage,
  autoCheckVerificationCode,
  type HashCode,
  isFinishedInputForSignIn,
} from './smsInput';
export { isWrongCode, type SignInFailure, telephoneSignIn } from './telephoneSignIn';
export { weChatSignIn } from './weChatSignIn';
