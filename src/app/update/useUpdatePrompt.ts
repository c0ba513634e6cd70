import { useState } from 'react';

import { shouldShowUpdateModal, type UpdateStatus, useUpdateStatusQuery } from './updateStatus';

/** The update that the app asks for now. A closed prompt comes back when the server says something new. */
export const useUpdatePrompt = () => {
  const { data } = useUpdateStatusQuery();
  const [latest, setLatest] = useState<UpdateStatus>();
  const [closed, setClosed] = useState<UpdateStatus>();
  // a later reply without an update takes no prompt away
  if (data !== latest && shouldShowUpdateModal(data)) setLatest(data);
  return { update: latest === closed ? undefined : latest, closeUpdate: () => setClosed(latest) };
};
