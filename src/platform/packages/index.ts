import { requireNativeModule } from 'expo';
import { getContentUriAsync } from 'expo-file-system/legacy';
import { ResultCode, startActivityAsync } from 'expo-intent-launcher';
import type { InstallResult, Packages } from './types';

type PackageTools = Pick<Packages, 'pack' | 'unpack' | 'digest' | 'hasOwnCertificates'>;

const GRANT_READ_PERMISSION = 1;

const RESULTS: Partial<Record<ResultCode, InstallResult>> = {
  [ResultCode.Success]: 'installed',
  [ResultCode.Canceled]: 'canceled',
};

const tools = requireNativeModule<PackageTools>('PackageTools');

export const packages: Packages = {
  pack: (directory, archive) => tools.pack(directory, archive),
  unpack: (archive, directory) => tools.unpack(archive, directory),
  digest: (file) => tools.digest(file),
  hasOwnCertificates: (packageFile) => tools.hasOwnCertificates(packageFile),
  getContentUri: getContentUriAsync,
  async install(contentUri) {
    const { resultCode } = await startActivityAsync('android.intent.action.INSTALL_PACKAGE', {
      data: contentUri,
      flags: GRANT_READ_PERMISSION,
      // Without it the installer reports every outcome as cancelled.
      extra: { 'android.intent.extra.RETURN_RESULT': true },
    });
    return RESULTS[resultCode] ?? 'failed';
  },
};
