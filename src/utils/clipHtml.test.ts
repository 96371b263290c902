import { clipHtml } from './clipHtml';

test.each([
  ['<p>Short</p>', '<p>Short</p>'],
  ['<p><b>Glowing skin every day</b></p>', '<p><b>Glowing …</b></p>'],
  ['<p>Broken</b> markup goes on</p>', 'Broken …'],
])('clips %s', (html, clipped) => expect(clipHtml(html, 12, 2)).toBe(clipped));
