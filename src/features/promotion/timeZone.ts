/** "Asia/Tehran", or the nearest to it that this phone can tell. */
export const getDeviceTimeZone = (now = new Date()) => {
  try {
    const name = Intl.DateTimeFormat().resolvedOptions().timeZone;
    if (name) return name;
  } catch {}
  // these zones count the other way round: five hours west of Greenwich is "+5"
  const hours = now.getTimezoneOffset() / 60;
  if (!hours || !Number.isInteger(hours)) return 'UTC';
  return `Etc/GMT${hours > 0 ? '+' : ''}${hours}`;
};
