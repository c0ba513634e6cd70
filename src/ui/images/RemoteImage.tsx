import { Image, type ImageStyle } from 'expo-image';
import { type ReactNode, type Ref, useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewInstance, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { findPictureAddress } from './pictureAddress';
import { usePictureFailure } from './usePictureFailure';

type RemoteImageProps = {
  /** On the frame that the picture fills, to measure it. */
  ref?: Ref<ViewInstance>;
  /** A text, record or list of the server that holds the picture's address somewhere. */
  source: unknown;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Shown when there is no address, or when the picture failed. */
  fallbackComponent?: ReactNode;
  /** The picture to show then, when there is no `fallbackComponent`. */
  fallbackSource?: number | { uri: string };
  /** Shown while the picture loads. */
  placeholder?: ReactNode;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
  maxDepth?: number;
  /** Called when the picture has finished loading, successfully or not. */
  onLoadEnd?: () => void;
};

const full = { width: '100%', height: '100%' } as const;

/** A picture from the server, with a loader before it and a fallback in its place. */
export const RemoteImage = ({
  ref,
  source,
  style,
  imageStyle,
  fallbackComponent,
  fallbackSource,
  placeholder,
  resizeMode = 'cover',
  maxDepth,
  onLoadEnd,
}: RemoteImageProps) => {
  const { color } = useTheme();
  const address = findPictureAddress(source, maxDepth);
  const { hasFailed: failed, fail } = usePictureFailure(address);
  const [loaded, setLoaded] = useState<string>();
  const loading = address !== undefined && loaded !== address && !failed;

  const picture = () => {
    if (address && !failed) {
      return (
        <Image
          source={address}
          alt=""
          recyclingKey={address}
          resizeMode={resizeMode}
          onLoad={() => setLoaded(address)}
          onError={fail}
          onLoadEnd={onLoadEnd}
          style={[full, imageStyle]}
        />
      );
    }
    if (fallbackComponent) return fallbackComponent;
    if (fallbackSource) return <Image source={fallbackSource} resizeMode={resizeMode} style={full} />;
    return <View style={[full, { backgroundColor: color.COLOR_SKELETON }]} />;
  };

  return (
    <View ref={ref} collapsable={false} style={[styles.frame, style]}>
      {picture()}
      {loading && (
        <View aria-hidden style={[StyleSheet.absoluteFill, styles.centred]}>
          {placeholder ?? <ActivityIndicator size="small" color={color.COLOR_TEXT_200} />}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', alignItems: 'center', justifyContent: 'center' },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
