import { FilterXSS, getDefaultWhiteList } from 'xss';

const OWN_ATTRIBUTES: Record<string, string[]> = { a: ['href', 'target'], img: ['src', 'alt'] };

const sanitiser = new FilterXSS({
  whiteList: Object.fromEntries(
    Object.keys(getDefaultWhiteList()).map((tag) => [tag, ['style', ...(OWN_ATTRIBUTES[tag] ?? [])]]),
  ),
  stripIgnoreTagBody: ['script', 'style'],
  // An unknown tag is dropped, but prose such as "pH < 7 or > 5" is only escaped.
  onIgnoreTag: (_tag, source) => (/^<[/!?]?[a-z]/i.test(source) ? '' : undefined),
});

/** A product's description, how-to-use or ingredients, safe to render. */
export const formatHtmlParagraphs = (markup?: string | null) => sanitiser.process(markup ?? '');

export const removeHtmlTags = (text?: string | null) => text?.replace(/<[^>]*>/g, '');

/** Text that stays text wherever it is put into markup. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** How the shop addresses someone whose name it does not know. */
export const DEFAULT_NAME = 'Vessa';

/** Markup with its first "{{firstname}}" filled in. */
export const fillFirstName = (markup: string, name: string) =>
  markup.replace('{{firstname}}', () => escapeHtml(name));

/** The same, in capitals. */
export const withFirstName = (markup: string, firstName?: string | null) =>
  fillFirstName(markup, firstName?.toUpperCase() ?? '');
