/*
 * Asks for confirmation before logging out and shows progress while it runs.
 */
import { useState } from 'react';

import { useTranlator } from '@/core/language/language';
import { logOutFunction } from '@/data/session/logout';
import { Icons } from '@/ui/icons/Icons';
import { DeleteModeSheet } from '@/ui/sheets/DeleteModeSheet';

export const LogoutSheet = ({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) => {
  const { value } = useTranlator();
  // Kept here and not by the parent, which only decides whether the sheet shows.
  const [isLeaving, setLeaving] = useState(false);
  const logOut = async () => {
    // takes seconds on a slow network
    setLeaving(true);
    // The sheet stays up and marked as fetching while this is pending; it is closed only once the
    // logout has resolved.
    await logOutFunction({ restartApp: true });
    setLeaving(false);
    onClose();
  };
  return (
    <DeleteModeSheet
      isVisible={isVisible}
      renderIcon={<Icons.Signout width={160} height={160} />}
      title={value.signout}
      description={value.exit_desc}
      cancelTitle={value.cancel}
      confirmTitle={value.exit}
      fetching={isLeaving}
      onCancel={onClose}
      onConfirm={logOut}
    />
  );
};
