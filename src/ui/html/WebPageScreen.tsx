import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { HeaderBase } from '../headers/HeaderBase';
import { HeaderButton } from '../headers/HeaderButton';
import { Icons } from '../icons/Icons';
import { Container } from '../layout/Container';
import type { Routes } from '../navigation/routes';
import { OnlinePage } from '../states/OnlinePage';
import { Text } from '../text/Text';

/** One web page under its title. Back always leaves the screen, whatever was opened inside the page. */
export const CustomWebView = () => {
  const { params } = useRoute<RouteProp<Routes, 'WebView'>>();
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <Container>
      <HeaderBase>
        <Text
          size={16}
          fontScale={false}
          numberOfLines={1}
          accessibilityRole="header"
          style={[styles.title, { color: color.COLOR_TEXT_400 }]}
        >
          {params.title}
        </Text>
        <HeaderButton accessibilityLabel={value.go_back} onPress={() => navigation.goBack()} style={styles.back}>
          <Icons.Back width={20} height={20} fill={color.COLOR_TEXT_400} />
        </HeaderButton>
      </HeaderBase>
      <OnlinePage uri={params.uri} softwareDrawing />
    </Container>
  );
};

const styles = StyleSheet.create({
  title: { flex: 1, textAlign: 'center', paddingHorizontal: 50 },
  back: { position: 'absolute', left: 10, padding: 10 },
});
