import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';

import { Text } from '../text/Text';
import { SectionFailure } from './SectionFailure';
import type { SectionState } from './useSection';

type Props<Item> = SectionState<Item> & {
  errorMessage: string;
  /** Stands above the rows in every state. */
  header?: ReactNode;
  /** In place of rows that are on their way, and under the failure. */
  placeholder: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The rows. */
  children: ReactNode;
};

/** The rows of a section: on their way, failed, none, or there. */
export const SectionRows = <Item,>({
  items,
  loading,
  error,
  fetching,
  onRetry,
  errorMessage,
  header,
  placeholder,
  style,
  children,
}: Props<Item>) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const isEmpty = !items?.length;

  const renderRows = () => {
    if (!isEmpty) return children;
    if (loading || error) return placeholder;
    return (
      <Text size={12} style={[styles.empty, { color: color.COLOR_TEXT_200 }]}>
        {value.home_market_empty}
      </Text>
    );
  };

  return (
    <SectionFailure visible={error && isEmpty} message={errorMessage} retrying={fetching} onRetry={onRetry}>
      {header}
      <View style={style}>{renderRows()}</View>
    </SectionFailure>
  );
};

const styles = StyleSheet.create({ empty: { textAlign: 'center', padding: 16 } });
