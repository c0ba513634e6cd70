import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { WrittenText } from '@/ui/text/WrittenText';

import type { Ad, Headline } from '../models';
import { AdLine } from './AdLine';

const noPicture = <Icons.EmptyList width={40} height={40} />;

type Props = {
  row: Headline & { ad?: Ad };
  /** Of an advertisement only where it leads nowhere outside the app. */
  onPress?: () => void;
  /** Stands below the title; of an advertisement its own line does. */
  children?: ReactNode;
};

/** A row of news or articles. What stands below the title may have presses of its own. */
export const ContentRow = ({ row, onPress, children }: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  const { title, thumbnail, imageUrl, ad } = row;
  const destination = ad?.destination;
  const press = destination ? () => void openUniversalUrl(destination) : onPress;
  return (
    <View style={[styles.row, direction.row, { borderColor: color.COLOR_BORDER_100 }]}>
      <Pressable
        accessibilityRole={destination ? 'link' : press && 'button'}
        accessibilityLabel={title}
        disabled={!press}
        onPress={press}
        style={({ pressed }) => [styles.press, pressed && { backgroundColor: color.COLOR_SURFACE_200 }]}
      />
      <View style={styles.picture}>
        <RemoteImage
          source={ad?.logoUrl || thumbnail || imageUrl}
          resizeMode={ad?.logoUrl ? 'contain' : 'cover'}
          placeholder={<View />}
          fallbackComponent={noPicture}
          style={[styles.frame, { backgroundColor: color.COLOR_BACKGROUND_IMAGE }]}
        />
      </View>
      <View style={styles.texts}>
        <View aria-hidden style={styles.title}>
          <WrittenText takesItsSide weight="700" numberOfLines={2} style={{ color: color.COLOR_TEXT_500 }}>
            {title}
          </WrittenText>
        </View>
        {ad ? <AdLine buttonText={ad.buttonText} /> : children}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { minHeight: 100, marginHorizontal: 20, alignItems: 'center', gap: 12, borderBottomWidth: 1 },
  press: { ...StyleSheet.absoluteFill, marginHorizontal: -20 },
  picture: { pointerEvents: 'none' },
  frame: { width: 80, height: 80, borderRadius: 5 },
  texts: { flex: 1, paddingTop: 8, pointerEvents: 'box-none' },
  title: { minHeight: 42, pointerEvents: 'none' },
});
