/** Files and folders are named by address; a folder's ends in "/". */
export interface Files {
  /** Where the app may keep what it can fetch again. */
  cacheDirectory: string;
  /** Where the app keeps what is its own. */
  documentDirectory: string;
  /** With its missing parents; no error when it is there. */
  makeDirectory(directory: string): Promise<void>;
  listDirectory(directory: string): Promise<string[]>;
  writeText(file: string, text: string): Promise<void>;
  /** The whole file as base64. */
  readBase64(file: string): Promise<string>;
  /** Saves a copy where the player says; gives its address, or nothing when they say nowhere. */
  saveCopy(file: string, as: { name: string; type: string }): Promise<string | undefined>;
  /** Hands a file or a saved copy to whichever app shows its type; fails when there is none. */
  open(file: string, type: string): Promise<void>;
  /** A folder with all that is in it; no error when it is not there. */
  remove(fileOrDirectory: string): Promise<void>;
  download(order: DownloadOrder): Download;
}

export interface DownloadOrder {
  url: string;
  fileUri: string;
  headers?: Record<string, string>;
  /** Of a paused download, which is then continued. */
  resumeData?: string;
  /** The expected size is 0 or less while it is not known. */
  onProgress?(bytesWritten: number, bytesExpected: number): void;
}

export interface Download {
  /** Nothing when it was paused. */
  run(): Promise<DownloadResult | undefined>;
  pause(): Promise<DownloadSnapshot>;
}

export interface DownloadResult {
  uri: string;
  status: number;
  headers: Record<string, string>;
}

export interface DownloadSnapshot {
  url: string;
  fileUri: string;
  resumeData?: string;
}
