/*
 * Signs customers in by an SMS code, a carrier token or WeChat. SendVerificationCode stores a code
 * for a number, and the '/profile' route redeems it, finds or adds the customer, saves her
 * portrait answers and starts a session. The WeChat route ends in the same steps, but knows the
 * customer by the account that the world remembers, since it has no telephone to look her up by.
 */
import { randomBytes, randomInt } from 'node:crypto';
import { codeDigest } from '@/common/signIn/codeDigest';
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { records, seedFlag, type World } from '../../core/World';
import { asksForSalesCode } from '../account/salesCodes';
import type { PortraitResult } from '../closets/personaPages';
import { savePortraitAnswers } from '../closets/portraits';
import { addCustomer, customersOf, findCustomer } from './customers';
import { type Customer, SAMPLE_TELEPHONES } from './sampleCustomers';
import { startSession } from './sessions';

interface Credentials {
  telephone?: string;
  verification_code?: string;
  jverification_login_token?: string;
}

/**
 * Eleven digits: a 1, then 3 to 9, then nine more. Spaces or a country prefix make it fail.
 */
const MOBILE_NUMBER = /^1[3-9]\d{9}$/;
const SHA_256_LENGTH = 64;

/** Whose WeChat account the device holds: a stranger's, or the sample member's. */
const weChatAccount = seedFlag('weChat', ['new', 'member']);

/**
 * Keyed by telephone. A second code for a number replaces the first together with its used mark,
 * so only the latest can be redeemed.
 */
const codesOf = records(() => new Map<string, { code: string; isUsed: boolean }>());

/**
 * The route writes the customer into this record, so a later WeChat sign-in in the same world
 * meets her again. For 'member' it holds the very object from customersOf, which the comparison by
 * identity in the route depends on.
 */
const weChatOf = records((world): { customer?: Customer } =>
  weChatAccount.of(world) === 'member'
    ? { customer: customersOf(world).find(({ kind }) => kind === 'member') }
    : {},
);

/** True once for the last code that was sent to the number. */
export function redeemCode(world: World, telephone: string, code: string | undefined): boolean {
  const sent = codesOf(world).get(telephone);
  // An unknown number, a spent code and a wrong code all answer false. An undefined code never
  // equals the stored text.
  if (!sent || sent.isUsed || sent.code !== code) return false;
  // Marked and not deleted, so '/_service/code' can still show it after use.
  sent.isUsed = true;
  return true;
}

function provenTelephone(world: World, credentials: Credentials): string {
  const { telephone, verification_code, jverification_login_token } = credentials;
  // The token below counts only if no telephone was given; a wrong code with a telephone therefore
  // ends in the 401 and does not fall through to the sample member.
  if (telephone && redeemCode(world, telephone, verification_code)) return telephone;
  // There is no carrier to ask, so the device's SIM card is the sample member's.
  if (!telephone && jverification_login_token) return SAMPLE_TELEPHONES.member;
  throw new HttpError(401, '验证码错误');
}

export const signIn: Area = {
  flags: [weChatAccount],

  resolvers: {
    Mutation: {
      SendVerificationCode(_root, { input }: { input?: { telephone?: string } }, { world }) {
        const telephone = input?.telephone ?? '';
        if (!MOBILE_NUMBER.test(telephone)) throw new Error('请输入正确的手机号码');
        // The upper bound of randomInt is exclusive, so codes run from 1000 to 9999 and have four
        // digits without padding.
        const code = String(randomInt(1000, 10000));
        const salt = randomBytes(8).toString('hex');
        codesOf(world).set(telephone, { code, isUsed: false });
        world.say(`SMS code for ${telephone}: ${code}`);
        // The answer carries the salt and the digest but not the code, which goes out through
        // world.say.
        return { telephone, salt, hashed_code: codeDigest(code, salt, SHA_256_LENGTH) };
      },
    },
  },

  routes(service) {
    service.post<{ Body?: { customer?: Credentials; portrait_result?: PortraitResult[] } }>(
      '/profile',
      async ({ body, world }, reply) => {
        const telephone = provenTelephone(world, body?.customer ?? {});
        // Has to be looked up before addCustomer, after which a new customer could not be told
        // from an old one. The redirect path and the sales code form both depend on the
        // difference.
        const known = findCustomer(world, telephone);
        const customer = known ?? addCustomer(world, telephone);
        savePortraitAnswers(customer, body?.portrait_result ?? []);
        startSession(world, reply, customer);
        return {
          id: customer.id,
          success_redirect_path: known ? '/home' : '/home?new_sign_up=true',
          popup_sales_code_form: !known && asksForSalesCode.of(world),
        };
      },
    );

    service.get<{ Querystring: { code?: string; portrait_result?: string } }>(
      '/authentications/wechat_native',
      async ({ query, world }, reply) => {
        if (!query.code) throw new HttpError(401, '微信授权失败');
        const account = weChatOf(world);
        // If the remembered customer is no longer in the list, or nobody is remembered yet,
        // nothing matches and a new customer is added without a telephone.
        const known = customersOf(world).find((customer) => customer === account.customer);
        account.customer = known ?? addCustomer(world, null);
        // In a query the answers travel as JSON text, unlike the ready array in the body of
        // '/profile'; if absent they count as an empty list.
        savePortraitAnswers(account.customer, JSON.parse(query.portrait_result ?? '[]'));
        startSession(world, reply, account.customer);
        const { id, telephone } = account.customer;
        return { new_sign_up: !known, customer: { id, telephone } };
      },
    );

    service.get<{ Querystring: { telephone?: string } }>(
      '/_service/code',
      async ({ query, world }) => {
        // Reading the code does not spend it, and a used one is shown as well until a new one
        // replaces it.
        const sent = codesOf(world).get(query.telephone ?? '');
        if (!sent) throw new HttpError(404, `No code was sent to ${query.telephone}.`);
        return { code: sent.code };
      },
    );
  },
};
