import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';

import { LayoutConstants } from '../layout/constants';
import { Skeleton } from '../loading/Skeleton';
import { Text } from '../text/Text';
import { HeaderBase } from './HeaderBase';
import { BackButton } from './HeaderButton';

type Props = {
  navigation: { goBack: () => void };
  /** While it is not known, a skeleton stands in its place. */
  title?: string;
};

/** The header of detail and list screens, with the title in the middle. */
export const Header = ({ navigation, title }: Props) => {
  const { color } = useTheme();
  return (
    <HeaderBase showBorder={false}>
      <BackButton onPress={() => navigation.goBack()} style={styles.side} />
      <View style={styles.middle}>
        {title ? (
          <Text
            accessibilityRole="header"
            weight="bold"
            numberOfLines={1}
            ellipsizeMode="tail"
            style={{ color: color.COLOR_TEXT_400, textAlign: 'center' }}
          >
            {title}
          </Text>
        ) : (
          <Skeleton width={100} height={11} borderRadius={20} />
        )}
      </View>
      <View style={styles.side} />
    </HeaderBase>
  );
};

const styles = StyleSheet.create({
  side: { width: 56, height: LayoutConstants.HeaderHeight },
  middle: { flex: 1, minWidth: 0, alignItems: 'center' },
});
