import { Component, type ReactNode } from 'react';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';

interface Props {
  /** What it holds, for the log. With another name it holds something else, which is tried anew. */
  name: string;
  /** In place of what cannot be drawn; nothing by default. */
  fallback?: (retry: () => void) => ReactNode;
  children: ReactNode;
}

interface State {
  name?: string;
  hasFailed: boolean;
}

/** A screen, a card or an element of served content that cannot be drawn costs only itself. */
export class ContentBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false };

  static getDerivedStateFromProps({ name }: Props, state: State): State {
    return state.name === name ? state : { name, hasFailed: false };
  }

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: Error) {
    getLogger().error(new AppError(`Could not draw ${this.props.name}`, 'ContentError', failure));
  }

  override render() {
    const { fallback, children } = this.props;
    return this.state.hasFailed ? fallback?.(() => this.setState({ hasFailed: false })) : children;
  }
}
