import { Component, type ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { translate } from '#/core/translation/i18n';
import { restartApp } from '#/platform/restart';
import { ErrorScreen } from '#/ui/errors/ErrorScreen';
import { reportFailure } from './report-failure';

interface Props {
  children: ReactNode;
  onFailure?: () => void;
}

/** A screen that cannot be drawn takes the whole tree with it; this page offers the way back. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    this.props.onFailure?.();
    reportFailure('ErrorBoundary intercepted the exception', 'ErrorBoundary', error, true);
  }

  override render() {
    return this.state.hasFailed ? <ErrorBoundaryScreen /> : this.props.children;
  }
}

/** Never shows what was thrown: it is not written for players. */
const ErrorBoundaryScreen = () => (
  <SafeAreaProvider>
    <ErrorScreen
      title={translate('errors.somethingWentWrongTitle', 'Something went wrong')}
      description={translate('errors.somethingWentWrongMessage', 'Something went wrong. Please try again.')}
      buttonMessage={translate('errors.reloadApp', 'Reload app')}
      buttonAction={restartApp}
    />
  </SafeAreaProvider>
);
