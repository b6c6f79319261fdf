/** Android takes a package only over one with a lower number: 5.1.4 is 5001004. */
function toVersionCode(version) {
  const parts = /^(\d+)\.(\d{1,3})\.(\d{1,3})(?![\d.])/.exec(version);
  if (!parts) throw new Error(`No version code can be made of the version ${version}`);
  const [major, minor, patch] = parts.slice(1).map(Number);
  return (major * 1000 + minor) * 1000 + patch;
}

module.exports = (config) => ({
  ...config,
  android: { ...config.android, versionCode: toVersionCode(config.version) },
});
module.exports.toVersionCode = toVersionCode;
