/*
 * Fills a seller's home screen with cards, a quality score, the language for callbacks, news and
 * regional texts. The routes under `/gostrin/api/v1` pass through `forSeller`, which finds the
 * signed-in person first; news and regional texts ask for nobody. The score is worked out from the
 * live listings at each request. The chosen language is what these routes store, in a map from
 * `state.own`.
 */
import { Hono, type Context } from 'hono';
import config from '../../../config/development.json';
import { addressOf } from '../addressOf';
import type { ChoiceTable } from '../../choice';
import { articles, CATEGORIES } from '../data/news/articles';
import { LANGUAGES } from '../data/sellerListingTexts';
import { isLive, listingsOf, signedIn } from '../sellerListings';
import { factsOf } from '../sellerListingFacts';
import { refuse } from '../loggedIn';
import type { State } from '../state';

export const choices: ChoiceTable = {
  brokerRenewal: {
    title: 'A broker’s package',
    options: { '': 'runs on', EXPIRING_SOON: 'ends soon', EXPIRED: 'has ended' },
  },
};

type Someone = State['people'][number];

/**
 * From a person's id to the name of the language they chose.
 */
const createLanguages = () => new Map<string, string>();

const HOUR = 3_600_000;
const NEWS = 6;

/** Each city has its own choice of the articles. */
const newsOf = (c: Context, city: string, started: number) => {
  // Turns the list round by the length of the name: with 20 articles, `Pune` starts at the fifth
  // and wraps round at the end. The same name always gives the same six, and an empty one starts
  // at the first.
  const from = city.length % articles.length;
  return [...articles.slice(from), ...articles.slice(0, from)].slice(0, NEWS).map((article) => ({
    id: article.id,
    title: article.title,
    thumbnail: addressOf(c, `pictures/news/${article.picture}.webp`),
    url: addressOf(c, `pages/articles/${article.slug}`),
    category: CATEGORIES[article.category],
    published_at: new Date(started - article.hoursOld * HOUR).toISOString(),
    minutes_to_read: article.minutes,
  }));
};

/**
 * Has to stand above `ACTIONS`, which calls it while the module loads, when a later `const`
 * wouldn't be ready yet.
 */
const page = (path: string): string => `https://${config.SELLER_SITE_HOST}${path}`;

const ACTIONS = [
  {
    key: 'add_photos',
    title: 'Show your homes in photos',
    text: 'Listings with ten photos get twice as many calls.',
    label: 'See your listings',
    url: page('/my-listings/residential/buy/active'),
  },
  {
    key: 'answer_leads',
    title: 'Answer within the hour',
    text: 'People call three sellers, and remember the first who calls back.',
    label: 'See your leads',
    url: page('/leads'),
  },
] as const;

/**
 * The entries differ in shape, so a reader has to cope with each: a point is an object with `cls`
 * or a bare text, and the milestone has a `description` in place of `dataPoints`, with `{}` where
 * its placeholder goes.
 */
const MONETIZATION = [
  {
    key: 'seller_value',
    theme: 'promo',
    title: 'Sell faster with Tavreno Prime',
    subtitle: 'What you get on top of your package',
    offers: [],
    dataPoints: [
      {
        title: 'Tavreno Prime',
        points: [
          { text: 'Stands <b>above</b> all other listings', cls: 'position' },
          { text: 'Leads whose number is <b>verified</b>', cls: 'verified_leads' },
        ],
        actions: [{ key: 'interested', label: 'I’m interested' }],
      },
    ],
  },
  {
    key: 'festive_upgrade',
    theme: 'promo',
    title: 'Festive offer: a month for free',
    subtitle: 'With every upgrade until Sunday',
    offers: [{ offerType: 'festive' }],
    dataPoints: [
      {
        title: 'Tavreno Prime Plus',
        points: [
          'All that Prime has, and <i>twice</i> the listings',
          { text: 'A tour on video', cls: 'quorvan' },
        ],
        actions: [{ key: 'prime_owner_upgrade', label: 'Upgrade' }],
      },
    ],
  },
  {
    key: 'leads_milestone',
    theme: 'milestone',
    title: 'Your package works',
    subtitle: '',
    offers: [],
    description: {
      text: 'People have contacted you 100 times. See {} again.',
      placeholders: [{ label: 'your packages' }],
    },
  },
] as const;

