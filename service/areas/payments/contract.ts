import { randomBytes } from 'node:crypto';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import { ownAddress } from '../../core/ownAddress';
import { records, seedFlag, type World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { afterPolls, USUAL_POLLS } from './afterPolls';
import { serveContractPictures } from './contractPictures';
import { contractLocked, contractsOf, holdsContract, newContract } from './contractsOf';
import { CONTRACT_TEXTS_PATH, contractTexts } from './contractTexts';

/** She counts as a monthly member in her first month, who is asked why she leaves unsigned. */
const firstMonth = seedFlag('firstMonth', [false, true]);

/** What the app asked for when it sent her to sign. */
interface Signing {
  open_free_service?: boolean | null;
  is_charge_after_entrust?: boolean | null;
  subscription_type_id?: string | null;
  /** The id of `charge_after_entrust` that the app was told, if a charge is to follow. */
  chargeId?: string;
}

/** Other subjects add what follows for them, when their module loads. */
export const contractHooks = {
  signed: [] as ((customer: Customer, signing: Signing) => void)[],
  ended: [] as ((customer: Customer) => void)[],
};

/** By their signature, oldest first. */
const signingsOf = records(() => new Map<string, { customer: Customer; signing: Signing }>());

function sign(customer: Customer, signing: Signing) {
  if (contractsOf(customer).length) return;
  contractsOf(customer).push(newContract(customer));
  for (const hook of contractHooks.signed) hook(customer, signing);
}

function end(customer: Customer) {
  if (!contractsOf(customer).pop()) return;
  for (const hook of contractHooks.ended) hook(customer);
}

function startSigning(customer: Customer, { input }: { input: Signing }, world: World) {
  if (contractsOf(customer).length) return { errors: ['你已开通免密支付'] };
  const signature = randomBytes(16).toString('hex');
  const serial = String(signingsOf(world).size + 1);
  const chargeId = input.is_charge_after_entrust ? serial : undefined;
  signingsOf(world).set(signature, { customer, signing: { ...input, chargeId } });
  const contract_attributes: Answer<'ContractAttributes'> = {
    appid: 'local',
    mch_id: 'local',
    plan_id: '1',
    contract_code: `${customer.id}-${serial}`,
    contract_display_account: customer.nickname ?? customer.telephone,
    notify_url: ownAddress('/payment_apps/sign'),
    request_serial: serial,
    timestamp: String(Math.floor(Date.now() / 1000)),
    version: '1.0',
    return_app: '3',
    sign: signature,
  };
  return {
    errors: [],
    contract_attributes,
    charge_after_entrust: chargeId ? { id: chargeId } : null,
  };
}

function startEnding(customer: Customer, { input }: { input: { payment_contract_id?: string } }) {
  const contract = contractsOf(customer).find(({ id }) => id === input.payment_contract_id);
  if (!contract) return { errors: ['没有找到免密支付协议'] };
  if (!contract.can_disable) return { errors: ['你手中有超过一个衣箱，暂时无法取消'] };
  afterPolls(customer, USUAL_POLLS, () => end(customer));
  return { errors: [] };
}

export const contract: Area = {
  flags: [holdsContract, contractLocked, firstMonth],

  resolvers: {
    Customer: {
      enable_payment_contract: contractsOf,
      in_first_month_and_monthly_subscriber: (customer: Customer, _args, { world }) =>
        firstMonth.of(world) || customer.in_first_month_and_monthly_subscriber,
    },
    Subscription: {
      fast_shipping: forSignedIn((customer) => ({
        fast_shipping: contractsOf(customer).length > 0,
      })),
    },
    Mutation: {
      EnableCustomerContract: forSignedIn(startSigning),
      DisableCustomerContract: forSignedIn(startEnding),
    },
  },

  routes(service) {
    serveContractPictures(service);
    service.get(CONTRACT_TEXTS_PATH, async () => ({ newSubscriptionType: contractTexts }));
    service.post<{ Body?: { token?: string } }>('/payment_apps/sign', async ({ body, world }) => {
      const started = signingsOf(world).get(String(body?.token));
      if (!started) throw new HttpError(409, 'No such signing was started.');
      afterPolls(started.customer, USUAL_POLLS, () => sign(started.customer, started.signing));
      return {};
    });
  },

  actions: {
    /** As she last set out to, if she did. */
    signContract(world, { polls }) {
      const customer = steeredCustomer(world);
      const hers = [...signingsOf(world).values()].filter(
        (started) => started.customer === customer,
      );
      afterPolls(customer, Number(polls ?? 0), () => sign(customer, hers.at(-1)?.signing ?? {}));
    },
    endContract(world, { polls }) {
      const customer = steeredCustomer(world);
      afterPolls(customer, Number(polls ?? 0), () => end(customer));
    },
  },
};
