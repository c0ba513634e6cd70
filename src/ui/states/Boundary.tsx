import { Component, type ReactNode } from 'react';

import { queryClient } from '@/data/cache/queryClient';
import { dropSnapshots } from '@/data/cache/snapshots';
import { errorReporter } from '@/platform/errorReporter';

import { CodeNotLoaded } from '../navigation/CodeNotLoaded';

export type Failure = {
  /** Draws the content again, at once and once more when its data have been renewed. */
  onRetry: () => void;
  isRetrying: boolean;
};

type Props = {
  /** Told to the error reports. */
  name: string;
  children: ReactNode;
  renderFailure: (failure: Failure) => ReactNode;
};

/** Keeps content that cannot be drawn from taking more away with it. */
export class Boundary extends Component<Props, { hasFailed: boolean; isRetrying: boolean }> {
  override state = { hasFailed: false, isRetrying: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    errorReporter.captureException(error instanceof Error ? error : new Error(String(error)), {
      boundary: this.props.name,
    });
    if (error instanceof CodeNotLoaded) return;
    // stored data may be what broke it: neither the next start nor the next try may begin with them
    dropSnapshots();
    queryClient.removeQueries({ type: 'inactive' });
  }

  retry = async () => {
    this.setState({ hasFailed: false, isRetrying: true });
    await queryClient.refetchQueries({ type: 'active' });
    this.setState({ hasFailed: false, isRetrying: false });
  };

  override render() {
    const { hasFailed, isRetrying } = this.state;
    const { children, renderFailure } = this.props;
    return hasFailed ? renderFailure({ onRetry: () => void this.retry(), isRetrying }) : children;
  }
}
