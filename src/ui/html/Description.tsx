import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { getFirstParagraph } from '@/core/utils/text';

import { Icons } from '../icons/Icons';
import { Text } from '../text/Text';
import { WebDisplay } from './WebDisplay';

type Props = {
  html: string;
  /** What the page leaves free at both sides together. */
  inset: number;
};

/** The first paragraph of a long description, and the rest on request. */
export const Description = ({ html, inset }: Props) => {
  const { width } = useWindowDimensions();
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={{ gap: 4 }}>
      <WebDisplay html={isExpanded ? html : getFirstParagraph(html)} width={width - inset} horizontalPadding={0} />
      <Pressable
        accessibilityRole="button"
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
        style={({ pressed }) => [styles.toggle, { ...direction.row, opacity: pressed ? 0.6 : 1 }]}
      >
        <Text size={13} weight="600" style={{ color: color.COLOR_PRIMARY }}>
          {isExpanded ? value.show_less : value.show_more}
        </Text>
        <Icons.Down
          width={18}
          height={18}
          stroke={color.COLOR_PRIMARY}
          style={{ transform: [{ rotate: isExpanded ? '180deg' : '0deg' }] }}
        />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({ toggle: { height: 44, alignItems: 'center', gap: 4 } });
