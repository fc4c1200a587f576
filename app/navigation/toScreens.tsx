import type { ComponentProps, ComponentType, ReactElement, ReactNode } from 'react';
import { ScreenBoundary } from '../errors/ScreenBoundary';
import { getScreen, WhenLoaded } from '../screenLoader';
import type { RouteTable } from './RouteTable';

type ScreenDeclaration<Options> = (props: {
  name: string;
  options?: Options;
  getComponent: () => ComponentType;
  layout: (props: ComponentProps<typeof ScreenBoundary>) => ReactElement;
}) => ReactNode;

/** Declares a table's routes to a navigator without loading any of their screens. */
export function toScreens<Options>(
  Screen: ScreenDeclaration<Options>,
  routes: RouteTable<Options>,
) {
  return Object.entries(routes).map(([name, { screen, options }]) => (
    <Screen
      key={name}
      name={name}
      options={options}
      // Each screen has the props of its own route, which one loop can't tell apart.
      getComponent={() => getScreen(screen) as ComponentType}
      layout={(props) => (
        <WhenLoaded screen={screen}>
          <ScreenBoundary {...props} />
        </WhenLoaded>
      )}
    />
  ));
}
