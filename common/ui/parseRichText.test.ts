/*
 * Pins down how markup is cut into runs, each written as its tags, a colon and its text, or as
 * bare text outside elements.
 */
import { parseRichText } from './parseRichText';

test.each([
  ['a<span class="x">b</span>c', ['a', 'span:b', 'c']],
  ['a\nb<br>c<BR />d', ['a\nb', '\n', 'c', '\n', 'd']],
  ['<p>a<b>b</b></p>\n<p>c</p>', ['p:a', 'p b:b', 'p:\nc']],
  ['<span><b>a</span>b</i>c', ['span b:a', 'b', 'c']],
  ['1 < 2 &amp;lt; &copy;', ['1 ', '< 2 &lt; &copy;']],
])('%j', (html, expected) => {
  const runs = parseRichText(html);
  expect(runs.map(({ tags, text }) => (tags.length ? `${tags.join(' ')}:${text}` : text))).toEqual(
    expected,
  );
});
