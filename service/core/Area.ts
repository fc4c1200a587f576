import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Answer, FieldName, TypeName } from './Answer';
import type { SeedFlag, World } from './World';

/** Each states the types of the parent and the arguments that it reads. */
export type Resolver<Result = unknown> = (
  parent: never,
  args: never,
  request: FastifyRequest,
) => Result;

export type Action = (world: World, details: Record<string, unknown>) => void;

/** One subject of the service. It keeps whatever changes in `records`. */
export interface Area {
  /** By type and field. A field without a resolver is read from its parent's record. */
  resolvers?: {
    [Type in TypeName]?: { [Field in FieldName<Type>]?: Resolver<Answer<Type>[Field]> };
  };
  /** Its addresses that aren't GraphQL. */
  routes?(service: FastifyInstance): void;
  /** What POST /_service/seed accepts for it. */
  flags?: SeedFlag<unknown>[];
  /** For a flag that changes the records of other areas. */
  onSeed?(world: World): void;
  /** What POST /_service/do can make happen outside the app, by `action`. */
  actions?: Record<string, Action>;
}
