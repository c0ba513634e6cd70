/*
 * The page for inviting others: a picture and a centred text, with the share strip handed to the
 * frame as its footer.
 */
import { View } from 'react-native';

import { useTranlator } from '@/core/language/language';
import { useTheme } from '@/core/theme/theme';
import { keepLastWords } from '@/core/utils/text';
import { Icons } from '@/ui/icons/Icons';
import { heightPercentageToDP } from '@/ui/layout/constants';
import { Text } from '@/ui/text/Text';

import { InformationFrame } from '../information/components/InformationFrame';
import { ShareStrip } from '../information/components/ShareStrip';

/**
 * Computed once at module load, and used for both sides to keep the picture square.
 */
const PICTURE = heightPercentageToDP(20);

export const Invite = () => {
  // The top padding is the same share of the height less 65: where 20 percent come to 160, it is
  // 95.
  const { color } = useTheme();
  const { value } = useTranlator();
  return (
    <InformationFrame title={value.invite} footer={<ShareStrip />}>
      <View style={{ alignItems: 'center', gap: 24, paddingTop: heightPercentageToDP(20) - 65 }}>
        <Icons.WelcomeIntro width={PICTURE} height={PICTURE} />
        <Text style={{ color: color.COLOR_TEXT_300, textAlign: 'center', lineHeight: heightPercentageToDP(3.5) }}>
          {keepLastWords(value.invite_text)}
        </Text>
      </View>
    </InformationFrame>
  );
};
