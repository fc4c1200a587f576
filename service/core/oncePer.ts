/** Keeps what `make` gave for each owner, for as long as that owner lives. */
export function oncePer<Owner extends object, Value>(make: (owner: Owner) => Value) {
  const made = new WeakMap<Owner, Value>();
  return (owner: Owner): Value => {
    if (!made.has(owner)) made.set(owner, make(owner));
    return made.get(owner) as Value;
  };
}
