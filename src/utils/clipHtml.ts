import clip from 'text-clipper';

/** Cuts markup to a number of characters and lines, closing its tags and ending a cut with "…". */
export function clipHtml(html: string, characters: number, lines?: number) {
  try {
    return clip(html, characters, { html: true, maxLines: lines });
  } catch {
    // The clipper refuses markup that is not well formed; the text is then worth more than its tags.
    return clip(html.replace(/<[^>]*>/g, ''), characters, { maxLines: lines });
  }
}
