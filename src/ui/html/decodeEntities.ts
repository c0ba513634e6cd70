import { Parser } from 'htmlparser2';

/** A line of text that was sent as HTML: "A &amp; B". It holds no tags; a "<" is one of its characters. */
export const decodeEntities = (html: string) => {
  if (!html.includes('&')) return html;
  let text = '';
  new Parser({ ontext: (part) => void (text += part) }).end(html.replaceAll('<', '&lt;'));
  return text;
};
