/*
 * Joins three translated parts into one sentence with the middle part highlighted, and makes the
 * whole sentence a link to the terms.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Text } from '@/ui/text/Text';

/** What people agree to by signing in. A press opens it. */
export const TermsLine = () => {
  const navigation = useNavigation();
  const { color } = useTheme();
  // The writing direction follows the language chosen in the app: right to left for 'fa', left to
  // right for the others.
  const { value, language } = useTranlator();
  // The highlighted part is nested in the outer Text, so the sentence wraps as one paragraph.
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => navigation.navigate('Terms')}
      style={({ pressed }) => ({ paddingHorizontal: 24, paddingVertical: 16, opacity: pressed ? 0.6 : 1 })}
    >
      <Text
        style={{
          color: color.COLOR_TEXT_200,
          textAlign: 'center',
          lineHeight: 24,
          writingDirection: language === 'fa' ? 'rtl' : 'ltr',
        }}
      >
        {value.login_role_1}
        <Text weight="bold" style={{ color: color.COLOR_PRIMARY }}>
          {value.login_role_2}
        </Text>
        {value.login_role_3}
      </Text>
    </Pressable>
  );
};
