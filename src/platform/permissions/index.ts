import { Linking, PermissionsAndroid } from 'react-native';
import type { Permissions } from './types';

const { CAMERA, ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
const NAMES = { camera: CAMERA, location: ACCESS_FINE_LOCATION };

export const permissions: Permissions = {
  check: (permission) => PermissionsAndroid.check(NAMES[permission]),
  async request(permission, rationale) {
    if (permission === 'camera') return PermissionsAndroid.request(CAMERA, rationale);
    // Some phones ignore a request for the exact place alone.
    const answers = await PermissionsAndroid.requestMultiple([ACCESS_COARSE_LOCATION, ACCESS_FINE_LOCATION]);
    return answers[ACCESS_FINE_LOCATION];
  },
  openSettings: Linking.openSettings,
};
