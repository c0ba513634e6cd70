/*
 * Shows a card about the general chat with a box that either asks for a vote or thanks for one.
 * Which of the two appears depends on `has_voted` in the cached votes. A successful vote updates
 * that cache entry, so the box changes from question to thanks without any state here.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { formatLocalNumber } from '@/core/numbers/localNumber';
import { useTheme } from '@/core/theme/theme';
import { useProfileData } from '@/features/profile';
import { Icons } from '@/ui/icons/Icons';
import type { Navigation } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';
import { SheetButton } from '@/ui/sheets/SheetButton';
import { Text } from '@/ui/text/Text';
import { useToast } from '@/ui/toast/toast';
import { useErrorHandler } from '@/ui/toast/useErrorHandler';

import type { ChatEntity } from '../entity';
import { chatTexts } from '../texts';
import { useCoinChannelVotesQuery, useRegisterCoinChannelVoteMutation } from './queries';

/** Tells that a coin talks in the general chat, and asks whether it should have one of its own. */
export const ChatVote = ({ coin }: { coin: ChatEntity }) => {
  const navigation = useNavigation<Navigation>();
  const requireSignIn = useRequireSignIn();
  const { color } = useTheme();
  const { value } = useTranlator();
  const toast = useToast();
  const handleError = useErrorHandler();
  // The query and the mutation both take this object. They have to agree on it, because the result
  // of a vote is stored under the key made from it.
  const owner = { coinId: Number(coin.id), ownerId: useProfileData().user_id };
  // `isFetching` is also true when votes already known are fetched again, so the box is hidden
  // then too. This keeps the question from showing before the answer is there. If the fetch fails,
  // `votes` can be undefined, and the question is shown.
  const { data: votes, isFetching } = useCoinChannelVotesQuery(owner);
  const { mutateAsync, isPending } = useRegisterCoinChannelVoteMutation();
  // One element for both sentences that name the coin. An empty `fa_name` falls back to `name`.
  const name = (
    <Text size={12} weight="700">
      {coin.fa_name || coin.name}
    </Text>
  );

  const registerVote = async () => {
    // Without a sign-in the press ends here, and no vote is sent.
    if (!requireSignIn()) return;
    try {
      // The mutation's own `onSuccess` runs before this resolves, so the cache already holds the
      // vote when the toast appears. A failure is thrown here and leaves the question in place for
      // another try.
      await mutateAsync(owner);
      toast({ type: 'success', message: value.msg_register_vote_success });
    } catch (failure) {
      handleError(failure, { subject: chatTexts.yourVote });
    }
  };

  // Shared by the buttons of both boxes; `as const` keeps the size a literal instead of widening
  // it to number.
  const button = { color: color.COLOR_ON_PRIMARY, backgroundColor: color.COLOR_PRIMARY, size: 13 } as const;
  const text = [styles.text, { color: color.COLOR_TEXT_300 }];

  const renderQuestion = () => (
    <>
      <Text size={12} style={text}>
        مایلید یک کانال اختصاصی برای {name} داشته باشیم؟
      </Text>
      <SheetButton {...button} title="بله! یک کانال اختصاصی لازم است" fetching={isPending} onPress={registerVote} />
    </>
  );

  // Called only with votes that are loaded and have `has_voted` set. Its button opens the page for
  // a new topic only if `requireSignIn` lets the press through.
  const renderThanks = (others: number) => (
    <>
      <Text size={12} style={text}>
        با{' '}
        <Text size={12} weight="700">
          رأی شما
        </Text>{' '}
        و{' '}
        <Text size={12} weight="700">
          {formatLocalNumber(others, 'fa')} رأی ثبت‌شده دیگر
        </Text>{' '}
        یک گام به ایجاد این کانال نزدیک‌تر شدیم.
      </Text>
      <Text size={12} style={text}>
        همچنین اگر مایلید در شکل‌گیری جامعه این کوین نقش داشته باشید، می‌توانید یک موضوع درباره آن ایجاد کنید.
      </Text>
      <SheetButton
        {...button}
        title={value.create_topic.trim()}
        onPress={() => requireSignIn() && navigation.navigate('CreateTopic')}
      />
    </>
  );

  return (
    <View style={[styles.card, { borderBottomColor: color.COLOR_BORDER_200 }]}>
      <View style={[styles.logo, { borderColor: color.COLOR_BORDER_200, backgroundColor: color.COLOR_SURFACE_200 }]}>
        <Icons.Tab1 width={26} height={26} fill={color.COLOR_PRIMARY} />
      </View>
      <View style={styles.body}>
        <Text size={14} weight="700" style={[styles.text, { color: color.COLOR_TEXT_500 }]}>
          گفت‌وگوی عمومی
        </Text>
        <Text size={12} style={[styles.text, { color: color.COLOR_TEXT_200 }]}>
          هنوز کانال اختصاصی برای {name} ایجاد نشده است
        </Text>
        {!isFetching && (
          <View style={[styles.box, { backgroundColor: color.COLOR_PRIMARY_LIGHT }]}>
            {votes?.has_voted ? renderThanks(votes.total_votes) : renderQuestion()}
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * The sentences written out above are Persian whatever language is chosen, so the order of the row
 * and the direction of the text are fixed here and not taken from the language.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row-reverse', gap: 10, paddingVertical: 15, borderBottomWidth: StyleSheet.hairlineWidth },
  logo: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 17 },
  body: { flex: 1, gap: 4 },
  text: { lineHeight: 24, textAlign: 'right', writingDirection: 'rtl' },
  box: { gap: 8, padding: 10, marginTop: 6, borderRadius: 8 },
});
