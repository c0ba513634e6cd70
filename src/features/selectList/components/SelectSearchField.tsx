import { StyleSheet, TextInput, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { inputStyle } from '@/ui/inputs/inputStyle';

type Props = { text: string; onChangeText: (text: string) => void };

export const SelectSearchField = ({ text, onChangeText }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const isPersian = language === 'fa';
  return (
    <View style={styles.box}>
      <TextInput
        autoFocus
        value={text}
        onChangeText={onChangeText}
        placeholder={value.search}
        accessibilityLabel={value.search}
        placeholderTextColor={color.PRIMARY_COLOR_ICON}
        allowFontScaling={false}
        style={[
          styles.input,
          isPersian ? styles.persian : styles.latin,
          { color: color.COLOR_TEXT_400, backgroundColor: color.SECOND_BACKGROUND_COLOR },
        ]}
      />
      <View pointerEvents="none" style={[styles.icon, isPersian ? styles.iconLeft : styles.iconRight]}>
        <Icons.Search width={16} height={16} fill={color.COLOR_TEXT_400} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: 45, marginVertical: 10, marginHorizontal: 20, justifyContent: 'center' },
  input: { ...inputStyle, borderRadius: 100, fontSize: 14 },
  // the text stays clear of the icon
  persian: { textAlign: 'right', paddingRight: 20, paddingLeft: 44 },
  latin: { textAlign: 'left', paddingLeft: 20, paddingRight: 44 },
  icon: { position: 'absolute' },
  iconLeft: { left: 20 },
  iconRight: { right: 20 },
});
