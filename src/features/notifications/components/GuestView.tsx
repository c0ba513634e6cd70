import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

import { StateBlock } from './StateBlock';

export const GuestView = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <View style={styles.centre}>
      <StateBlock message={value.notifications_copy.loginHint} />
      <Pressable
        accessibilityRole="button"
        onPress={() => navigation.navigate('Login')}
        style={({ pressed }) => [styles.button, { backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 }]}
      >
        <Text weight="500" style={{ color: color.COLOR_ON_PRIMARY }}>
          {value.login}
        </Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  button: { height: 45, borderRadius: 10, paddingHorizontal: 32, justifyContent: 'center' },
});
