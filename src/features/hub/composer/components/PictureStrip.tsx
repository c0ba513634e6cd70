import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { Icons } from '@/ui/icons/Icons';
import { LogoLoader } from '@/ui/loading/LogoLoader';

import type { TopicPicture } from '../useImageUpload';

const SIZE = 72;

type StripProps = {
  pictures: TopicPicture[];
  /** What lies over a picture. */
  renderTools?: (picture: TopicPicture) => ReactNode;
};

/** The pictures of a text; those that have not arrived in the hub are pale. */
export const PictureStrip = ({ pictures, renderTools }: StripProps) => {
  const { color } = useTheme();
  const direction = useDirection();
  return pictures.length ? (
    <View style={[styles.strip, direction.row]}>
      {pictures.map((picture) => (
        <View key={picture.uri} style={styles.picture}>
          <View style={[styles.frame, { backgroundColor: color.COLOR_SURFACE_300 }]}>
            <View
              accessible
              accessibilityRole="image"
              accessibilityLabel={picture.message}
              style={[StyleSheet.absoluteFill, { opacity: picture.state === 'uploaded' ? 1 : 0.5 }]}
            >
              <Image source={picture.uri} style={StyleSheet.absoluteFill} />
            </View>
            {renderTools?.(picture)}
          </View>
          {renderTools && picture.state === 'uploading' && (
            <View style={[styles.track, { backgroundColor: color.COLOR_BORDER_200 }]}>
              <View style={[styles.bar, { width: `${picture.progress}%`, backgroundColor: color.COLOR_PRIMARY }]} />
            </View>
          )}
        </View>
      ))}
    </View>
  ) : null;
};

type ToolsProps = { picture: TopicPicture; onRemove: () => void; onTryAgain: () => void };

/** Removes a picture at any time, and sends it again when that failed. */
export const PictureTools = ({ picture: { state }, onRemove, onTryAgain }: ToolsProps) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  if (state === 'failed' || state === 'rejected') {
    return (
      <View style={[styles.tools, { backgroundColor: colorToHexWithOpacity(color.COLOR_SHADOW, 0.7) }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.delete_picture}
          onPress={onRemove}
          style={styles.tool}
        >
          <Icons.Close width={20} height={20} stroke={color.COLOR_TEXT_ON} />
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.try_again}
          onPress={onTryAgain}
          style={styles.tool}
        >
          <Icons.Resend width={20} height={20} stroke={color.COLOR_TEXT_ON} />
        </Pressable>
      </View>
    );
  }
  return (
    <>
      {state === 'verifying' && (
        <View style={styles.tools}>
          <LogoLoader size={20} />
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={value.delete_picture}
        hitSlop={8}
        onPress={onRemove}
        style={[styles.remove, { backgroundColor: color.COLOR_SURFACE_200 }]}
      >
        <Icons.Delete width={16} height={16} stroke={color.COLOR_TEXT_300} />
      </Pressable>
    </>
  );
};

const styles = StyleSheet.create({
  strip: { flexWrap: 'wrap', gap: 6, marginTop: 8 },
  picture: { width: SIZE, gap: 3 },
  frame: { width: SIZE, height: SIZE, borderRadius: 8, overflow: 'hidden' },
  track: { height: 4, borderRadius: 8, overflow: 'hidden', alignItems: 'flex-end' },
  bar: { height: '100%', borderRadius: 8 },
  tools: { ...StyleSheet.absoluteFill, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  tool: { flex: 1, height: '100%', alignItems: 'center', justifyContent: 'center' },
  remove: {
    position: 'absolute',
    top: 4,
    left: 4,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
  },
});
