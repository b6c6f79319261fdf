const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const ATTRIBUTES = {
  'android:allowBackup': 'false',
  'android:fullBackupContent': 'false',
  'android:dataExtractionRules': '@xml/no_data_extraction',
};

const nothing = ['root', 'file', 'database', 'sharedpref', 'external']
  .map((domain) => `    <exclude domain="${domain}" path="."/>`)
  .join('\n');
const RULES = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}
  </cloud-backup>
  <device-transfer>
${nothing}
  </device-transfer>
</data-extraction-rules>
`;

/**
 * Nothing that the app keeps leaves the phone: another one lacks the key that it is enciphered with. Since Android 12
 * the rules have to say it too. The attribution SDK brings other answers; unless ours replace them, the build fails.
 */
module.exports = (config) =>
  withDangerousMod(
    withAndroidManifest(config, (project) => {
      Object.assign(AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults).$, ATTRIBUTES, {
        'tools:replace': Object.keys(ATTRIBUTES).join(),
      });
      return project;
    }),
    [
      'android',
      (project) => {
        const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
        mkdirSync(folder, { recursive: true });
        writeFileSync(join(folder, 'no_data_extraction.xml'), RULES);
        return project;
      },
    ],
  );
