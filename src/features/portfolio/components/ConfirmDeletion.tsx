import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { Icons } from '@/ui/icons/Icons';
import { useOpenLayer } from '@/ui/layout/openLayers';
import { SheetActions } from '@/ui/sheets/SheetActions';
import { SheetHeader } from '@/ui/sheets/SheetHeader';
import { SheetText } from '@/ui/sheets/SheetText';

type Props = {
  title: string;
  texts: string[];
  fetching: boolean;
  onBack: () => void;
  onCancel: () => void;
  onDelete: () => unknown;
};

/** The page of a sheet that asks before something is deleted, with the way back to the page before it. */
export const ConfirmDeletion = ({ title, texts, fetching, onBack, onCancel, onDelete }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const direction = useDirection();
  useOpenLayer({ open: true, onBack });
  return (
    <>
      <View>
        <SheetHeader title={title} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={value.go_back}
          onPress={onBack}
          style={({ pressed }) => [
            styles.back,
            language === 'fa' ? { left: -10 } : { right: -10 },
            { opacity: pressed ? 0.6 : 1 },
          ]}
        >
          <Icons.Back width={20} height={20} stroke={color.COLOR_TEXT_300} />
        </Pressable>
      </View>
      <View style={[styles.texts, direction.column]}>
        {texts.map((text) => (
          <SheetText key={text}>{text}</SheetText>
        ))}
      </View>
      <SheetActions
        leaveTitle={value.cancel}
        onLeave={onCancel}
        action={{ title: value.delete, onPress: onDelete, fetching, destructive: true }}
      />
    </>
  );
};

const styles = StyleSheet.create({
  back: { position: 'absolute', top: -7, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  texts: { gap: 8 },
});
