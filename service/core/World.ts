import { oncePer } from './oncePer';

/** The service's state from one seed to the next. Areas hang their `records` on it. */
export interface World {
  flags: Record<string, unknown>;
  /** Prints a line for the person who runs the service. */
  say(line: string): void;
}

declare module 'fastify' {
  interface FastifyRequest {
    /** The world in which the request arrived: a slow one never touches the next seed's. */
    world: World;
  }
}

/** Records that each world makes for itself at their first use. */
export const records = <Records>(make: (world: World) => Records) => oncePer(make);

export interface SeedFlag<Value> {
  name: string;
  values: readonly Value[];
  /** Takes values that can't be listed. */
  accepts?(value: unknown): boolean;
  /** The other flags that go with a value, unless the seed names them itself. */
  implies?(value: unknown): object | undefined;
  of(world: World): Value;
}

/** A choice that a seed can make. The first value is the default. */
export function seedFlag<const Value>(name: string, values: readonly [Value, ...Value[]]) {
  const of = (world: World) => values.find((value) => value === world.flags[name]) ?? values[0];
  return { name, values, of } satisfies SeedFlag<Value>;
}

/** A number or a list that a seed can give. Null without it. */
export function openSeedFlag<Value>(name: string, accepts: (value: unknown) => value is Value) {
  const of = ({ flags: { [name]: value } }: World) => (accepts(value) ? value : null);
  return { name, values: [], accepts, of } satisfies SeedFlag<Value | null>;
}
