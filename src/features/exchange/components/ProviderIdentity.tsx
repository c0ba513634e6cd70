import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { AuthButton } from '@/ui/controls/AuthButton';
import { Icons } from '@/ui/icons/Icons';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { DetailCard } from '@/ui/layout/DetailCard';
import { Skeleton } from '@/ui/loading/Skeleton';
import { Text } from '@/ui/text/Text';

import { TextChips } from './TextChips';

type Props = {
  /** Nothing is known yet. */
  loading: boolean;
  name: string;
  /** Shown below when it is another one. */
  latinName: string;
  logo: string;
  /** At the end of the row. */
  figure?: ReactNode;
  chips: string[];
  website: { address?: string; label: string };
  children?: ReactNode;
};

/** What an exchange or gold platform is, and the way to it. */
export const ProviderIdentity = ({
  loading,
  name,
  latinName,
  logo,
  figure,
  chips,
  website: { address, label },
  children,
}: Props) => {
  const { color } = useTheme();
  const direction = useDirection();
  if (loading) {
    return (
      <DetailCard>
        <View style={[styles.row, direction.row]}>
          <Skeleton width={56} height={56} borderRadius={28} />
          <View style={[styles.names, direction.column, { gap: 8 }]}>
            <Skeleton width={110} height={16} />
            <Skeleton width={70} height={12} />
          </View>
        </View>
        <View style={[styles.row, direction.row, { gap: 8 }]}>
          <Skeleton width={64} height={26} borderRadius={8} />
          <Skeleton width={84} height={26} borderRadius={8} />
        </View>
        <Skeleton height={46} borderRadius={10} />
        {children}
      </DetailCard>
    );
  }
  return (
    <DetailCard>
      <View style={[styles.row, direction.row]}>
        <RemoteImage
          source={logo}
          resizeMode="contain"
          placeholder={<Skeleton width={56} height={56} borderRadius={28} />}
          style={styles.logo}
        />
        <View style={styles.names}>
          <Text
            size={18}
            weight="bold"
            numberOfLines={3}
            accessibilityRole="header"
            style={{ color: color.COLOR_TEXT_500, ...direction.text }}
          >
            {name}
          </Text>
          {latinName !== '' && latinName !== name && (
            <Text size={13} numberOfLines={1} style={{ color: color.COLOR_TEXT_200, ...direction.align }}>
              {latinName}
            </Text>
          )}
        </View>
        {figure}
      </View>
      <TextChips isChief texts={chips} />
      {address ? (
        <AuthButton
          role="link"
          title={label}
          icon={Icons.Link}
          onPress={() => openUniversalUrl(address)}
          style={styles.button}
        />
      ) : null}
      {children}
    </DetailCard>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: 12 },
  logo: { width: 56, height: 56, borderRadius: 28 },
  names: { flex: 1, minWidth: 0, gap: 2 },
  button: { height: 46 },
});
