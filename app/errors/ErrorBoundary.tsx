import { Component, type ErrorInfo, type PropsWithChildren } from 'react';
import { splash } from '@/platform/device/splash';
import { dropSavedState } from '../startUp/loadSavedState';
import { ErrorPage } from './ErrorPage';
import { reportDrawingError } from './errorReports';

const MOST_CATCHES = 3;
const WITHIN_MS = 10_000;

type State = { phase: 'drawing' | 'caught' | 'stopped' };

/**
 * Reports a drawing error and builds the app afresh; gives up when that keeps failing. A
 * retry then starts without the saved documents, but for her own record and session.
 */
export class ErrorBoundary extends Component<PropsWithChildren, State> {
  override state: State = { phase: 'drawing' };
  private catchTimes: number[] = [];

  static getDerivedStateFromError(): State {
    return { phase: 'caught' };
  }

  override componentDidCatch(_error: Error, info: ErrorInfo) {
    reportDrawingError(info);
    const now = Date.now();
    this.catchTimes = [...this.catchTimes.filter((time) => now - time < WITHIN_MS), now];

    const isHopeless = this.catchTimes.length >= MOST_CATCHES;
    // If start-up never got that far, the native splash would hide the retry button.
    if (isHopeless) splash.hide();
    this.setState({ phase: isHopeless ? 'stopped' : 'drawing' });
  }

  private _retry = () => {
    this.catchTimes = [];
    dropSavedState();
    this.setState({ phase: 'drawing' });
  };

  override render() {
    const { phase } = this.state;
    if (phase === 'stopped') return <ErrorPage onRetry={this._retry} />;
    // One empty drawing in between is what makes React mount the children anew.
    return phase === 'caught' ? null : this.props.children;
  }
}
