import { Linking, PermissionsAndroid } from 'react-native';
import type { Permissions } from './types';

const { CAMERA, ACCESS_FINE_LOCATION } = PermissionsAndroid.PERMISSIONS;
const NAMES = { camera: CAMERA, location: ACCESS_FINE_LOCATION };

export const permissions: Permissions = {
  check: (permission) => PermissionsAndroid.check(NAMES[permission]),
  request: (permission, rationale) => PermissionsAndroid.request(NAMES[permission], rationale),
  openSettings: Linking.openSettings,
};
