import { createContext, type ReactNode, type RefObject, useRef } from 'react';

/** How the parts of one menu move each other; a part that is not there is not moved. */
interface MenuHandles {
  menuRef: RefObject<{ showMenu(): void; hideMenu(): void } | null>;
  dockRef: RefObject<{ showDock(): void } | null>;
  fabRef: RefObject<{ showFab(): void } | null>;
}

const nobody = { current: null };

export const CollapsibleBottomMenuContext = createContext<MenuHandles>({
  menuRef: nobody,
  dockRef: nobody,
  fabRef: nobody,
});

export function CollapsibleBottomMenuContextProvider({ children }: { children: ReactNode }) {
  const handles: MenuHandles = { menuRef: useRef(null), dockRef: useRef(null), fabRef: useRef(null) };
  return <CollapsibleBottomMenuContext value={handles}>{children}</CollapsibleBottomMenuContext>;
}
