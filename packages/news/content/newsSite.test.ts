/*
 * Checks both ways parsePosts treats text: tags and entities are resolved by the parser, while a
 * lone > passes through untouched.
 */
import { parsePosts } from './newsSite';

test('titles read as their editors wrote them, and entries without one are left out', () => {
  const posts = [
    { id: 1, title: 'What&#8217;s a <em>fair</em> rent?', excerpt: '<p>Rent &amp; deposit, 3 &lt; 4</p>\n' },
    { id: 2, title: 'Plain 5 > 4' },
    { id: 3 },
  ];
  expect(parsePosts({ posts })).toMatchObject([
    { id: 1, title: 'What’s a fair rent?', excerpt: 'Rent & deposit, 3 < 4' },
    { id: 2, title: 'Plain 5 > 4' },
  ]);
});
