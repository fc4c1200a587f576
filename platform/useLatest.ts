import { useRef } from 'react';

/** Lets a function that is made once read what the latest drawing had. */
export function useLatest<Value>(value: Value): { readonly current: Value } {
  const latest = useRef(value);
  latest.current = value;
  return latest;
}
