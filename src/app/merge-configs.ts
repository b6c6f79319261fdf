import { deepMerge, isPlainRecord } from '#/core/utils/objects';

/** Lays configuration files over each other, the later one on top; throws at a file that holds anything else. */
export function mergeConfigs<Config extends object>(...files: (Config | undefined)[]): Config {
  if (!files.every((file) => file === undefined || isPlainRecord(file))) {
    throw new TypeError('A configuration file is not a record');
  }
  return deepMerge<Config>({}, ...files);
}
