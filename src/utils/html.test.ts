import { formatHtmlParagraphs } from './html';

test.each([
  ['Apply twice a day', 'Apply twice a day'],
  ['pH < 7 or > 5', 'pH &lt; 7 or &gt; 5'],
  ['<p style="color:red" class="x">Hi</p>', '<p style="color:red;">Hi</p>'],
  ['<h3>Hi</h3><script src="x">steal()</script><form>there</form>', '<h3>Hi</h3>there'],
  [
    '<img src="https://example.com/a.png" width="9" onerror="steal()">',
    '<img src="https://example.com/a.png">',
  ],
  ['<a href="javascript:steal()">Hi</a>', '<a href>Hi</a>'],
  [undefined, ''],
])('%s is shown as %s', (markup, shown) => {
  expect(formatHtmlParagraphs(markup)).toBe(shown);
});
