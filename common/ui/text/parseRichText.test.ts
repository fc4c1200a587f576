/*
 * Checks how markup is cut into runs of text, each written here as its tags, a colon and its text.
 */
import { parseRichText } from './parseRichText';

// Closing `span` also ends the `b` left open inside it, while a stray `</i>` changes nothing.
test.each([
  ['a<span class="x">b</span>c', ['a', 'span:b', 'c']],
  ['a\nb<br>c<BR />d', ['a\nb', '\n', 'c', '\n', 'd']],
  ['<p>a<b>b</b></p>\n<p>c</p>', ['p:a', 'p b:b', 'p:\nc']],
  ['<span><b>a</span>b</i>c', ['span b:a', 'b', 'c']],
  ['1 < 2 &amp;lt; &copy;', ['1 ', '< 2 &lt; &copy;']],
  ['&#39;&#x4e2d;&hellip;&#99999999;', ["'中…&#99999999;"]],
  ['<ul><li>a</li><li>b</li></ul>', ['ul li:• ', 'ul li:a', 'ul li:\n• ', 'ul li:b']],
  ['a<script>x()</script><!-- y -->b', ['ab']],
])('%j', (html, expected) => {
  const runs = parseRichText(html);
  expect(runs.map(({ tags, text }) => (tags.length ? `${tags.join(' ')}:${text}` : text))).toEqual(
    expected,
  );
});
