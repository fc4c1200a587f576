import { createContext, type RefObject, use, useEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

/** The required fields of one form from top to bottom, and whether each is empty. */
export type RequiredFields = Map<RefObject<View | null>, boolean>;

export const RequiredFieldsContext = createContext<RequiredFields | null>(null);

/** A view around a field without which its form is refused: see `showEmptyField` there. */
export function RequiredField({ isEmpty, ...props }: ViewProps & { isEmpty: boolean }) {
  const view = useRef<View>(null);
  const fields = use(RequiredFieldsContext);
  useEffect(() => void fields?.set(view, isEmpty), [fields, isEmpty]);
  useEffect(() => () => void fields?.delete(view), [fields]);
  return <View {...props} ref={view} />;
}
