import type { Layer } from '#/core/served/shapes';
import { deepMerge, isPlainRecord } from '#/core/utils/objects';

/** Lays configuration files over each other, the later one on top. Throws at a file that holds anything else. */
export function mergeConfigs(...files: (Layer | undefined)[]): Layer {
  if (!files.every((file) => file === undefined || isPlainRecord(file))) {
    throw new TypeError('A configuration file is not a record');
  }
  return deepMerge<Layer>({}, ...files);
}
