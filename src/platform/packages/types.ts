export type InstallResult = 'installed' | 'canceled' | 'failed';

/** App packages and the archives they come in; files are named by address. */
export interface Packages {
  pack(directory: string, archive: string): Promise<void>;
  /** Rejects, and writes nothing, when an entry leads out of the directory. */
  unpack(archive: string, directory: string): Promise<void>;
  /** SHA-256 in lower-case hexadecimal. */
  digest(file: string): Promise<string>;
  /** Whether a package was signed by the makers of this app. */
  hasOwnCertificates(packageFile: string): Promise<boolean>;
  /** The address under which other apps may read the file. */
  getContentUri(file: string): Promise<string>;
  /** Resolves when the player is back from the phone's installer. */
  install(contentUri: string): Promise<InstallResult>;
}
