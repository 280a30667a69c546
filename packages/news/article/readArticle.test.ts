/*
 * Checks what `readArticle` makes of an article's HTML. The first table of cases compares whole
 * results, so a block too many fails as well as one that is missing. The second feeds it markup
 * that is huge or nested very deeply and checks that the result stays small. The last test covers
 * the room that all tables of an article share.
 */
import { readArticle } from './readArticle';

/**
 * Each word becomes a span of its own, because `readArticle` doesn't join neighbours: `One<br>two`
 * gives three spans, with the line break as the middle one.
 */
const text = (...words: string[]) => ({ kind: 'paragraph', spans: words.map((word) => ({ text: word })) });
/**
 * A plain cell one column wide, with columns counted from 0. Cases spread it and override `isHead`
 * or `columns` for the others.
 */
const cell = (column: number, ...words: string[]) => ({
  isHead: false,
  column,
  columns: 1,
  spans: words.map((word) => ({ text: word })),
});

// In the table case `City` covers columns 0 and 1, so `Good` starts at 2. `Pune` has a rowspan of
// 2 and is expected again in the row below, which pushes `North` to column 1. A list inside a cell
// becomes lines of text, with a wide blank before the inner entry. Empty items and tables leave
// nothing behind.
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
      {
        kind: 'picture',
        uri: 'https://a.example/p.jpg',
        alt: 'A flat',
        size: { width: 800, height: 400 },
        caption: [],
      },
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
        caption: [{ text: 'Hall' }],
      },
      text('Alone'),
    ],
  },
  {
    name: 'links as the site writes them, and as text where they lead nowhere',
    html: '<a href="/news/x">Story</a><a href="#top">Up</a><a href="javascript:x()">Run</a><a href=" tel:1800 ">Call</a>',
    blocks: [
      {
        kind: 'paragraph',
        spans: [
          { text: 'Story', href: 'https://www.tavreno.example/news/x' },
          { text: 'Up' },
          { text: 'Run' },
          { text: 'Call', href: 'tel:1800' },
        ],
      },
    ],
  },
  {
    name: 'lists within lists, and headings',
    html: '<h2>Papers</h2><ol start="4"><li>Sale deed<ul><li>Original</li></ul></li><li> </li></ol><h4>Later</h4>',
    blocks: [
      { kind: 'heading', isMinor: false, spans: [{ text: 'Papers' }] },
      {
        kind: 'list',
        first: 4,
        items: [[text('Sale deed'), { kind: 'list', items: [[text('Original')]] }]],
      },
      { kind: 'heading', isMinor: true, spans: [{ text: 'Later' }] },
    ],
  },
  {
    name: 'a list that stands beside the item it belongs to',
    html: '<ul><li>Papers</li><ul><li>Sale deed</li><li>Tax bill</li></ul><li>Keys</li></ul>',
    blocks: [
      {
        kind: 'list',
        items: [
          [text('Papers'), { kind: 'list', items: [[text('Sale deed')], [text('Tax bill')]] }],
          [text('Keys')],
        ],
      },
    ],
  },
  {
    name: 'text whose lines and blanks count',
    html: '<pre>\nRent    <b>20,000</b>\n  + water  500\n</pre><pre> </pre>',
    blocks: [
      {
        kind: 'preformatted',
        spans: [{ text: 'Rent    ' }, { text: '20,000', bold: true }, { text: '\n  + water  500' }],
      },
    ],
  },
  {
    name: 'a picture that is a link',
    html: '<figure><a href="/news/x"><img src="https://a.example/p.jpg"></a><figcaption>Hall</figcaption></figure>',
    blocks: [
      {
        kind: 'picture',
        uri: 'https://a.example/p.jpg',
        alt: '',
        href: 'https://www.tavreno.example/news/x',
        caption: [{ text: 'Hall' }],
      },
    ],
  },
  {
    name: 'a table with head and body, cells over several columns or rows, and a list',
    html: '<table><thead><tr><th colspan="2">City</th><th>Good</th></tr></thead><tbody><tr><td rowspan="2">Pune</td><td><p>East</p><p>West</p></td><td><ul><li>Near<ul><li>Bus</li></ul></li><li>New</li></ul></td></tr><tr><td>North</td><td>Cheap</td></tr></tbody></table><table></table>',
    blocks: [
      {
        kind: 'table',
        rows: [
          [
            { ...cell(0, 'City'), isHead: true, columns: 2 },
            { ...cell(2, 'Good'), isHead: true },
          ],
          [
            cell(0, 'Pune'),
            cell(1, 'East', '\n', 'West'),
            cell(2, '• ', 'Near', '\n', '\u2003', '• ', 'Bus', '\n', '• ', 'New'),
          ],
          [cell(0, 'Pune'), cell(1, 'North'), cell(2, 'Cheap')],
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
  // `toEqual` takes a property that is undefined as missing. The cases rely on that where they
  // leave out `first`, `size` or `href`.
  expect(readArticle(html)).toEqual(blocks);
});

// Tags are cut off at a depth of 50. In the long table each row gains a cell until there are 20,
// and each cell costs 60 letters plus its text, so 91 of the 1000 rows fit into 100,000. Of the
// many tables only the first fits: 81 rows of 20 cells take 98,820.
test.each([
  ['tags that are never closed', '<div><b>'.repeat(3000)],
  ['lists in lists', '<ul><li>x'.repeat(3000)],
  ['cells that reach through a long table', `<table>${'<tr><td rowspan="9999">x'.repeat(1000)}</table>`],
  [
    'many such tables',
    `<table><tr>${'<td rowspan="99">x'.repeat(20)}${'<tr>'.repeat(80)}</table>`.repeat(50),
  ],
])('an article can’t keep the phone busy: %s', (_name, html) => {
  const blocks = readArticle(`<p>First</p>${html}`);
  expect(blocks[0]).toEqual(text('First'));
  // Size is measured rather than time, so the outcome doesn't depend on the speed of the machine.
  expect(JSON.stringify(blocks).length).toBeLessThan(200_000);
});

test('a table that is too long takes no room from the next one', () => {
  // The first row would need 200,060 letters, more than the 100,000 there are, so it is refused
  // without taking any. The second needs 64 and fits.
  const html = `<table><tr><td>${'x'.repeat(200_000)}</table><table><tr><td>Pune</table>`;
  expect(readArticle(html)).toEqual([{ kind: 'table', rows: [[cell(0, 'Pune')]] }]);
});
