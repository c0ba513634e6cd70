import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { keepLastWords } from '@/core/utils/text';
import { isNotFound } from '@/data/requests/errors';
import { Icons } from '@/ui/icons/Icons';
import { widthPercentageToDP } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

const notFound = {
  fa: { title: 'پیدا نشد', description: 'این مورد وجود ندارد یا حذف شده است.' },
  en: { title: 'Not found', description: 'This doesn’t exist or has been removed.' },
};

type Props = {
  title?: string;
  description?: string;
  showIcon?: boolean;
  emptyImage?: ReactNode;
  /** Shows the button. */
  tryAgain?: () => void;
  /** What the button says where another try can't help. */
  buttonText?: string;
  /** Why the one thing that the page is about could not be loaded: what is gone says so, as no other try helps. */
  failure?: unknown;
  /** Leaves out the texts and `emptyImage`. */
  onlyShowBtn?: boolean;
  /** Keeps the texts all the same. */
  showText?: boolean;
};

/** The empty or failed state of a list or page. */
export const Empty = ({ failure, showIcon, emptyImage, buttonText, onlyShowBtn, showText, ...props }: Props) => {
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const { title, description, tryAgain }: Props = isNotFound(failure) ? notFound[language] : props;
  const iconSize = widthPercentageToDP(40);
  return (
    <View style={styles.page}>
      {showIcon && <Icons.EmptyList width={iconSize} height={iconSize} />}
      {!onlyShowBtn && emptyImage}
      {(!onlyShowBtn || showText) && (
        <View style={styles.texts}>
          {title ? (
            <Text size={15} weight="700" style={[styles.text, { color: color.COLOR_TEXT_400 }]}>
              {title}
            </Text>
          ) : null}
          <Text size={14} style={[styles.text, styles.description, { color: color.COLOR_TEXT_300 }]}>
            {keepLastWords(description || value.empty_title)}
          </Text>
        </View>
      )}
      {tryAgain && (
        <Pressable
          accessibilityRole="button"
          onPress={() => tryAgain()}
          style={({ pressed }) => [
            styles.button,
            { backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 },
          ]}
        >
          <Text style={{ color: color.COLOR_ON_PRIMARY }}>{buttonText ?? value.try_again}</Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, width: '100%', paddingHorizontal: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { marginVertical: 20 },
  text: { textAlign: 'center' },
  description: { marginTop: 20, marginBottom: 10, lineHeight: 24 },
  button: {
    alignSelf: 'stretch',
    height: 45,
    borderRadius: 5,
    marginVertical: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
