import { createRef } from 'react';

interface Drawer {
  openDrawer(): void;
  closeDrawer(): void;
}

/** Opens and closes the side drawer from anywhere; the drawer binds `drawerRef` and reports `isOpen`. */
export const drawerController = {
  drawerRef: createRef<Drawer>(),
  isOpen: false,

  close(): void {
    if (!drawerController.isOpen) return;
    drawerController.isOpen = false;
    drawerController.drawerRef.current?.closeDrawer();
  },

  toggle(): void {
    const drawer = drawerController.drawerRef.current;
    if (!drawer) return;
    if (drawerController.isOpen) {
      drawerController.close();
    } else {
      drawerController.isOpen = true;
      drawer.openDrawer();
    }
  },
};
