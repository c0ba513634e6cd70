import { useTranlator } from '@/core/language/language';
import { checkJwtIsExist } from '@/core/utils/account';
import { Icons } from '@/ui/icons/Icons';
import { navigate } from '@/ui/navigation/navigation';
import { hasScreen } from '@/ui/navigation/screens';

import { ActionBar, ActionButton } from '../../rows/components/ActionBar';

/** Begins a topic about the current coin. */
export const NewTopicBar = () => {
  const { value } = useTranlator();
  if (!hasScreen('CreateTopic')) return null;
  return (
    <ActionBar>
      <ActionButton
        title={value.new_topic}
        icon={Icons.EditForm}
        onPress={() => navigate(checkJwtIsExist() ? 'CreateTopic' : 'Login')}
      />
    </ActionBar>
  );
};
