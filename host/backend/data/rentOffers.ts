/**
 * Turns a short list of bank offers into a nested answer, with one brand and one offer for each
 * entry. The caller passes in how a badge becomes a picture, so nothing here knows where pictures
 * are kept. Validity runs from 10 days before the call to 45 days after it, so an offer is current
 * whenever it is asked for.
 */
const DAY = 24 * 60 * 60 * 1000;

/**
 * The place in the list gives the ids and priorities: the first entry is brand 1 with offer 300,
 * and a new one in front renumbers the rest.
 */
const OFFERS = [
  {
    bank: 'HDFC Bank',
    badge: 'hdfc',
    text: '5% back on rent with HDFC Bank credit cards',
    terms: [
      'Pay at least ₹10,000 of rent with an HDFC Bank credit card.',
      'The cashback comes to your card within 60 days, ₹500 at most.',
      'Once a month for each card.',
    ],
  },
  {
    bank: 'Axis Bank',
    badge: 'axis',
    text: '₹250 off your first instalment with Axis Bank',
    terms: ['Choose instalments of six months or more.', 'The first instalment is ₹250 lower.'],
  },
  {
    bank: 'ICICI Bank',
    badge: 'icici',
    text: 'Double points on rent until the end of {NextMonth}',
    terms: ['Points come with your next statement.', 'Business cards are left out.'],
  },
];

/**
 * { url: 'a' } becomes [{ key: 'url', value: 'a' }]. A list such as the terms stays one value.
 */
const placeholders = (fields: object) => Object.entries(fields).map(([key, value]) => ({ key, value }));

/** What brands offer beside a payment of rent. */
export const rentOffers = (pictureOf: (badge: string) => string) => ({
  OfferDetails: OFFERS.map(({ bank, badge, text, terms }, index) => ({
    brandId: index + 1,
    brandName: bank,
    placeholders: placeholders({ url: pictureOf(badge), logoUrl: pictureOf(badge) }),
    offers: [
      {
        id: 300 + index,
        offerType: 'CASHBACK',
        offerName: text,
        verticalPriority: index + 1,
        priority: index + 1,
        validFrom: Date.now() - 10 * DAY,
        validTo: Date.now() + 45 * DAY,
        placeholders: placeholders({ offerText: text, terms }),
        placements: { bottom: [{ imageUrl: pictureOf(badge) }] },
      },
    ],
  })),
});
