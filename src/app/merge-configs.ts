import { deepMerge, isPlainRecord } from '#/core/utils/objects';

/**
 * Lays configuration files over each other, the later one on top; its null takes away what the others say. Throws at a
 * file that holds anything else.
 */
export function mergeConfigs<Config extends object>(...files: (Config | undefined)[]): Config {
  if (!files.every((file) => file === undefined || isPlainRecord(file))) {
    throw new TypeError('A configuration file is not a record');
  }
  const merged = Object.entries(deepMerge<Config>({}, ...files));
  return Object.fromEntries(merged.filter(([, value]) => value !== null)) as Config;
}
