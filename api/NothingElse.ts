/**
 * The variables of a request, with `never` for any field that its document doesn't know, however deep:
 * the service would refuse it, and otherwise the compiler looks only into what is written on the spot.
 */
export type NothingElse<Sent, Known> = unknown extends Known
  ? Sent
  : Known extends readonly (infer KnownEntry)[]
    ? Sent extends readonly (infer Entry)[]
      ? readonly NothingElse<Entry, KnownEntry>[]
      : Sent
    : Sent extends object
      ? {
          [Key in keyof Sent]: Key extends keyof Known
            ? NothingElse<Sent[Key], Exclude<Known[Key], null | undefined>>
            : never;
        }
      : Sent;
