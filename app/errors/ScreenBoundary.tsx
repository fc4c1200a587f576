import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { reportDrawingError } from './errorReports';

type Props = PropsWithChildren<{
  route: { key: string; params?: object };
  navigation: { goBack(): void; getState(): { type: string; routes: { key: string }[] } };
}>;
type State = { failure?: { error: unknown } };

/**
 * Closes a stacked screen that fails as it opens: a push or a link can name a route without the
 * parameters it needs, which is no reason to rebuild the app. Other errors go on to `ErrorBoundary`.
 */
export class ScreenBoundary extends Component<Props, State> {
  override state: State = {};
  private opened?: { params?: object };

  static getDerivedStateFromError(error: unknown): State {
    return { failure: { error } };
  }

  override componentDidMount() {
    this.watchOpening();
  }

  override componentDidUpdate(previous: Props) {
    // A link that names an open screen opens it anew, with the link's parameters.
    if (previous.route.params !== this.props.route.params) this.watchOpening();
  }

  private watchOpening() {
    // An error in the screen's own mounting steps arrives only with the next drawing.
    this.forceUpdate(() => {
      this.opened = this.state.failure ? undefined : { params: this.props.route.params };
    });
  }

  override componentDidCatch(_error: Error, info: ErrorInfo) {
    reportDrawingError(info);
    this.props.navigation.goBack();
  }

  override render() {
    const { children, navigation, route } = this.props;
    const { failure } = this.state;
    if (!failure) return children;

    const { type, routes } = navigation.getState();
    const canClose = type === 'stack' && routes[0]?.key !== route.key;
    const hasOpened = this.opened && this.opened.params === route.params;
    if (hasOpened || !canClose) throw failure.error;
    return null;
  }
}
