import { makeAutoObservable } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { Sender } from '../../requests/Sender';
import { alertMessage, type HashCode, isFinishedInputForSignIn } from '../smsInput';
import { isWrongCode, telephoneSignIn } from '../telephoneSignIn';
import { weChatSignIn } from '../weChatSignIn';

const TELEPHONE_LENGTH = 11;

/** One opening of the sign-in form. A success closes the form, which stays busy until it has gone. */
export class LoginFormState {
  isWechatLogin = false;
  isTelephoneLogin = false;
  telephone = '';
  verificationCode = '';
  hashCode: Maybe<HashCode> = null;
  /** She has ticked the agreement. */
  checked = false;
  /** She has tried to sign in without the tick. */
  isAgreementMissed = false;
  isMounted = false;
  private readonly codeSender = new Sender();
  /** The service has accepted her code, and only her record is still missing. */
  private finish?: () => void;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /** Once she has closed the form, late answers to its requests are none of her concern. */
  private get isOpen() {
    return this.isMounted && rootStores.currentCustomerStore.loginModalVisible;
  }

  get hasWholeTelephone() {
    return this.telephone.length >= TELEPHONE_LENGTH;
  }

  updateTelephone(telephone: string) {
    this.telephone = telephone;
    this.finish = undefined;
  }

  updateVerificationCode(code: string) {
    this.verificationCode = code;
    this.finish = undefined;
  }

  toggleAgreement() {
    this.checked = !this.checked;
    this.isAgreementMissed = false;
  }

  /** Calls `then` once the code is on its way. Tells whether the request left. */
  sendVerificationCode(then: () => void) {
    return this.codeSender.mutate(
      SERVICE_TYPES.common.MUTATION_GET_PHONE_CODE,
      { input: { telephone: this.telephone } },
      {
        onAnswer: (data) => {
          this.hashCode = data.SendVerificationCode ?? {};
          if (this.isOpen) then();
        },
        failureText: null,
        onFailure: (message) => this.alert(message),
      },
    );
  }

  doSignIn() {
    const { telephone, verificationCode, hashCode } = this;
    if (!this.checkAgreement()) return;
    if (!isFinishedInputForSignIn(telephone, verificationCode, hashCode)) return;
    if (this.isTelephoneLogin) return;

    const stopWaiting = () => {
      this.isTelephoneLogin = false;
    };
    this.isTelephoneLogin = true;
    keyboard.dismiss();
    if (this.finish) return this.finish();
    telephoneSignIn(
      { telephone, verificationCode, hashCode },
      undefined,
      (failure, finish) => {
        stopWaiting();
        this.finish = finish;
        this.alert(isWrongCode(failure) ? '验证码不正确' : NETWORK_MESSAGE);
      },
      stopWaiting,
    );
  }

  doWeChatSignIn() {
    if (!this.checkAgreement()) return;
    const stopWaiting = () => {
      this.isWechatLogin = false;
    };
    this.isWechatLogin = true;
    weChatSignIn(undefined, stopWaiting, stopWaiting);
  }

  private checkAgreement() {
    this.isAgreementMissed = !this.checked;
    if (!this.checked) this.alert('请阅读并同意用户协议');
    return this.checked;
  }

  private alert(message: string) {
    if (this.isOpen) alertMessage(message);
  }
}
