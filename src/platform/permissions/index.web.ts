import { record } from '../record';
import type { Permission, Permissions } from './types';

/** A browser has no question of its own: it asks when the thing is first used. */
const USES: Record<Permission, () => Promise<void>> = {
  async camera() {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    for (const track of stream.getTracks()) track.stop();
  },
  location: () =>
    new Promise((resolve, reject) => navigator.geolocation.getCurrentPosition(() => resolve(), reject)),
};

const NAMES = { camera: 'camera', location: 'geolocation' } as const;

export const permissions: Permissions = {
  check: async (permission) =>
    (await navigator.permissions.query({ name: NAMES[permission] as PermissionName })).state === 'granted',
  request: (permission) =>
    USES[permission]().then(
      () => 'granted',
      () => 'denied',
    ),
  /** A page cannot open the browser's. */
  openSettings: async () => record('permissions', 'openSettings'),
};
