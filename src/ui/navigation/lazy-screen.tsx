import { type ComponentType, lazy, type ReactNode, Suspense } from 'react';
import { Loader } from '#/ui/loader/Loader';

/** A screen whose code is loaded when it is first opened, so that the start does not wait for it. */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): (props: Props) => ReactNode {
  const Screen = lazy<ComponentType<Props>>(async () => ({ default: await load() }));
  return (props) => (
    <Suspense fallback={<Loader />}>
      <Screen {...props} />
    </Suspense>
  );
}
