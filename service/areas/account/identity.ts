/*
 * Binds a telephone number to a customer and verifies her identity. Both paths first redeem the
 * verification code for the number and then make sure that no other customer has it; a failed
 * check returns errors before the customer is changed. Binding stores the number and may grant a
 * plan, while authentication stores the verified mark and a birthday but not the number.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { seedFlag } from '../../core/World';
import { findCustomer, worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { redeemCode } from '../customers/signIn';
import { birthdayFactsOf } from '../onboarding/birthdays';
import { grant } from '../plans/planPurchases';
import { quarterlyPlan } from '../plans/samplePlans';
import { isUnverified, telephoneSeed } from './identitySeeds';
import { asksForSalesCode } from './salesCodes';

interface Proof {
  id_number?: string;
  telephone?: string;
  verification_code?: string;
}

/** A membership card waits for whichever number is bound. */
const exchangeCard = seedFlag('exchangeCard', [false, true]);

const WRONG_CODE = '验证码错误';
const NUMBER_IN_USE = '该手机号已绑定其他账号';

/**
 * Her own number is no conflict, so she can bind it again; a number that nobody has gives false.
 */
function isAnothers(customer: Customer, telephone: string) {
  const owner = findCustomer(worldOf(customer), telephone);
  return !!owner && owner !== customer;
}

export function bindTelephone(
  customer: Customer,
  telephone: string,
  code: string | undefined,
): Answer<'UpdateCustomerPayload'> {
  const world = worldOf(customer);
  // The code is checked before the owner, so a wrong code gets the same answer whether or not the
  // number is in use.
  if (!redeemCode(world, telephone, code)) return { errors: [WRONG_CODE] };
  if (isAnothers(customer, telephone)) return { errors: [NUMBER_IN_USE] };
  Object.assign(customer, { telephone, simple_telephone: telephone });
  if (exchangeCard.of(world)) grant(customer, quarterlyPlan);
  return {
    customer,
    errors: [],
    auto_redeem_exchange_card: exchangeCard.of(world),
    popup_sales_code_form: asksForSalesCode.of(world),
  };
}

/**
 * Without further arguments error_codes is an empty array, not a missing field.
 */
const refusal = (errors: string[], ...error_codes: string[]) => ({
  verified: false,
  errors,
  error_codes,
});

/** There is no register to ask, so the number's last digit decides. */
function authenticate(customer: Customer, proof: Proof): Answer<'IdentityAuthenticationPayload'> {
  const { id_number = '', telephone = '', verification_code } = proof;
  // A number ending in 9 is refused before the code is looked at, one ending in 8 only after the
  // code and the telephone have passed.
  if (id_number.endsWith('9')) return refusal(['姓名与身份证号码不一致，', '请核对后重新填写']);
  if (!redeemCode(worldOf(customer), telephone, verification_code)) return refusal([WRONG_CODE]);
  if (isAnothers(customer, telephone)) return refusal([NUMBER_IN_USE], 'error_used_telephone');
  if (id_number.endsWith('8')) return refusal(['该身份证已被使用'], 'error_used_identity_number');
  customer.identity_verified = true;
  // Skips six characters and splits the next eight, so 19900307 in that place becomes 1990-03-07.
  // Text with fewer than 14 characters doesn't match and is stored as it came.
  birthdayFactsOf(customer).onIdentityCard = id_number.replace(/^.{6}(.{4})(..)(..).*/, '$1-$2-$3');
  return { verified: true, errors: [], error_codes: [] };
}

export const identity: Area = {
  flags: [telephoneSeed, isUnverified, exchangeCard],

  resolvers: {
    Mutation: {
      IdentityAuthentication: forSignedIn((customer, { input }: { input: Proof }) =>
        authenticate(customer, input),
      ),
    },
  },
};
