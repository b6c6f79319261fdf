import { randomFillSync, randomUUID } from 'node:crypto';
import { version } from '../../../package.json';
import { BRAND_PASCALCASE } from '../../../src/constants/brand';
import { type Settings, sealSettings } from '../../seal';
import type { Answers } from './modules';
import { exchange } from './network';

type Listener = (...values: unknown[]) => void;

export class Emitter {
  private readonly listeners = new Map<string, Set<Listener>>();

  addListener(event: string, listener: Listener) {
    this.listeners.set(event, (this.listeners.get(event) ?? new Set()).add(listener));
    return { remove: () => this.removeListener(event, listener) };
  }
  removeListener(event: string, listener: Listener) {
    this.listeners.get(event)?.delete(listener);
  }
  removeAllListeners(event: string) {
    this.listeners.delete(event);
  }
  emit(event: string, ...values: unknown[]) {
    for (const listener of this.listeners.get(event) ?? []) listener(...values);
  }
  listenerCount(event: string) {
    return this.listeners.get(event)?.size ?? 0;
  }
}

/** Lives on the native side as well, until it is released. */
export class SharedObject extends Emitter {
  release() {}
}

class VideoPlayer extends SharedObject {
  status = 'readyToPlay';
  playing = false;
  play() {
    this.playing = true;
  }
  pause() {
    this.playing = false;
  }
  replay() {}
  async replaceAsync() {}
}

class NativeResponse extends SharedObject {
  status = -1;
  statusText = '';
  url = '';
  redirected = false;
  bodyUsed = false;
  _rawHeaders: [string, string][] = [];
  body = Buffer.alloc(0);

  async startStreaming() {
    return new Uint8Array(this.body);
  }
  async cancelStreaming() {}
  async arrayBuffer() {
    return new Uint8Array(this.body).buffer;
  }
  async text() {
    return this.body.toString('utf8');
  }
}

class NativeRequest extends SharedObject {
  private readonly canceller = new AbortController();
  constructor(private readonly response: NativeResponse) {
    super();
  }
  async start(url: string, init: { method: string; headers?: [string, string][] }, body?: Uint8Array) {
    const { method, headers = [] } = init;
    const {
      status,
      headers: received,
      body: content,
    } = await exchange(url, {
      method,
      headers: Object.fromEntries(headers),
      body: body && Buffer.from(body),
      signal: this.canceller.signal,
    });
    Object.assign(this.response, { status, url, body: content, _rawHeaders: Object.entries(received) });
  }
  async cancel() {
    this.canceller.abort();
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
    appOwnership: null,
    executionEnvironment: 'bare',
    statusBarHeight: 0,
  },
  ExpoApplication: {
    applicationId: 'com.zevlora.app',
    applicationName: BRAND_PASCALCASE,
    nativeApplicationVersion: version,
    nativeBuildVersion: '1',
  },
  ExpoCrypto: { getRandomValues: randomFillSync, randomUUID: () => randomUUID() },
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
  FileSystem: {
    documentDirectory: `${files}/files/`,
    cacheDirectory: `${files}/cache/`,
  },
  ExpoAsset: { downloadAsync: (address: string) => address },
  ExpoFontLoader: { getLoadedFonts: () => ['Zevlora', 'Bitter'] },
  ExpoUpdates: {
    isEnabled: false,
    manifestString: '{}',
    isEmbeddedLaunch: true,
    initialContext: {},
    localAssets: {},
  },
  ExpoVideo: { VideoPlayer },
  ExpoNotificationPermissionsModule: {
    getPermissionsAsync: () => ({ status: 'granted', granted: true }),
    requestPermissionsAsync: () => ({ status: 'granted', granted: true }),
  },
});
