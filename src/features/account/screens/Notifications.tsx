import { useRoute } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { Container } from '@/ui/layout/Container';
import { navigate } from '@/ui/navigation/navigation';

import { GuestView } from '../notifications/components/GuestView';
import { Inbox } from '../notifications/components/Inbox';
import { NotificationsHeader } from '../notifications/components/NotificationsHeader';
import { PreferencesView } from '../notifications/components/PreferencesView';
import { useProfileData } from '../profile/queries';

/** The inbox; under the route "NotificationSettings" what is pushed to the phone. */
export const Notifications = () => {
  const { value } = useTranlator();
  const { user_id: userId } = useProfileData();
  const showsSettings = useRoute().name === 'NotificationSettings';
  const texts = value.notifications_copy;

  const view = () => {
    if (!userId) return <GuestView />;
    return showsSettings ? <PreferencesView ownerId={String(userId)} /> : <Inbox />;
  };
  return (
    <Container>
      <NotificationsHeader
        title={showsSettings ? texts.settings : texts.title}
        onPressSettings={showsSettings ? undefined : () => navigate('NotificationSettings')}
      />
      {view()}
    </Container>
  );
};
