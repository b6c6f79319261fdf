import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

interface Limits {
  maxWidth: number;
  /** From 0 to 1. */
  quality: number;
}

/** Writes a picture anew as a JPEG, no wider than asked. The new file is the caller's to delete. */
export async function shrinkPicture(uri: string, { maxWidth, quality }: Limits): Promise<string> {
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const picture =
    original.width > maxWidth
      ? await ImageManipulator.manipulate(original).resize({ width: maxWidth }).renderAsync()
      : original;
  return (await picture.saveAsync({ compress: quality, format: SaveFormat.JPEG })).uri;
}
