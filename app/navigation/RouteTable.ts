import type { ContainerName } from '../containerIndex';

/** Route name → its screen in the table of screens, and its options beyond the stack's defaults. */
export type RouteTable<Options, Name extends string = string> = Record<
  Name,
  { screen: ContainerName; options?: Options }
>;
