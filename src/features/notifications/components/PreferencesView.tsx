import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { keepLastWords } from '@/core/utils/text';
import { useUserProfile } from '@/features/profile';
import { AppSwitch } from '@/ui/controls/AppSwitch';
import { Skeleton } from '@/ui/loading/Skeleton';
import { LiveText } from '@/ui/text/LiveText';
import { Text } from '@/ui/text/Text';
import { useFailureToast } from '@/ui/toast/useFailureToast';

import { useNotificationPreferences, useSetNotificationPreferences } from '../queries';
import { PreferencesSkeleton } from './NotificationSkeletons';
import { StateBlock } from './StateBlock';

type RowProps = {
  title: string;
  description: string;
  value: boolean;
  disabled: boolean;
  onChange: (value: boolean) => void;
};

const PreferenceRow = ({ title, description, value, disabled, onChange }: RowProps) => {
  const { color } = useTheme();
  const direction = useDirection();
  return (
    <View style={[styles.row, direction.row, { borderBottomColor: color.COLOR_BORDER_100 }]}>
      <View style={styles.texts}>
        <Text size={15} weight="bold" style={[direction.align, { color: color.COLOR_TEXT_400 }]}>
          {title}
        </Text>
        <Text size={12} style={[direction.align, { color: color.COLOR_TEXT_200, lineHeight: 20 }]}>
          {keepLastWords(description)}
        </Text>
      </View>
      <AppSwitch accessibilityLabel={title} value={value} disabled={disabled} onValueChange={onChange} />
    </View>
  );
};

/** What is pushed to the phone. */
export const PreferencesView = () => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const texts = value.notifications_copy;
  const isFocused = useIsFocused();
  const profile = useUserProfile();
  const ownerId = String(profile.data?.data.user_id ?? '');
  const query = useNotificationPreferences(isFocused, ownerId);
  const preferences = query.data;
  const change = useSetNotificationPreferences(ownerId);
  // they are asked for once their owner is known
  const source = ownerId ? query : profile;
  useFailureToast({
    failedAt: isFocused && source.isError && !source.isFetching ? source.errorUpdatedAt : 0,
    message: texts.loadError,
    type: 'fail',
  });

  if (!preferences) {
    if (!source.isError) return <PreferencesSkeleton />;
    return <StateBlock message={texts.loadError} onRetry={() => void source.refetch()} style={styles.centre} />;
  }

  const isBusy = change.isPending || query.isFetching;
  const asked = { ...preferences, ...change.variables };
  const isSaved = asked.hubApp === preferences.hubApp && asked.priceAlertsApp === preferences.priceAlertsApp;
  // the server may have acted although it did not say so
  const hasFailed = change.isError && !isSaved;
  const failure = (hasFailed && texts.saveError) || (query.isError && texts.settingsRefreshError);
  // the toast has said that they could not be renewed
  const FailureText = hasFailed ? LiveText : Text;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <PreferenceRow
        title={texts.hub}
        description={texts.hubDescription}
        value={preferences.hubApp}
        disabled={isBusy}
        onChange={(hubApp) => change.mutate({ hubApp })}
      />
      <PreferenceRow
        title={texts.price}
        description={texts.priceDescription}
        value={preferences.priceAlertsApp}
        disabled={isBusy}
        onChange={(priceAlertsApp) => change.mutate({ priceAlertsApp })}
      />
      <Text size={12} style={[direction.align, styles.note, { color: color.COLOR_TEXT_200 }]}>
        {keepLastWords(texts.settingsHint)}
      </Text>
      {failure ? (
        <FailureText size={12} style={[direction.align, styles.note, { color: color.COLOR_RED_PRIMARY }]}>
          {failure}
        </FailureText>
      ) : null}
      {change.isPending && (
        <View accessible accessibilityRole="progressbar" accessibilityLabel={value.loading_text} style={styles.saving}>
          <Skeleton width={96} height={12} />
        </View>
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  centre: { flex: 1, justifyContent: 'center' },
  content: { padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 14, borderBottomWidth: 1 },
  texts: { flex: 1, gap: 4 },
  note: { lineHeight: 22, marginTop: 16 },
  saving: { alignItems: 'center', marginTop: 16 },
});
