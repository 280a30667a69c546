/*
 * Checks how offers are joined to their brands and how they are sorted into titled sections, using
 * small hand-made answers.
 */
import { RentPayUtils } from './RentPayUtils';

test('offers find their brands, and placeholders the fields of the card', () => {
  const text = (key: string, value: string) => ({ key, value });
  const rewards = RentPayUtils.transformRewardsData({
    brands: [
      { id: 1, name: 'Chai Corner', placeholders: [text('logoUrl', 'logo')] },
      { id: 1, name: 'Another' },
    ],
    offers: [
      {
        id: 7,
        brand_id: 1,
        valid_to: '2030-01-05',
        placeholders: [text('bigText', 'a'), text('bigText', 'b')],
      },
      { id: 8, brandId: 2 },
    ],
  });
  // Of two brands with id 1 the first is kept, while of two bigText placeholders the later one
  // counts.
  expect(rewards).toMatchObject([
    {
      brand: { name: 'Chai Corner', url: 'logo' },
      offer: { offerId: 7, offerBigText: 'b', offerExpiry: '5 Jan 2030' },
    },
    { offer: { offerId: 8 } },
  ]);
  expect(rewards?.[1]).not.toHaveProperty('brand');
});

// Priority 7 has no title and falls to the others. A 0 does too, but still sorts before 1, while
// an undefined priority puts its section at the end.
test.each([
  [
    [2, 1, 2, 7],
    ['SPECIAL OFFERS 1', 'BRAND OFFERS 2', 'OTHER OFFERS 1'],
  ],
  [
    [1, 0],
    ['OTHER OFFERS 1', 'SPECIAL OFFERS 1'],
  ],
  [
    [undefined, 2],
    ['BRAND OFFERS 1', 'OTHER OFFERS 1'],
  ],
])('offers of the priorities %j', (priorities, titles) => {
  const sections = RentPayUtils.getSectionListOffersData(
    priorities.map((verticalPriority) => ({ verticalPriority })),
  );
  expect(sections?.map(({ title, data }) => `${title} ${data.length}`)).toEqual(titles);
});
