import { CommonActions } from '@react-navigation/native';
import type { ScreenProps } from './ScreenProps';

type Screen = ScreenProps<'root'>;

/** Closes this screen alone. `goBack` would take along what a push or a link has opened over it. */
export function closeScreen(
  navigation: Pick<Screen['navigation'], 'isFocused' | 'goBack' | 'dispatch'>,
  { key }: { key: string },
) {
  if (navigation.isFocused()) return navigation.goBack();
  navigation.dispatch(({ routes, ...state }) => {
    const others = routes.filter((route) => route.key !== key);
    return CommonActions.reset({ ...state, routes: others, index: others.length - 1 });
  });
}
