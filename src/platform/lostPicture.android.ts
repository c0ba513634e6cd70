import { Directory, File, Paths } from 'expo-file-system';
import { getPendingResultAsync } from 'expo-image-picker';

/**
 * The file that the picker had made for the camera, once a photo is in it. The picker itself remembers what it was asked
 * for only when its activity was closed in order: when the whole app was ended, a picture from the gallery is lost.
 */
const findTakenPhoto = (since: number) => {
  const folder = new Directory(Paths.cache, 'ImagePicker');
  const files = folder.exists ? folder.list() : [];
  return files.find((file) => file instanceof File && file.size > 0 && Number(file.lastModified) >= since);
};

export const findLostPicture = async (since: number) => {
  const result = await getPendingResultAsync();
  const chosen = result && 'assets' in result ? result.assets?.[0] : undefined;
  const photo = chosen ?? findTakenPhoto(since);
  return photo && { uri: photo.uri, mimeType: chosen?.mimeType };
};
