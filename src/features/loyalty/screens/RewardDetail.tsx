import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useDirection } from '@/core/language/direction';
import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { copyText } from '@/platform/clipboard';
import { AuthButton } from '@/ui/controls/AuthButton';
import { RemoteImage } from '@/ui/images/RemoteImage';
import { Container } from '@/ui/layout/Container';
import type { Routes } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { ReadAsOne } from '@/ui/text/ReadAsOne';
import { Text } from '@/ui/text/Text';
import { WrittenText } from '@/ui/text/WrittenText';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import { HeaderWithCoin } from '../components/HeaderWithCoin';
import { RewardPrice } from '../components/RewardPrice';
import { useClaimLoyaltyRewardMutation } from '../mutations';
import { useLoyaltyReward, useLoyaltyUserData } from '../queries';
import { getLoyaltyTexts } from '../texts';

/** A reward: to be bought with coins, or with the code that it brought. */
export const RewardDetail = () => {
  const requireSignIn = useRequireSignIn();
  const { params } = useRoute<RouteProp<Routes, 'RewardDetail'>>();
  const { color } = useTheme();
  const { value, language } = useTranlator();
  const texts = getLoyaltyTexts(language);
  const direction = useDirection();
  const toast = useToast();
  const handleError = useErrorHandler();
  const account = useLoyaltyUserData();
  const { reward, isOwnerKnown, isFetching, refetch } = useLoyaltyReward(params.reward);
  const purchase = useClaimLoyaltyRewardMutation();

  const buy = async () => {
    if (!requireSignIn()) return;
    // a balance that is not known is the server's to judge
    if (account && account.points < reward.points_required) {
      toast({ type: 'fail', message: texts.tooFewCoins });
      return;
    }
    try {
      await purchase.mutateAsync(reward.id);
      toast({ type: 'success', message: texts.bought });
    } catch (failure) {
      handleError(failure, { subject: reward.title, task: 'received' });
    }
  };
  const copy = async () => {
    if (await copyText(reward.code)) toast({ type: 'success', message: texts.codeCopied });
  };
  const renderButton = () => {
    if (!isOwnerKnown)
      return <AuthButton title={value.try_again} loading={isFetching} onPress={refetch} style={styles.button} />;
    return (
      <AuthButton
        title={reward.code ? value.copy : value.claim_task}
        loading={purchase.isPending}
        onPress={reward.code ? copy : buy}
        style={styles.button}
      />
    );
  };

  return (
    <Container>
      <HeaderWithCoin title={value.reward_details} />
      <ScrollView contentContainerStyle={styles.body}>
        <RemoteImage source={reward.image_url} style={styles.picture} />
        <WrittenText takesItsSide size={18} weight="500" style={{ color: color.COLOR_TEXT_400 }}>
          {reward.title}
        </WrittenText>
        <WrittenText takesItsSide size={13} style={[styles.description, { color: color.COLOR_TEXT_300 }]}>
          {reward.description}
        </WrittenText>
      </ScrollView>
      <View style={[styles.bar, direction.row, { borderColor: color.COLOR_BORDER_200 }]}>
        {reward.code ? (
          <View style={[styles.code, direction.column]}>
            <Text size={11} style={{ color: color.COLOR_TEXT_300 }}>
              {value.discount}
            </Text>
            <Text selectable weight="500" numberOfLines={2} style={{ color: color.COLOR_PRIMARY }}>
              {reward.code}
            </Text>
          </View>
        ) : (
          <ReadAsOne>
            <RewardPrice reward={reward} size={14} />
          </ReadAsOne>
        )}
        {renderButton()}
      </View>
    </Container>
  );
};

const styles = StyleSheet.create({
  body: { padding: 20, gap: 16 },
  picture: { width: '100%', height: 188, borderRadius: 12 },
  description: { lineHeight: 26 },
  bar: {
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderTopWidth: 1,
  },
  code: { flex: 1, minWidth: 0, gap: 2 },
  button: { width: 140, height: 44 },
});
