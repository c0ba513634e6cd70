/*
 * Fills the place of a portfolio with a picture, a title, a description where there is one, and a
 * single button. The variant picks an entry from a table, and that entry's function builds the
 * content from the current language's texts. The button merely calls onPress, so the caller has to
 * pass the action that suits the variant, such as a login for signedOut or a new fetch for error.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import type { TranslationTable } from '@/core/language/en';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import type { Icon } from '@/ui/icons/icon';
import { Icons } from '@/ui/icons/Icons';
import { LayoutConstants } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

/**
 * Adding a name here makes the compiler ask for an entry in covers, because that table is a Record
 * over this type.
 */
type Variant = 'signedOut' | 'noPortfolio' | 'noTransactions' | 'error';

/**
 * size serves as both width and height of the picture, and adds puts the Add icon in front of the
 * button's label.
 */
type Cover = { picture: Icon; size: number; title: string; description?: string; button: string; adds?: boolean };

/**
 * The entries are functions and not ready objects, because the texts are known only inside the
 * component, once the language has been read.
 */
const covers: Record<Variant, (texts: TranslationTable) => Cover> = {
  signedOut: (texts) => ({
    picture: Icons.PortfolioEmpty,
    size: 160,
    title: texts.portfo_empty_signed_out_title,
    description: texts.portfo_empty_signed_out_desc,
    button: texts.login,
  }),
  noPortfolio: (texts) => ({
    picture: Icons.PortfolioEmpty,
    size: 160,
    title: texts.portfo_empty_none_title,
    description: texts.portfolio_logined,
    button: texts.addportfolio,
    adds: true,
  }),
  noTransactions: (texts) => ({
    picture: Icons.PortfolioEmpty,
    size: 130,
    title: texts.portfo_empty_no_tx_title,
    description: texts.portfo_empty_no_tx_desc,
    button: texts.portfo_add_first_tx,
    adds: true,
  }),
  // Without a description that paragraph is left out, and without adds the button has no icon.
  error: (texts) => ({
    picture: Icons.EmptyList,
    size: 150,
    title: texts.portfo_load_error,
    button: texts.try_again,
  }),
};

type Props = {
  variant: Variant;
  onPress: () => void;
  /** Takes all the height there is. */
  fill?: boolean;
};

/** Stands in for a portfolio that is not there, and says what to do about it. */
export const PortfoCover = ({ variant, onPress, fill = true }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  // picture is renamed with a capital letter because JSX takes a lower-case tag for a built-in
  // element.
  const { picture: Drawing, size, title, description, button, adds } = covers[variant](value);
  return (
    <View style={[styles.cover, fill && styles.fill]}>
      <Drawing width={size} height={size} />
      <Text size={16} weight="bold" style={[styles.text, { color: color.COLOR_TEXT_500 }]}>
        {title}
      </Text>
      {description && (
        <Text size={13} style={[styles.text, { color: color.COLOR_TEXT_200, lineHeight: 22 }]}>
          {description}
        </Text>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={button}
        onPress={onPress}
        style={({ pressed }) => [
          styles.button,
          { ...direction.row, backgroundColor: color.COLOR_PRIMARY, opacity: pressed ? 0.75 : 1 },
        ]}
      >
        {adds && <Icons.Add width={18} height={18} stroke={color.COLOR_ON_PRIMARY} />}
        <Text weight="500" style={{ color: color.COLOR_ON_PRIMARY }}>
          {button}
        </Text>
      </Pressable>
    </View>
  );
};

/**
 * Filling also adds the tab bar's height as bottom padding, so the content is centred in the space
 * above the bar.
 */
const styles = StyleSheet.create({
  cover: { alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 32 },
  fill: { flex: 1, paddingBottom: LayoutConstants.tabbarHeight },
  text: { textAlign: 'center' },
  button: {
    minHeight: 45,
    minWidth: 180,
    marginTop: 8,
    paddingHorizontal: 20,
    gap: 8,
    borderRadius: LayoutConstants.BORDER_RADIUS_BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
