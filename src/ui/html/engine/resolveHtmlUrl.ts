const webAddress = /^https?:\/\/[^/?#]/i;

/** The absolute web address that the content means, or none: only web pages may be opened and loaded. */
export const resolveHtmlUrl = (address: string | undefined, base: string): string | undefined => {
  // editors break long addresses into lines, and keep the blanks of file names
  const url = address
    ?.trim()
    .replace(/[\t\r\n]/g, '')
    .replaceAll(' ', '%20');
  // oxlint-disable-next-line no-control-regex
  if (!url || /[\u0000-\u0020\u007F\\]/.test(url)) return undefined;
  if (webAddress.test(url)) return url;
  if (/^[a-z][a-z\d+.-]*:/i.test(url)) return undefined;

  const [, scheme, host, basePath = ''] = /^(https?):\/\/([^/?#]+)([^?#]*)/i.exec(base) ?? [];
  if (!scheme) return undefined;
  const site = `${scheme}://${host}`;
  if (url.startsWith('//')) return resolveHtmlUrl(`${scheme}:${url}`, base);
  if (url.startsWith('#')) return base.replace(/#.*$/s, '') + url;
  if (url.startsWith('?')) return site + (basePath || '/') + url;

  const full = url.startsWith('/') ? url : basePath.replace(/[^/]*$/, '') + url;
  const [, path = '', suffix = ''] = /^([^?#]*)(.*)$/s.exec(full) ?? [];
  const segments: string[] = [];
  for (const segment of path.split('/')) {
    if (segment === '..') segments.pop();
    else if (segment && segment !== '.') segments.push(segment);
  }
  const end = segments.length > 0 && path.endsWith('/') ? '/' : '';
  return `${site}/${segments.join('/')}${end}${suffix}`;
};
