/*
 * Gives a page that cannot be drawn a full-screen replacement with a retry and, where there is
 * one, a way back. `Boundary` catches the error and owns the retry; `FailedPage` just shows its
 * state.
 */
import { type ReactNode, useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { bootSplash } from '@/platform/bootSplash';
import { AuthButton } from '@/ui/controls/AuthButton';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';

import { Boundary, type Failure } from './Boundary';

type Way = {
  /** Absent where nothing lies below the page. */
  onBack?: () => void;
};

/**
 * A press on retry takes this page away at once, as `Boundary` draws the content again before the
 * data are renewed. `isRetrying` is therefore seen here when that first draw fails too: the button
 * then shows loading until the refetch ends and the content gets its second try.
 */
const FailedPage = ({ onRetry, isRetrying, onBack }: Failure & Way) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  // while the app starts, it would stay under the phone's picture
  useEffect(() => void bootSplash.hide().catch(() => {}), []);
  return (
    <View style={[styles.page, { backgroundColor: color.COLOR_SURFACE_100 }]}>
      <LiveText weight="500" style={[styles.message, { color: color.COLOR_TEXT_400 }]}>
        {value.page_error}
      </LiveText>
      <AuthButton title={value.try_again} loading={isRetrying} onPress={onRetry} />
      {onBack && (
        <Pressable
          accessibilityRole="button"
          onPress={onBack}
          style={({ pressed }) => [styles.back, { opacity: pressed ? 0.6 : 1 }]}
        >
          <Text size={16} style={{ color: color.COLOR_TEXT_300 }}>
            {value.go_back}
          </Text>
        </Pressable>
      )}
    </View>
  );
};

/** Around a page: the way back and the rest of the app stay when it cannot be drawn. */
export const PageBoundary = ({ name, onBack, children }: Way & { name: string; children: ReactNode }) => (
  <Boundary name={name} renderFailure={(failure) => <FailedPage {...failure} onBack={onBack} />}>
    {children}
  </Boundary>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 20 },
  message: { marginBottom: 24, textAlign: 'center', lineHeight: 24 },
  back: { minHeight: 50, minWidth: 120, alignItems: 'center', justifyContent: 'center' },
});
