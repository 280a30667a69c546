import { readHtml } from './readHtml';

const plain = (html: string): string =>
  readHtml(html)
    .map(({ text, bold, italic }) => (bold ? `*${text}*` : italic ? `_${text}_` : text))
    .join('');

test.each([
  ['Up to <b>30</b> &amp; <em>more</em>', 'Up to *30* & _more_'],
  ['One<br/>two<p>three</p>', 'One\ntwo\nthree'],
  ['Safe<script>alert("x")</script><style>b{}</style>', 'Safe'],
  ['Fine <img src=x onerror="alert(1)">still', 'Fine still'],
  ['Cut <b onclick="alert(1)', 'Cut '],
  ['Open <b>to the end', 'Open *to the end*'],
  ['3 < 5', '3 < 5'],
  ['</b>Closed <b>too</b></b> often', 'Closed *too* often'],
])('%s reads %s', (html, text) => {
  expect(plain(html)).toBe(text);
});
