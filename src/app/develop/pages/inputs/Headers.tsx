/*
 * Stacks the header components with differing props: a plain back header, one with a delete
 * action, titles that are short, too long or absent, and news headers with and without a back
 * button.
 */
import { View } from 'react-native';

import { useTheme } from '@/core/theme/theme';
import { ContentHeader } from '@/features/news/components/ContentHeader';
import { ForwardChevron } from '@/ui/headers/ForwardChevron';
import { Header } from '@/ui/headers/Header';
import { HeaderBack } from '@/ui/headers/HeaderBack';

/**
 * Replaces the real navigation object with a back action that does nothing, so pressing back keeps
 * the page open.
 */
const navigation = { goBack: () => {} };
const long = 'نام بسیار بلند یک دارایی که در یک خط جا نمی‌شود و بریده می‌شود';

export const Headers = () => {
  const { color } = useTheme();
  return (
    <View style={{ gap: 10 }}>
      <HeaderBack navigation={navigation} title="تنظیمات حساب کاربری" />
      <HeaderBack navigation={navigation} title="هشدارها" onPressDeleteAll={() => {}} />
      <Header navigation={navigation} title="Bitcoin" />
      <Header navigation={navigation} title={long} />
      <Header navigation={navigation} />
      <ContentHeader navigation={navigation} title="اخبار" isBack pressShare={() => {}} />
      <ContentHeader title="تحلیل" right_title />
      <ForwardChevron color={color.COLOR_PRIMARY} />
    </View>
  );
};
