import { useNavigation } from '@react-navigation/native';

import { checkJwtIsExist } from '@/core/utils/account';

/** For what only users can do. Gives the function that tells whether somebody is signed in, and leads guests to the sign-in. */
export const useRequireSignIn = () => {
  const navigation = useNavigation();
  return () => {
    const isSignedIn = checkJwtIsExist();
    if (!isSignedIn) navigation.navigate('Login');
    return isSignedIn;
  };
};
