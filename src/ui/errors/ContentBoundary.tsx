import { Component, type ReactNode } from 'react';
import { AppError } from '#/core/errors/app-error';
import { getLogger } from '#/core/logger/logger';

interface Props {
  /** What it holds, for the log. With another name it holds something else, which is tried anew. */
  name: string;
  children: ReactNode;
}

interface State {
  name?: string;
  hasFailed: boolean;
}

/** A card, or an element of served content, that cannot be drawn is left out; everything around it stays. */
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
    return this.state.hasFailed ? null : this.props.children;
  }
}
