import { connectedStores } from './connectGateway';
import { SIGNED_OUT_MESSAGE } from './failures';
import { graphql } from './graphql';
import { send } from './send';

type Answer = Record<string, unknown> | null | undefined;

const WHO = graphql('query who { me { id } }');

/** Nothing there says little of her session: mostly there is none for anybody. */
const OFTEN_NULL = ['banner_group', 'customer_card_v1', 'must_do_item'];

let check: { login: number; hasEnded: Promise<boolean> } | undefined;

const isNobody = async () => (await send(WHO, {}))?.me === null;

/** Whether the service knows her no longer. Only asks: nobody has to sign in again. */
export async function isForgotten(): Promise<boolean> {
  if (!(await isNobody())) return false;
  // The jar may have lost her cookie, or got an older one back from a web page.
  const stores = connectedStores();
  if (!(await stores?.currentCustomerStore.setCookie()) || (await isNobody())) return true;
  stores?.session.regain();
  return false;
}

/**
 * The service says that her session has ended only by leaving out what is hers. Such an answer is
 * told from a customer who has none by asking who she is, once for all answers that come together.
 * What doesn't lack anything is asked again once she has renewed it: see `session.renewals`.
 */
export async function hasSessionEnded(answer: Answer) {
  const session = connectedStores()?.session;
  if (!session || !answer || answer.me) return false;
  const isMissing = ([field, value]: [string, unknown]) =>
    value === null && !OFTEN_NULL.includes(field);
  if (!Object.entries(answer).some(isMissing)) return false;
  if (session.state === 'ended') return true;
  if (session.state !== 'saved' && session.state !== 'current') return false;

  const { login } = session;
  if (check?.login !== login) {
    // Offline, or while her cookie's copy can't be read, nobody knows.
    const hasEnded = isForgotten().catch(() => false);
    const mine = { login, hasEnded };
    check = mine;
    hasEnded.then(() => {
      if (check === mine) check = undefined;
    });
  }
  // What an earlier cookie was worth says nothing about the present one.
  return (await check.hasEnded) && login === session.login;
}

/** Returns a function that throws once another may be here: an outcome is none of her business. */
export function failForOthers() {
  const person = () => connectedStores()?.session.person;
  const asker = person();
  return () => {
    if (person() !== asker) throw new Error(SIGNED_OUT_MESSAGE);
  };
}

/**
 * Asks until the answer is meant for her present session: once more where she has signed in
 * meanwhile, and after she has renewed a session that has ended.
 */
export async function askInSession<Data>(ask: () => Promise<Data>): Promise<Data> {
  const check = failForOthers();
  const login = () => connectedStores()?.session.login;
  for (;;) {
    const left = login();
    const outcome = await ask().then(
      (data) => ({ data }),
      (failure: unknown) => ({ failure }),
    );
    check();
    if (left !== login()) continue;
    if ('failure' in outcome) throw outcome.failure;
    if (!(await hasSessionEnded(outcome.data as Answer))) {
      if (left === login()) return outcome.data;
    } else if (!(await connectedStores()?.renewSession?.())) throw new Error(SIGNED_OUT_MESSAGE);
    check();
  }
}
