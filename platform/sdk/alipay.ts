import { connectVendor } from './connectVendor';
import { paymentApps } from './paymentApps';

interface AlipayResult {
  /** The text "9000" means paid. */
  resultStatus?: string;
  [field: string]: unknown;
}

const sdk = connectVendor('alipay', 'AlipayModule');

const startPayment = sdk.query<[signedUrl: string], AlipayResult | string | null>('pay', {
  unavailable: null,
  async standIn(signedUrl) {
    const signed = Object.fromEntries(new URLSearchParams(signedUrl));
    const isPaid = (await paymentApps.pay('alipay', signed)) === 'paid';
    return isPaid ? { resultStatus: '9000' } : { resultStatus: '6001', memo: 'cancelled' };
  },
});

export const alipay = {
  /** The URL scheme by which Alipay opens the app again. */
  setReturnScheme: sdk.command<[scheme: string]>('setReturnScheme'),

  /** Null on a phone without the SDK. */
  async pay(signedUrl: string): Promise<AlipayResult | null> {
    const result = await startPayment(signedUrl);
    // On HarmonyOS the result is the JSON text of a list of [key, value] pairs.
    return typeof result === 'string' ? Object.fromEntries(JSON.parse(result)) : result;
  },
};
