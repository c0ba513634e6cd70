/*
 * Lays a veil and a small panel with a retry button over a section that failed to load. The
 * children stay mounted beneath it, so they keep their state and give the overlay its size, but
 * touches and screen readers can't reach them meanwhile. The caller owns both flags: `visible`
 * brings the panel, and `retrying` locks its button.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { colorToHexWithOpacity } from '@/core/utils/colors';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';

type Props = {
  children: ReactNode;
  /** Lays the failure over the section. */
  visible: boolean;
  message: string;
  retrying: boolean;
  onRetry: () => void;
};

/** Tells that a section could not be loaded, over the section's own outline. */
export const SectionFailure = ({ children, visible, message, retrying, onRetry }: Props) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  // The smallest height fits a panel with one line of text: 16 for the overlay's padding, 8 for
  // the panel's, 2 for its borders, 2 for the gap, 18 for the line and 44 for the button make 90.
  // It also holds when the children draw nothing. Hiding the children takes two accessibility
  // props, one for iOS and one for Android.
  return (
    <View style={{ minHeight: 90 }}>
      <View
        pointerEvents={visible ? 'none' : 'auto'}
        accessibilityElementsHidden={visible}
        importantForAccessibility={visible ? 'no-hide-descendants' : 'auto'}
      >
        {children}
      </View>
      {visible && (
        <View style={[StyleSheet.absoluteFill, styles.overlay]}>
          <View
            pointerEvents="none"
            style={[StyleSheet.absoluteFill, { backgroundColor: colorToHexWithOpacity(color.COLOR_SURFACE_100, 0.55) }]}
          />
          <View style={styles.place}>
            <View
              style={[styles.panel, { backgroundColor: color.COLOR_SURFACE_100, borderColor: color.COLOR_BORDER_200 }]}
            >
              <LiveText size={12} style={{ color: color.COLOR_TEXT_500, textAlign: 'center', lineHeight: 18 }}>
                {message}
              </LiveText>
              <Pressable
                accessibilityRole="button"
                aria-busy={retrying}
                disabled={retrying}
                onPress={() => onRetry()}
                style={({ pressed }) => [styles.button, { opacity: retrying || pressed ? 0.6 : 1 }]}
              >
                <Text size={12} weight="600" style={{ color: color.COLOR_PRIMARY }}>
                  {retrying ? value.loading_text : value.try_again}
                </Text>
              </Pressable>
            </View>
          </View>
        </View>
      )}
    </View>
  );
};

/**
 * With `place` at most 240 high, a section of 400 has the panel's middle at 8 + 120 = 128 from the
 * top, while one of 120 has it at 60, its own middle.
 */
const styles = StyleSheet.create({
  overlay: { paddingHorizontal: 16, paddingVertical: 8 },
  // in the middle of a low section, near the top of a high one
  place: { flex: 1, maxHeight: 240, alignItems: 'center', justifyContent: 'center' },
  panel: {
    maxWidth: '100%',
    alignItems: 'center',
    gap: 2,
    borderRadius: 12,
    borderWidth: 1,
    paddingHorizontal: 16,
    paddingTop: 6,
    paddingBottom: 2,
  },
  button: {
    minWidth: 144,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 18,
    paddingVertical: 10,
  },
});
