import { Parser } from 'htmlparser2';

/** What people read of HTML: its texts, one after the other. */
export const getHtmlText = (html: string) => {
  let text = '';
  new Parser({ ontext: (part) => void (text += part) }).end(html);
  return text;
};

/** A line of text that was sent as HTML: "A &amp; B". It holds no tags; a "<" is one of its characters. */
export const decodeEntities = (html: string) => (html.includes('&') ? getHtmlText(html.replaceAll('<', '&lt;')) : html);
