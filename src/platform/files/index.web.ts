import type { Download, DownloadOrder, DownloadResult, Files } from './types';

/** A page has no folders of its own: its files last as long as it does. */
const contents = new Map<string, Uint8Array<ArrayBuffer>>();

export function readFile(file: string): Uint8Array<ArrayBuffer> {
  const content = contents.get(file);
  if (!content) throw new Error(`No file ${file}`);
  return content;
}

export const writeFile = (file: string, content: Uint8Array<ArrayBuffer>) => contents.set(file, content);

export const files: Files = {
  cacheDirectory: 'memory:///cache/',
  documentDirectory: 'memory:///documents/',
  makeDirectory: async () => {},
  listDirectory: async (directory) => [
    ...new Set(
      [...contents.keys()]
        .filter((file) => file.startsWith(directory))
        .map((file) => file.slice(directory.length).replace(/\/.*/, '')),
    ),
  ],
  writeText: async (file, text) => {
    writeFile(file, new Uint8Array(new TextEncoder().encode(text)));
  },
  readBase64: async (file) => toBase64(await contentOf(file)),
  saveCopy: async (file, { name, type }) => {
    const href = await showAs(file, type);
    Object.assign(document.createElement('a'), { href, download: name }).click();
    return href;
  },
  open: async (file, type) => {
    window.open(file.startsWith('blob:') ? file : await showAs(file, type));
  },
  remove: async (fileOrDirectory) => {
    if (fileOrDirectory.startsWith('blob:')) URL.revokeObjectURL(fileOrDirectory);
    for (const file of contents.keys()) if (file.startsWith(fileOrDirectory)) contents.delete(file);
  },
  download,
};

/** A picked file lies with the browser. */
const contentOf = async (file: string) =>
  contents.has(file) ? readFile(file) : new Uint8Array(await (await fetch(file)).arrayBuffer());

/** An address under which the browser itself finds a file. */
const showAs = async (file: string, type: string) =>
  URL.createObjectURL(new Blob([await contentOf(file)], { type }));

const toBase64 = (content: Uint8Array) =>
  btoa(Array.from(content, (byte) => String.fromCharCode(byte)).join(''));

function download({ url, fileUri, headers, resumeData, onProgress }: DownloadOrder): Download {
  const abort = new AbortController();
  const isPaused = () => abort.signal.aborted;

  async function run(): Promise<DownloadResult | undefined> {
    const start = Number(resumeData ?? 0);
    try {
      const answer = await fetch(url, {
        cache: 'no-store',
        headers: { ...headers, ...(start && { Range: `bytes=${start}-` }) },
        signal: abort.signal,
      });
      if (!answer.body) throw new Error('An answer without a body');
      const isContinued = answer.status === 206;
      let content = isContinued ? readFile(fileUri) : new Uint8Array();
      const size = Number(answer.headers.get('Content-Length') ?? 0) + content.length;
      const reader = answer.body.getReader();
      for (let part = await reader.read(); !part.done; part = await reader.read()) {
        content = join(content, part.value);
        writeFile(fileUri, content);
        onProgress?.(content.length, size);
      }
      return { uri: fileUri, status: answer.status, headers: Object.fromEntries(answer.headers) };
    } catch (failure) {
      if (isPaused()) return undefined;
      throw failure;
    }
  }

  return {
    run,
    async pause() {
      abort.abort();
      return { url, fileUri, resumeData: String(contents.get(fileUri)?.length ?? 0) };
    },
  };
}

function join(first: Uint8Array, second: Uint8Array): Uint8Array<ArrayBuffer> {
  const whole = new Uint8Array(first.length + second.length);
  whole.set(first);
  whole.set(second, first.length);
  return whole;
}
