/*
 * Derives a customer's payment contracts from the seed flags of her world. `newContract` gives the
 * usual WeChat contract, and `contractsOf` adjusts it to the flags.
 */
import type { Answer } from '../../core/Answer';
import { seedFlag } from '../../core/World';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';

/** Where the member has signed her password-free contract. */
export const holdsContract = seedFlag('contract', [null, 'inApp', 'inWeChat']);

/** That contract can't be cancelled now. */
export const contractLocked = seedFlag('contractLocked', [false, true]);

/**
 * The id is the customer's with a 9 in front, so customer 12 would get 912.
 */
export const newContract = ({ id }: Customer): Answer<'PaymentContract'> => ({
  id: `9${id}`,
  can_disable: true,
  payment_method_gateway: 'wechat_contract',
});

/** One at most. */
export const contractsOf = customerRecords((customer, world) => {
  // Either falsy, for a non-member or an unsigned contract, or the place of signing, which picks
  // the gateway below.
  const signedIn = customer.kind === 'member' && holdsContract.of(world);
  if (!signedIn) return [];
  const contract = newContract(customer);
  contract.can_disable = !contractLocked.of(world);
  if (signedIn === 'inApp') contract.payment_method_gateway = 'wechat_contract_official';
  return [contract];
});
