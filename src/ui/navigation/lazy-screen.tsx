import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { onNetworkChange } from '#/platform/network';
import { Loader } from '#/ui/loader/Loader';

/** A screen whose code is loaded when it is first opened, so that the start does not wait for it. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  fallback: ReactNode = <Loader />,
): (props: Props) => ReactNode {
  const Screen = lazy<ComponentType<Props>>(async () => ({
    // In the browser the code comes over the network: what failed without one is loaded when it is back.
    default: await load().catch(() => whenOnline().then(load)),
  }));
  return (props) => (
    <Suspense fallback={fallback}>
      <Screen {...props} />
    </Suspense>
  );
}

function whenOnline(): Promise<void> {
  return new Promise((resolve) => {
    const stop = onNetworkChange((isReachable) => {
      if (!isReachable) return;
      resolve();
      // The present state is told before there is anything to stop.
      queueMicrotask(() => stop());
    });
  });
}