/** What a seller’s home says by itself: news, advice, and how good the listings are. */
export const sellerHome = (state: State) => {
  // Taken once, as the routes are built, so that `published_at` stays the same from one request to
  // the next instead of moving along with the clock.
  const started = Date.now();
  // The wrapped answer runs only when somebody is signed in, so it can rely on `person`.
  const forSeller =
    (answer: (c: Context, person: Someone) => Response | Promise<Response>) => (c: Context) => {
      const person = signedIn(c, state);
      return person ? answer(c, person) : refuse(c);
    };
  const languagesOf = ({ id }: Someone) => ({
    preferred_language: state.own(createLanguages).get(id) ?? '',
    languages: LANGUAGES,
  });

  const gateway = new Hono()
    .basePath('/gostrin/api/v1')
    .get(
      '/dashboard-cards',
      forSeller((c, { role, isPaid = false }) => {
        // Only a paying broker can have a renewal. For others the status is empty, as it is when
        // the package runs on, and an empty status means not eligible.
        const opportunityStatus = role === 'broker' && isPaid ? state.choice('brokerRenewal') : '';
        return c.json({
          monetization: isPaid ? MONETIZATION : [],
          actionCards: [{ theme: ACTIONS }],
          renewal: { isEligibleForRenewal: opportunityStatus !== '', opportunityStatus },
        });
      }),
    )
    .get(
      '/quality-score',
      forSeller((c, person) => {
        // A live listing starts at 30, gains 8 for each photo and 30 for being verified, and stops
        // at 100. Three photos without verification give 54; five with it give exactly 100, and
        // more photos add nothing.
        const scores = listingsOf(state, person)
          .filter(isLive)
          .map((listing) =>
            Math.min(100, 30 + 8 * listing.photos.length + (factsOf(listing).isVerified ? 30 : 0)),
          );
        // `least` belongs to the band and `most` doesn't, so a score of 70 is good and not average
        // as well. The upper band ends at 101 to take in a score of 100.
        const count = (least: number, most: number): number =>
          scores.filter((score) => score >= least && score < most).length;
        // Without a live listing the mean below would divide by zero, so the summary stays empty.
        if (!scores.length) return c.json({ data: { lqs_summary: {} } });
        return c.json({
          data: {
            lqs_summary: {
              score: Math.round(scores.reduce((sum, score) => sum + score, 0) / scores.length),
              out_of: 100,
              good: count(70, 101),
              average: count(40, 70),
              poor: count(0, 40),
            },
          },
        });
      }),
    )
    .get(
      '/callback-languages',
      forSeller((c, person) => c.json(languagesOf(person))),
    )
    .post(
      '/callback-languages',
      forSeller(async (c, person) => {
        const { preferred_language: name = '' } = await c.req.json<{ preferred_language?: string }>();
        // Checked before it is stored, so the map holds only names that `LANGUAGES` offers.
        if (!LANGUAGES.some((one) => one.name === name))
          return c.json({ message: 'Nobody here speaks that' }, 400);
        state.own(createLanguages).set(person.id, name);
        return c.json(languagesOf(person));
      }),
    );

  // The gateway carries its own base path already, so it is mounted at the root. News takes its
  // `slug` as the name of the city.
  return new Hono()
    .route('/', gateway)
    .get('/seo/news/get_news_by_slug', (c) => c.json(newsOf(c, c.req.query('slug') ?? '', started)))
    .post('/supply/api/v1/regional-texts', (c) =>
      c.json({
        texts: [
          { key: 'opportunity_hook', text: 'Talk to us in your own language' },
          { key: 'language', text: 'Telugu' },
        ],
      }),
    );
};
