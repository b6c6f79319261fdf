import { NavigationContext } from '@react-navigation/native';
import { type RefObject, use, useEffect, useLayoutEffect, useRef } from 'react';

/**
 * One kind of overlay (toast, dialog, spinner…) that any code may raise without holding a component.
 * Every open modal screen mounts a host of its own, and the most recently mounted one answers.
 */
export interface Overlay<Handle> {
  current(): Handle | undefined;
  /** A host out of sight, as on a tab that the player has left, answers only where there is no other. */
  mount(host: RefObject<Handle>, isInSight?: () => boolean): () => void;
}

/** `onMount` is told which hosts, oldest first, the new one covers, so that it can hide what they show. */
export function createOverlay<Handle>(onMount?: (covered: readonly Handle[]) => void): Overlay<Handle> {
  let hosts: readonly { handle: RefObject<Handle>; isInSight: () => boolean }[] = [];

  return {
    current: () => (hosts.findLast(({ isInSight }) => isInSight()) ?? hosts.at(-1))?.handle.current,
    mount(handle, isInSight = () => true) {
      onMount?.(hosts.map((covered) => covered.handle.current));
      const host = { handle, isInSight };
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
  const screen = use(NavigationContext);

  useLayoutEffect(() => {
    host.current = handle;
  });
  useEffect(() => overlay.mount(host, () => screen?.isFocused() ?? true), [overlay, screen]);
}
