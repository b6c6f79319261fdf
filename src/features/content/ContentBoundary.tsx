import { Component, type ReactNode } from 'react';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';

interface Props {
  /** What the element is, for the log. */
  type: string;
  children: ReactNode;
}

/** An element of served content that cannot be drawn is left out; the rest of its page stays. */
export class ContentBoundary extends Component<Props> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(failure: Error) {
    getLogger().error(new AppError(`Could not draw the element ${this.props.type}`, 'ContentError', failure));
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
