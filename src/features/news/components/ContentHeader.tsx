import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { HeaderBase } from '@/ui/headers/HeaderBase';
import { BackButton, HeaderButton } from '@/ui/headers/HeaderButton';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

type Props = {
  navigation?: { goBack: () => void };
  title?: string;
  /** A back button in place of the search button. */
  isBack?: boolean;
  /** Runs in place of going back. */
  onPressBack?: () => void;
  pressSearch?: () => void;
  pressShare?: () => void;
  /** The title stands at the right end, and nothing after it. */
  right_title?: boolean;
};

/** The header of articles, news and analyses. */
export const ContentHeader = ({ navigation, title, right_title: atRight, ...props }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const icon = { width: LayoutConstants.tabbarIcon, height: LayoutConstants.tabbarIcon };
  return (
    <HeaderBase>
      {props.isBack ? (
        <BackButton onPress={props.onPressBack ?? (() => navigation?.goBack())} style={styles.side} />
      ) : (
        <HeaderButton accessibilityLabel={value.search} onPress={props.pressSearch} style={styles.side}>
          <Icons.Search {...icon} fill={color.COLOR_TEXT_400} />
        </HeaderButton>
      )}
      {atRight && <View style={{ flex: 1 }} />}
      <Text
        accessibilityRole="header"
        weight="bold"
        numberOfLines={1}
        style={[styles.title, { color: color.COLOR_TEXT_400 }, atRight && styles.titleAtRight]}
      >
        {title}
      </Text>
      {!atRight && props.pressShare && (
        <HeaderButton accessibilityLabel={value.share} onPress={props.pressShare} style={[styles.side, styles.share]}>
          <Icons.Share {...icon} />
        </HeaderButton>
      )}
      {!atRight && !props.pressShare && <View style={styles.side} />}
    </HeaderBase>
  );
};

const styles = StyleSheet.create({
  // the sides give way to a long title
  side: {
    width: 3 * LayoutConstants.HeaderHeight,
    minWidth: LayoutConstants.HeaderHeight,
    flexShrink: 1000,
    height: LayoutConstants.HeaderHeight,
  },
  share: { alignItems: 'flex-end', paddingHorizontal: 10 },
  title: { flexGrow: 1, flexShrink: 1, textAlign: 'center' },
  titleAtRight: { textAlign: 'right', marginRight: 20 },
});
