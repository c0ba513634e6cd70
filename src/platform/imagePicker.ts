import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  CameraType,
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';

import { openFormFile } from './formFile';

export type PictureSource = 'gallery' | 'camera';

/** Which one of the phone's. */
export type Camera = 'front' | 'back';

export type Picture = Pick<ImagePickerAsset, 'uri' | 'mimeType'>;

const options: ImagePickerOptions = { mediaTypes: 'images', quality: 1 };

const openCamera = async (camera: Camera) => {
  const { granted } = await requestCameraPermissionsAsync();
  return granted ? launchCameraAsync({ ...options, cameraType: CameraType[camera] }) : undefined;
};

/** What the user chose or took; nothing when they backed out. */
export const pickPicture = async (source: PictureSource, camera: Camera): Promise<Picture | undefined> => {
  const result = await (source === 'camera' ? openCamera(camera) : launchImageLibraryAsync(options));
  return result?.assets?.[0];
};

/** Pixels. */
const SIDE = 512;

const cutSquare = async (uri: string, format: SaveFormat) => {
  // a photo in full size would not fit into the memory of a cheap phone
  const whole = await ImageManipulator.manipulate(uri, { maxWidth: 4 * SIDE, maxHeight: 4 * SIDE }).renderAsync();
  const { width, height } = whole;
  const side = Math.min(width, height);
  const square = await ImageManipulator.manipulate(whole)
    .crop({
      originX: Math.floor((width - side) / 2),
      originY: Math.floor((height - side) / 2),
      width: side,
      height: side,
    })
    .resize({ width: Math.min(side, SIDE), height: Math.min(side, SIDE) })
    .renderAsync();
  return square.saveAsync({ format, compress: 0.9 });
};

/** The middle of the picture as a small square, for the field of a form. */
export const toSquareFile = async ({ uri, mimeType = 'image/jpeg' }: Picture) => {
  // only the one keeps what is transparent
  const format = mimeType === 'image/png' ? SaveFormat.PNG : SaveFormat.JPEG;
  try {
    const square = await cutSquare(uri, format);
    return await openFormFile(square.uri, `image/${format}`);
  } catch {
    // not a format that this phone can draw: the server may know it, or says what is wrong
    return openFormFile(uri, mimeType);
  }
};

/** The longest side of a picture in a text, in pixels. */
const LONGEST_SIDE = 1024;

/** The address of a copy that is no larger than texts need. */
export const shrinkPicture = async ({ uri }: Picture) => {
  try {
    const small = await ImageManipulator.manipulate(uri, {
      maxWidth: LONGEST_SIDE,
      maxHeight: LONGEST_SIDE,
    }).renderAsync();
    return (await small.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri;
  } catch {
    // not a format that this phone can draw
    return uri;
  }
};
