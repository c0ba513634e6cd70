import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { inputStyle } from '@/ui/inputs/inputStyle';

type Props = { text: string; placeholder: string; onChange: (text: string) => void };

export const ChooseSearchField = ({ text, placeholder, onChange }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  const isPersian = language === 'fa';
  return (
    <View style={[styles.box, { ...direction.row, backgroundColor: color.COLOR_SURFACE_200 }]}>
      <TextInput
        value={text}
        onChangeText={onChange}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        placeholderTextColor={color.COLOR_TEXT_200}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="search"
        allowFontScaling={false}
        style={[styles.input, { color: color.COLOR_TEXT_500, ...direction.align }]}
      />
      {text !== '' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.choose_clear_search}
          hitSlop={8}
          onPress={() => onChange('')}
          style={styles.clear}
        >
          <Icons.Close width={12} height={12} stroke={color.COLOR_TEXT_300} />
        </Pressable>
      )}
      <Icons.Search width={24} height={24} stroke={color.COLOR_PRIMARY} scaleX={isPersian ? -1 : 1} />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: 55, marginHorizontal: 20, paddingHorizontal: 14, gap: 8, alignItems: 'center', borderRadius: 10 },
  input: { ...inputStyle, height: '100%', paddingHorizontal: 0, fontSize: 14 },
  clear: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
});
