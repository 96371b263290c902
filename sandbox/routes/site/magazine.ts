/*
 * Renders a magazine article as a small web page. The slug finds the editorial post, whose title,
 * excerpt and picture fill the template.
 */
import { editorials } from '../../data/community/editorials';
import { ARTICLE_BODY } from '../../data/community/editorialTexts';
import { content, escapeHtml, found } from '../../kit/answers';
import type { Routes } from '../../kit/call';

export const routes: Routes = {
  'GET /web/magazine/article/:slug': (call) => {
    // Posts without an article are passed over by the optional access to slug.
    const { market, article = {} } = found(
      editorials.find((post) => post.article?.slug === call.param('slug')),
      'Article',
    );
    const { post_title = '', post_excerpt = '', image_s3 = '' } = article;
    // The excerpt becomes the first paragraph; those after it come from ARTICLE_BODY and are the
    // same for all articles of a market. Each inserted text is escaped.
    return content(
      'html',
      `<!doctype html>
      <meta charset="utf-8">
      <meta name="viewport" content="width=device-width">
      <title>${escapeHtml(post_title)}</title>
      <body style="margin: 16px; font: 16px/1.6 sans-serif; color: #2b2230">
      <img src="${escapeHtml(image_s3)}" alt="" width="100%">
      <h1 style="font: 600 24px/1.3 sans-serif">${escapeHtml(post_title)}</h1>
      ${[post_excerpt, ...ARTICLE_BODY[market]].map((text) => `<p>${escapeHtml(text)}</p>`).join('')}`,
    );
  },
};
