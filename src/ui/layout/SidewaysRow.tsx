import { Children, type RefObject, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, StyleSheet } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';

type Props = ScrollViewProps & { ref?: RefObject<ScrollViewInstance | null> };

/** A row that scrolls sideways. It begins where the language does, and anew when parts come or go. */
export const SidewaysRow = ({ ref, contentContainerStyle, ...props }: Props) => {
  const own = useRef<ScrollViewInstance>(null);
  const scroll = ref ?? own;
  const { language } = useTranlator();
  const direction = useDirection();
  // Android scrolls before it lays out what has come: only a new row knows where it ends
  const key = `${language} ${Children.count(props.children)}`;

  useLayoutEffect(() => {
    if (language === 'fa') scroll.current?.scrollToEnd({ animated: false });
  }, [scroll, language, key]);

  return (
    <ScrollView
      key={key}
      ref={scroll}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.parts, direction.row, contentContainerStyle]}
      {...props}
    />
  );
};

const styles = StyleSheet.create({ parts: { flexGrow: 1 } });
