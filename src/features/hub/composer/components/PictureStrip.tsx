import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import type { Icon } from '@/ui/icons/icon';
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
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={[styles.row, direction.row]}
    >
      {pictures.map((picture) => (
        <View key={picture.uri} style={styles.picture}>
          <View style={[styles.frame, { backgroundColor: color.COLOR_SURFACE_300 }]}>
            <Image
              accessibilityLabel={picture.message}
              source={picture.uri}
              style={[StyleSheet.absoluteFill, { opacity: picture.state === 'uploaded' ? 1 : 0.5 }]}
            />
            {renderTools?.(picture)}
          </View>
          {renderTools && picture.state === 'uploading' && (
            <View style={[styles.track, { backgroundColor: color.COLOR_BORDER_200 }]}>
              <View style={[styles.bar, { width: `${picture.progress}%`, backgroundColor: color.COLOR_PRIMARY }]} />
            </View>
          )}
        </View>
      ))}
    </ScrollView>
  ) : null;
};

const Tool = ({ icon: Drawing, label, onPress }: { icon: Icon; label: string; onPress: () => void }) => {
  const { color } = useTheme();
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={label} onPress={onPress} style={styles.tool}>
      <Drawing width={20} height={20} stroke={color.COLOR_TEXT_ON} />
    </Pressable>
  );
};

type ToolsProps = { picture: TopicPicture; onRemove: () => void; onTryAgain: () => void };

/** Removes a picture at any time, and sends it again when that failed. */
export const PictureTools = ({ picture: { state }, onRemove, onTryAgain }: ToolsProps) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const hasFailed = state === 'failed' || state === 'rejected';
  const shade = colorToHexWithOpacity(color.COLOR_SHADOW, hasFailed ? 0.7 : 0.35);
  return (
    <View style={[StyleSheet.absoluteFill, styles.tools, { backgroundColor: shade }]}>
      <Tool icon={hasFailed ? Icons.Close : Icons.Delete} label={value.delete_picture} onPress={onRemove} />
      {hasFailed && <Tool icon={Icons.Resend} label={value.try_again} onPress={onTryAgain} />}
      {state === 'verifying' && (
        <View style={styles.tool}>
          <LogoLoader size={20} color={color.COLOR_TEXT_ON} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginTop: 8 },
  row: { flexGrow: 1, gap: 6 },
  picture: { width: SIZE, gap: 3 },
  frame: { width: SIZE, height: SIZE, borderRadius: 8, overflow: 'hidden' },
  track: { height: 4, borderRadius: 8, overflow: 'hidden', alignItems: 'flex-end' },
  bar: { height: '100%', borderRadius: 8 },
  tools: { flexDirection: 'row' },
  tool: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
