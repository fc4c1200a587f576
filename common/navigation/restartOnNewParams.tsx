import type { ComponentType } from 'react';

/**
 * `navigate` returns to an open screen of that name and hands it new parameters. One that has
 * loaded something for the old ones starts afresh then. They must be plain data.
 */
export function restartOnNewParams<Props extends { route: { params?: object } }>(
  Screen: ComponentType<Props>,
) {
  return (props: Props) => <Screen key={JSON.stringify(props.route.params)} {...props} />;
}
