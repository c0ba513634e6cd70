import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { openUniversalUrl } from '@/core/utils/links';
import { LottieImage } from '@/ui/loading/LottieImage';
import { WrittenText } from '@/ui/text/WrittenText';

import type { CoinWarningModel } from '../../models';

type BannerProps = { warning: CoinWarningModel; onOpenCoin: (id: number) => void };

const WarningBanner = ({ warning, onOpenCoin }: BannerProps) => {
  const { color } = useTheme();
  const {
    announce_text: text,
    background_color: tint,
    coin_redirect: successor,
    icon,
    banner_destination: link,
  } = warning;
  const isButton = Boolean(successor.id || link);
  return (
    <Pressable
      accessibilityRole={isButton ? 'button' : undefined}
      disabled={!isButton}
      onPress={() => (successor.id ? onOpenCoin(successor.id) : void openUniversalUrl(link))}
      style={({ pressed }) => [
        styles.banner,
        {
          backgroundColor: tint ? `rgba(${tint},0.2)` : color.COLOR_SURFACE_100,
          borderColor: tint ? 'transparent' : color.COLOR_BORDER_200,
          opacity: pressed ? 0.7 : 1,
        },
      ]}
    >
      <WrittenText takesItsSide size={12} style={[styles.text, { color: color.COLOR_TEXT_400 }]}>
        {text}
      </WrittenText>
      {icon ? <LottieImage icon_url={icon} /> : null}
    </Pressable>
  );
};

type Props = { warnings: CoinWarningModel[]; onOpenCoin: (id: number) => void };

/** What the service has to say about the coin; a banner may lead to another coin or a page. */
export const CoinWarnings = ({ warnings, onOpenCoin }: Props) => (
  <View style={styles.column}>
    {warnings.map((warning) => (
      <WarningBanner key={warning.announce_text} warning={warning} onOpenCoin={onOpenCoin} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  column: { paddingHorizontal: 20, gap: 8 },
  banner: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 12,
  },
  text: { flex: 1, lineHeight: 20 },
});
