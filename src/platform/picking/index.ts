import { getDocumentAsync } from 'expo-document-picker';
import { type ImagePickerResult, launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';

/**
 * As the phone tells it; of some files it tells less. What is picked is copied under a name that no other file has to
 * where the app may read it; the copy is the caller's to delete.
 */
export interface PickedFile {
  uri: string;
  name?: string;
  /** In bytes. */
  size?: number;
  /** The MIME type. */
  type?: string;
}

/** Photos from the player's library; none when the player has thought better of it. */
export const pickPhotos = async (limit: number): Promise<PickedFile[]> =>
  describe(
    await launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: limit > 1,
      selectionLimit: limit,
    }),
  );

/** A new photo. The permission for the camera has to be held. */
export const takePhoto = async (): Promise<PickedFile[]> =>
  describe(await launchCameraAsync({ mediaTypes: ['images'] }));

/** PDF files; the phone's own list cannot be told how many, only whether one or several. */
export async function pickPdfs(limit: number): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({
    type: 'application/pdf',
    multiple: limit > 1,
    copyToCacheDirectory: true,
  });
  return (assets ?? []).map(({ uri, name, size, mimeType }) => ({ uri, name, size, type: mimeType }));
}

const describe = ({ assets }: ImagePickerResult): PickedFile[] =>
  (assets ?? []).map(({ uri, fileName, fileSize, mimeType }) => ({
    uri,
    name: fileName ?? undefined,
    size: fileSize,
    type: mimeType,
  }));
