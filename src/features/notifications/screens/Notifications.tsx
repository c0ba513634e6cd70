import { useNavigation, useRoute } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { useIsSignedIn } from '@/data/session/owner';
import { Container } from '@/ui/layout/Container';

import { GuestView } from '../components/GuestView';
import { Inbox } from '../components/Inbox';
import { NotificationsHeader } from '../components/NotificationsHeader';
import { PreferencesView } from '../components/PreferencesView';

/** The inbox; under the route "NotificationSettings" what is pushed to the phone. */
export const Notifications = () => {
  const navigation = useNavigation();
  const { value } = useTranlator();
  const isSignedIn = useIsSignedIn();
  const showsSettings = useRoute().name === 'NotificationSettings';
  const texts = value.notifications_copy;

  const view = () => {
    if (!isSignedIn) return <GuestView />;
    return showsSettings ? <PreferencesView /> : <Inbox />;
  };
  return (
    <Container>
      <NotificationsHeader
        title={showsSettings ? texts.settings : texts.title}
        onPressSettings={showsSettings ? undefined : () => navigation.navigate('NotificationSettings')}
      />
      {view()}
    </Container>
  );
};
