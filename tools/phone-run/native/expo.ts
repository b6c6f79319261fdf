import { randomFillSync } from 'node:crypto';
import { version } from '../../../package.json';
import { BRAND_PASCALCASE } from '../../../src/constants/brand';
import { type Settings, sealSettings } from '../../seal';
import type { Answers } from './modules';
import { request } from './network';

/** Takes listeners and tells them nothing: no day here waits for what a module or an object has to say. */
export class Emitter {
  addListener() {
    return { remove() {} };
  }
}

/** Lives on the native side as well, until it is released. */
export class SharedObject extends Emitter {
  release() {}
}

class VideoPlayer extends SharedObject {
  play() {}
}

class NativeResponse extends SharedObject {
  status = 0;
  url = '';
  _rawHeaders: [string, string][] = [];
  body = '';

  async text() {
    return this.body;
  }
}

class NativeRequest extends SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }
  async start(url: string, init: RequestInit, body?: BodyInit) {
    const answer = await request(url, { ...init, body });
    const { status, headers } = answer;
    Object.assign(this.response, { status, url, body: await answer.text(), _rawHeaders: [...headers] });
  }
}

const files = 'file:///data/user/0/com.zevlora.app';

/** As a phone's camera makes them: too large to be sent as they are. */
const photo = {
  uri: `${files}/cache/photo.jpg`,
  fileName: 'photo.jpg',
  mimeType: 'image/jpeg',
  fileSize: 4e6,
};

class Picture extends SharedObject {
  width = 4000;
  resize() {
    return this;
  }
  async renderAsync() {
    return this;
  }
  async saveAsync() {
    return photo;
  }
}

/** What Expo's modules are asked for, in a build with these settings. */
export const makeExpoModules = (settings: Settings): Answers => ({
  ExponentConstants: {
    manifest: JSON.stringify({ name: BRAND_PASCALCASE, extra: { build: sealSettings(settings) } }),
  },
  ExpoApplication: { nativeApplicationVersion: version },
  ExpoCrypto: { getRandomValues: randomFillSync },
  ExpoFetchModule: { NativeRequest, NativeResponse },
  ExponentFileSystem: {
    documentDirectory: `${files}/files/`,
    cacheDirectory: `${files}/cache/`,
    // How a JPEG begins.
    readAsStringAsync: () => Buffer.from([0xff, 0xd8, 0xff]).toString('base64'),
  },
  ExponentImagePicker: {
    launchCameraAsync: () => ({ canceled: false, assets: [photo] }),
    launchImageLibraryAsync: () => ({ canceled: false, assets: [{ ...photo, fileName: 'older.jpg' }] }),
  },
  ExpoImageManipulator: { manipulate: () => new Picture() },
  ExpoAsset: { downloadAsync: (address: string) => address },
  ExpoVideo: { VideoPlayer },
  ExpoNotificationPermissionsModule: {
    requestPermissionsAsync: () => ({ status: 'granted', granted: true }),
  },
});
