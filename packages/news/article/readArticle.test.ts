import { readArticle } from './readArticle';

const text = (...words: string[]) => ({ kind: 'paragraph', spans: words.map((word) => ({ text: word })) });

test.each([
  {
    name: 'running text with styles, entities and blanks',
    html: '<p>  Rent &amp; <strong>deposit, <em>both</em></strong>\n  <a href="https://a.example/x">here</a> </p>',
    blocks: [
      {
        kind: 'paragraph',
        spans: [
          { text: 'Rent & ' },
          { text: 'deposit, ', bold: true },
          { text: 'both', bold: true, italic: true },
          { text: ' ' },
          { text: 'here', href: 'https://a.example/x' },
        ],
      },
    ],
  },
  {
    name: 'text without paragraphs, and a picture in the middle of it',
    html: 'One<br>two<img src="https://a.example/p.jpg" width="800" height="400" alt="A flat">three',
    blocks: [
      text('One', '\n', 'two'),
      { kind: 'picture', uri: 'https://a.example/p.jpg', alt: 'A flat', shape: 2, caption: [] },
      text('three'),
    ],
  },
  {
    name: 'a caption, with its picture or without',
    html: '<figure><img src="https://a.example/p.jpg"><figcaption>Hall</figcaption></figure><figure><figcaption>Alone</figcaption></figure>',
    blocks: [
      {
        kind: 'picture',
        uri: 'https://a.example/p.jpg',
        alt: '',
        shape: 16 / 9,
        caption: [{ text: 'Hall' }],
      },
      text('Alone'),
    ],
  },
  {
    name: 'lists within lists, and headings',
    html: '<h2>Papers</h2><ol><li>Sale deed<ul><li>Original</li></ul></li><li> </li></ol><h4>Later</h4>',
    blocks: [
      { kind: 'heading', isMinor: false, spans: [{ text: 'Papers' }] },
      {
        kind: 'list',
        isNumbered: true,
        items: [[text('Sale deed'), { kind: 'list', isNumbered: false, items: [[text('Original')]] }]],
      },
      { kind: 'heading', isMinor: true, spans: [{ text: 'Later' }] },
    ],
  },
  {
    name: 'a table with head and body',
    html: '<table><thead><tr><th>City</th></tr></thead><tbody><tr><td><p>Pune</p><p>Nashik</p></td></tr></tbody></table>',
    blocks: [
      {
        kind: 'table',
        rows: [
          [{ isHead: true, spans: [{ text: 'City' }] }],
          [{ isHead: false, spans: [{ text: 'Pune' }, { text: '\n' }, { text: 'Nashik' }] }],
        ],
      },
    ],
  },
  {
    name: 'nothing that could run, and no picture from elsewhere than the web',
    html: '<script>alert(1)</script><style>p{}</style><p onclick="x()">Safe</p><img src="file:///etc/passwd"><iframe src="javascript:x()"></iframe><form>Card number</form>',
    blocks: [text('Safe')],
  },
])('$name', ({ html, blocks }) => {
  expect(readArticle(html)).toEqual(blocks);
});
