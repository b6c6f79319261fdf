import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';

/**
 * One kind of overlay (toast, dialog, spinner…) that any code may raise without holding a component.
 * Every open modal screen mounts a host of its own, and the most recently mounted one answers.
 */
export interface Overlay<Handle> {
  current(): Handle | undefined;
  mount(host: RefObject<Handle>): () => void;
}

/** `onMount` is told which hosts, oldest first, the new one covers, so that it can hide what they show. */
export function createOverlay<Handle>(onMount?: (covered: readonly Handle[]) => void): Overlay<Handle> {
  let hosts: readonly RefObject<Handle>[] = [];

  return {
    current: () => hosts.at(-1)?.current,
    mount(host) {
      onMount?.(hosts.map(({ current }) => current));
      hosts = [...hosts, host];
      return () => {
        hosts = hosts.filter((other) => other !== host);
      };
    },
  };
}

/** Makes the calling component a host of the overlay for as long as it is mounted. */
export function useOverlayHost<Handle>(overlay: Overlay<Handle>, handle: Handle): void {
  const host = useRef(handle);

  useLayoutEffect(() => {
    host.current = handle;
  });
  useEffect(() => overlay.mount(host), [overlay]);
}
