import { View } from 'react-native';

import { Icons } from '@/ui/icons/Icons';

/** The picture at the top of the sign-in screens. */
export const Cover = ({ isLogin }: { isLogin: boolean }) => {
  const Picture = isLogin ? Icons.WelcomeAuth : Icons.WelcomeOtp;
  return (
    <View style={{ alignItems: 'center', paddingTop: 60, paddingBottom: 20 }}>
      <Picture width={160} height={160} />
    </View>
  );
};
