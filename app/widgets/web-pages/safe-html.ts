import { type MarkedOptions, marked } from 'marked';
import { escapeAttrValue, FilterXSS, friendlyAttrValue, getDefaultWhiteList, safeAttrValue } from 'xss';
import { schemeOf } from '#/platform/pages/link-scheme';

/** Line breaks stay where they were typed. Bare addresses become links, and tables and struck out words are known. */
const DIALECT: MarkedOptions = { gfm: true, breaks: true };

/** How a text may look, in whatever element. */
const LOOK = ['class', 'style', 'id', 'dir', 'lang', 'align'];

const elements = Object.entries({
  ...getDefaultWhiteList(),
  iframe: ['src', 'width', 'height', 'allowfullscreen'],
  source: ['src', 'type'],
}).map(([name, attributes]) => [name, [...(attributes ?? []), ...LOOK]]);

const filter = new FilterXSS({
  whiteList: Object.fromEntries(elements),
  stripIgnoreTag: true,
  stripIgnoreTagBody: ['script', 'style', 'title'],
  safeAttrValue(element, name, value, css) {
    const link = friendlyAttrValue(value).trim();
    // The hotel's texts also lead to places in the app.
    if (element === 'a' && name === 'href') return schemeOf(link) || link.startsWith('#') ? escapeAttrValue(link) : '';
    if (element === 'iframe' && name === 'src') return /^https:/i.test(link) ? escapeAttrValue(link) : '';
    return safeAttrValue(element, name, value, css);
  },
});

/** What the hotel's own editor wrote needs no more converting. */
const isHtml = (body: string) => /^\s*<(p|div|section|article|h\d|ul|ol|table|figure|blockquote)\b/i.test(body);

/** Markdown or HTML from somebody else's hands as HTML that only shows something and leads somewhere. */
export const safeHtml = (body = '', options?: MarkedOptions) =>
  filter.process(isHtml(body) ? body : marked.parse(body, { ...DIALECT, ...options, async: false }));
