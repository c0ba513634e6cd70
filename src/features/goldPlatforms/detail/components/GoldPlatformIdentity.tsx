/*
 * Fills the shared `ProviderIdentity` in two stages. A platform known from a list is enough for
 * the name, logo, chips and website, while both statuses stay skeletons until `isLoaded`. With no
 * platform at all, the header is set to loading and gets empty texts in place of a name and logo.
 */
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { ProviderIdentity } from '@/features/exchange';
import { Skeleton } from '@/ui/loading/Skeleton';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';

import { getGoldPlatformName, nameBadges } from '../../cardTexts';
import type { GoldPlatformRecord } from '../../models';

type StatusProps = {
  label: string;
  /** Undefined while it loads. */
  status?: string;
};

/**
 * Only undefined counts as loading. Of the rest, 'active' is green, an empty text or 'unknown'
 * reads as unknown, and any other word, say 'paused', reads as inactive; the last two share the
 * muted colour.
 */
const Status = ({ label, status }: StatusProps) => {
  const { color } = useTheme();
  const { value } = useTranlator();
  const direction = useDirection();
  const isActive = status === 'active';
  const ink = isActive ? color.COLOR_GREEN_PRIMARY : color.COLOR_TEXT_200;
  const isKnown = status && status !== 'unknown';
  const inactive = isKnown ? value.gold_platform_status_inactive : value.unknown;
  return (
    <ReadAsOne style={styles.status}>
      <Text size={12} numberOfLines={1} style={{ color: color.COLOR_TEXT_200 }}>
        {label}
      </Text>
      {status === undefined ? (
        <Skeleton width={50} height={16} />
      ) : (
        <View style={[styles.word, direction.row]}>
          <View style={[styles.dot, { backgroundColor: ink }]} />
          <Text weight="bold" style={{ color: ink }}>
            {isActive ? value.gold_platform_status_active : inactive}
          </Text>
        </View>
      )}
    </ReadAsOne>
  );
};

type Props = {
  /** As a list shows it until `isLoaded`. */
  platform?: GoldPlatformRecord;
  /**
   * By then `platform` should carry both statuses, since one that is still undefined keeps its
   * skeleton.
   */
  isLoaded: boolean;
};

/** What a gold platform is, the way to it, and whether it is at work. */
export const GoldPlatformIdentity = ({ platform, isLoaded }: Props) => {
  const { color } = useTheme();
  const { language, value } = useTranlator();
  const direction = useDirection();
  // Shared by the line above the statuses and the divider between them.
  const border = { borderColor: color.COLOR_BORDER_100 };
  // The latin name is given only in Persian, as an addition to the localized one. The chip for
  // online trading is there from the start, even before a platform is known, and the badges join
  // it later.
  return (
    <ProviderIdentity
      loading={!platform}
      name={platform ? getGoldPlatformName(platform, language) : ''}
      latinName={language === 'fa' && platform ? platform.name : ''}
      logo={platform?.logo_url ?? ''}
      chips={[value.gold_platform_online, ...(platform ? nameBadges(platform, value) : [])]}
      website={{ address: platform?.website_url, label: value.gold_platform_visit_website }}
    >
      <View style={[styles.statuses, direction.row, border]}>
        <Status
          label={value.gold_platform_physical_redemption}
          status={isLoaded ? platform?.physical_redemption_status : undefined}
        />
        <View style={[styles.divider, border]} />
        <Status label={value.gold_platform_activity_status} status={isLoaded ? platform?.status : undefined} />
      </View>
    </ProviderIdentity>
  );
};

const styles = StyleSheet.create({
  statuses: { borderTopWidth: 1, paddingTop: 12 },
  divider: { borderLeftWidth: 1 },
  status: { flex: 1, alignItems: 'center', gap: 6 },
  word: { alignItems: 'center', gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
