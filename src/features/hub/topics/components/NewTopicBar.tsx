import { useNavigation } from '@react-navigation/native';

import { useTranlator } from '@/core/language/language';
import { Icons } from '@/ui/icons/Icons';
import type { Navigation } from '@/ui/navigation/routes';
import { useRequireSignIn } from '@/ui/navigation/useRequireSignIn';

import { ActionBar, ActionButton } from '../../rows/components/ActionBar';

/** Begins a topic about the current coin. */
export const NewTopicBar = () => {
  const { value } = useTranlator();
  const navigation = useNavigation<Navigation>();
  const requireSignIn = useRequireSignIn();
  return (
    <ActionBar>
      <ActionButton
        title={value.new_topic}
        icon={Icons.EditForm}
        onPress={() => requireSignIn() && navigation.navigate('CreateTopic')}
      />
    </ActionBar>
  );
};
