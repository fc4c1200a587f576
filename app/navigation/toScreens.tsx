/*
 * Turns a table of route names and options into screen elements for a navigator. `getComponent`
 * asks `getScreen` only when a screen is drawn, and the layout puts `WhenLoaded` outermost, so
 * nothing inside it draws before that screen can be had.
 */
import type { ComponentProps, ComponentType, ReactElement, ReactNode } from 'react';
import { StackPlace } from '@/common/ui/pictures/StackPlace';
import { ScreenBoundary } from '../errors/ScreenBoundary';
import { getScreen, WhenLoaded } from '../screenLoader';
import type { ScreenName } from '../screens';

type ScreenDeclaration<Options> = (props: {
  name: string;
  options?: Options;
  getComponent: () => ComponentType;
  layout: (props: ComponentProps<typeof ScreenBoundary>) => ReactElement;
}) => ReactNode;

/** Declares routes to a navigator, each with its options, without loading any of their screens. */
export function toScreens<Options>(
  Screen: ScreenDeclaration<Options>,
  routes: Partial<Record<ScreenName, Options>>,
) {
  // `Object.entries` types its keys as plain strings, so the cast gives `getScreen` a `ScreenName`
  // again.
  return (Object.entries(routes) as [ScreenName, Options][]).map(([name, options]) => (
    <Screen
      key={name}
      name={name}
      options={options}
      getComponent={() => getScreen(name)}
      layout={(props) => (
        <WhenLoaded screen={name}>
          <StackPlace>
            <ScreenBoundary {...props} />
          </StackPlace>
        </WhenLoaded>
      )}
    />
  ));
}
