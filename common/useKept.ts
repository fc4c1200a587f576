import { useRef } from 'react';

/** The value as it was when it began to be kept: what she has confirmed stays before her. */
export function useKept<Value>(value: Value, isKept: boolean): Value {
  const kept = useRef(value);
  if (!isKept) kept.current = value;
  return kept.current;
}
