import {
  CameraType,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

export type PictureSource = 'gallery' | 'camera';

// neither picker can make a picture smaller: the compression keeps the upload small
const options: ImagePickerOptions = { mediaTypes: 'images', quality: 0.5 };

const openCamera = async () => {
  const { granted } = await requestCameraPermissionsAsync();
  return granted ? launchCameraAsync({ ...options, cameraType: CameraType.front }) : undefined;
};

/** A picture for a form, or nothing when the user backed out. */
export const pickPicture = async (source: PictureSource): Promise<Blob | undefined> => {
  const result = await (source === 'camera' ? openCamera() : launchImageLibraryAsync(options));
  const asset = result?.assets?.[0];
  if (!asset) return undefined;
  const { file, uri, fileName, mimeType } = asset;
  // browsers send a file; phones read it from this record
  return file ?? ({ uri, name: fileName ?? 'image.jpg', type: mimeType ?? 'image/jpeg' } as unknown as Blob);
};
