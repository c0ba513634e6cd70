/** A text as it is searched: whatever the letters' case, the keyboard and the joiners of Persian words. */
export const toSearchText = (text: string) =>
  text.toLowerCase().replaceAll('\u200c', ' ').replaceAll('ي', 'ی').replaceAll('ك', 'ک');
