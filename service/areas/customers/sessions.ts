import { randomBytes } from 'node:crypto';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Area } from '../../core/Area';
import { need } from '../../core/need';
import { records, seedFlag, type World } from '../../core/World';
import type { SeedAnswer } from '../../types';
import { customersOf } from './customers';
import type { Customer } from './sampleCustomers';

const COOKIE = '_mivora_session';
const ONE_YEAR = 365 * 24 * 60 * 60;

const seededCustomer = seedFlag('customer', ['member', 'visitor', 'registered', 'expired']);

const sessionsOf = records(() => new Map<string, Customer>());

function sessionOf({ headers }: FastifyRequest): string {
  const cookie = headers.cookie?.split(/;\s*/).find((pair) => pair.startsWith(`${COOKIE}=`));
  return cookie?.slice(COOKIE.length + 1) ?? '';
}

/** Not HttpOnly: in a browser the app reads the cookie from the page, as from a phone's jar. */
function setCookie(reply: FastifyReply, session: string, seconds: number) {
  reply.header('set-cookie', `${COOKIE}=${session}; Path=/; Max-Age=${seconds}; SameSite=Lax`);
}

const latestOf = records((): { customer?: Customer } => ({}));

export function signedIn(request: FastifyRequest): Customer | null {
  const customer = sessionsOf(request.world).get(sessionOf(request)) ?? null;
  if (customer) latestOf(request.world).customer = customer;
  return customer;
}

/** A root resolver about the signed-in customer. For a visitor it answers null, without an error. */
export const forSignedIn =
  <Args, Result>(resolve: (customer: Customer, args: Args, world: World) => Result) =>
  (_root: unknown, args: Args, request: FastifyRequest) => {
    const customer = signedIn(request);
    return customer && resolve(customer, args, request.world);
  };

export function startSession(world: World, reply: FastifyReply, customer: Customer): string {
  const session = randomBytes(24).toString('hex');
  sessionsOf(world).set(session, customer);
  setCookie(reply, session, ONE_YEAR);
  return session;
}

export function endSessionsOf(world: World, customer: Customer) {
  const sessions = sessionsOf(world);
  for (const [session, owner] of sessions) if (owner === customer) sessions.delete(session);
}

export const seededCustomerOf = (world: World) =>
  customersOf(world).find(({ kind }) => kind === seededCustomer.of(world));

/** To whom the steering makes things happen: whose app asked last, else who was seeded or sampled. */
export const steeredCustomer = (world: World): Customer =>
  need(
    latestOf(world).customer ??
      seededCustomerOf(world) ??
      customersOf(world).find(({ kind }) => kind === 'member'),
    'customer',
  );

export function startSeededSession(world: World, reply: FastifyReply): SeedAnswer {
  const customer = seededCustomerOf(world);
  if (!customer) {
    setCookie(reply, '', 0);
    return { customerId: null, telephone: null, session: null };
  }
  const session = startSession(world, reply, customer);
  return { customerId: customer.id, telephone: customer.telephone ?? null, session };
}

export const sessions: Area = {
  flags: [seededCustomer],

  resolvers: {
    Query: { me: forSignedIn((customer) => customer) },
    Mutation: {
      // The app empties its jar itself. A late answer that did so could hit the next session.
      SignOutCustomer(_root, _args, request) {
        sessionsOf(request.world).delete(sessionOf(request));
        return {};
      },
    },
  },

  actions: {
    /** Every session runs out; the cookies stay where they are. */
    endSession: (world) => sessionsOf(world).clear(),
  },
};
