/*
 * Holds the news articles in memory: a hand-written list of facts about each one is joined with
 * its HTML from disk when the module loads. Loading also gives each article an id and a reading
 * time, fills in missing tags and sorts by age. The HTML is kept with its placeholders, because
 * the addresses that belong there are known only to the caller; `contentOf` puts them in and
 * returns a new string, leaving the stored article as it was. The files are read once, so a
 * changed text shows up only after the module is loaded again.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

/**
 * The keys are what entries store, the values are what readers see, and the two can differ:
 * `living` is shown as "Home decor". A label can be reworded freely, while renaming a key means
 * changing the entries that use it.
 */
export const CATEGORIES = {
  'property-trends': 'Property trends',
  news: 'Current News',
  buying: 'Buying a home',
  renting: 'Renting',
  money: 'Loans and tax',
  living: 'Home decor',
} as const;

/**
 * Taken from the keys above, so a new category needs one line there, and an entry with an unknown
 * category doesn't compile.
 */
export type Category = keyof typeof CATEGORIES;

/**
 * What is written by hand for an article. The id, the text and the reading time are added on
 * loading and don't belong here.
 */
interface Entry {
  /** Its file in `articles`, and the last part of its address. */
  slug: string;
  title: string;
  excerpt: string;
  /**
   * Exactly one for each article. Tags are separate from it: an article under `property-trends`
   * can carry the tag `home-decor` as well.
   */
  category: Category;
  /** "featured" and "sponsored" place it on the home page. */
  tags?: readonly string[];
  /**
   * A bare name, without folder or extension. The drawing script beside this module saves its
   * pictures as the name plus `.webp`.
   */
  picture: string;
  author: string;
  /**
   * Set on the entries tagged "sponsored" and left out on the others. Nothing ties the two
   * together in the types, so a new sponsored entry needs both. It may differ from `author`.
   */
  sponsor?: string;
  /**
   * An age rather than a date, so the articles don't grow stale as time passes. It also decides
   * the order: the smaller number comes first.
   */
  hoursOld: number;
}

/**
 * The position in this list decides an article's id, so add new entries at the end; one put in the
 * middle would shift the ids of all that follow. The order here needn't be by age, since sorting
 * comes later: the first sponsored entry stands eighteenth, but at 60 hours it ends up fifth,
 * between those of 52 and 75 hours.
 */
const ENTRIES: readonly Entry[] = [
  {
    slug: 'papers-to-see-before-you-pay',
    title: 'Ten papers to see before you pay a token',
    excerpt:
      'A seller with clean papers has them in a folder. What belongs in it, and what to do when a page is missing.',
    category: 'buying',
    tags: ['featured'],
    picture: 'papers',
    author: 'Meera Kulkarni',
    hoursOld: 5,
  },
  {
    slug: 'monsoon-checks-for-your-flat',
    title: 'The rain is coming: an hour that saves a wet wall',
    excerpt:
      'Drains, sealant and the switch that should trip. And why this is the best season to visit a flat.',
    category: 'news',
    picture: 'monsoon',
    author: 'Imran Shaikh',
    hoursOld: 9,
  },
  {
    slug: 'rent-agreement-clause-by-clause',
    title: 'The eleven-month rent agreement, clause by clause',
    excerpt: 'Six clauses decide whether you part as friends. Read them before the keys change hands.',
    category: 'renting',
    tags: ['featured', 'tenants'],
    picture: 'keysHandedOver',
    author: 'Ananya Rao',
    hoursOld: 28,
  },
  {
    slug: 'homes-near-a-new-metro-line',
    title: 'What a new metro line does to the price of a flat',
    excerpt:
      'Prices move three times before the first train runs. How near is near enough, and what to ask at the visit.',
    category: 'property-trends',
    tags: ['featured'],
    picture: 'metro',
    author: 'Imran Shaikh',
    hoursOld: 52,
  },
  {
    slug: 'what-a-rate-change-does-to-your-emi',
    title: 'A quarter of a percent: what a rate change does to your EMI',
    excerpt:
      'Sometimes the instalment stays the same, and the loan quietly grows longer. How to notice, and what to ask for.',
    category: 'money',
    tags: ['featured'],
    picture: 'rates',
    author: 'Devika Menon',
    hoursOld: 75,
  },
  {
    slug: 'small-balcony-five-layouts',
    title: 'Forty square feet of sky: five layouts for a small balcony',
    excerpt:
      'A tea corner, a green wall or a kitchen garden. All of them fit, and all leave without a trace.',
    category: 'living',
    tags: ['featured', 'home-decor'],
    picture: 'balcony',
    author: 'Farah Qureshi',
    hoursOld: 98,
  },
  {
    slug: 'festive-offers-worth-having',
    title: 'Gold coins and free kitchens: which festive offers are worth having',
    excerpt: 'What each gift is worth in rupees, and three lines to say at the counter.',
    category: 'news',
    picture: 'festival',
    author: 'Devika Menon',
    hoursOld: 122,
  },
  {
    slug: 'smaller-cities-bigger-flats',
    title: 'Smaller cities, bigger flats: who is moving, and who should rent first',
    excerpt: 'The rooms are larger and the sale takes longer. A weekend tells you whether it is for you.',
    category: 'property-trends',
    picture: 'smallerCity',
    author: 'Meera Kulkarni',
    hoursOld: 146,
  },
  {
    slug: 'getting-your-deposit-back',
    title: 'Getting your deposit back, all of it',
    excerpt: 'It starts six weeks before you leave. What to film, what to write, and what an owner may keep.',
    category: 'renting',
    tags: ['tenants'],
    picture: 'movingOut',
    author: 'Ananya Rao',
    hoursOld: 171,
  },
  {
    slug: 'read-a-project-page-at-the-regulator',
    title: 'The free page that tells you more than the sample flat',
    excerpt: 'Every larger project has one at the regulator. Five lines to read, and what the law gives you.',
    category: 'news',
    picture: 'checkedProject',
    author: 'Imran Shaikh',
    hoursOld: 196,
  },
  {
    slug: 'carpet-area-explained',
    title: '1,200 square feet, and the sofa doesn’t fit: carpet area explained',
    excerpt: 'Three areas, one flat. Which of them you pay for, and how to measure it yourself.',
    category: 'buying',
    picture: 'floorPlan',
    author: 'Meera Kulkarni',
    hoursOld: 220,
  },
  {
    slug: 'a-room-that-can-be-an-office',
    title: 'The small room that sells the flat',
    excerpt: 'A door that closes has become worth more than a second bathroom. How to show it, or make one.',
    category: 'property-trends',
    tags: ['home-decor'],
    picture: 'officeAtHome',
    author: 'Farah Qureshi',
    hoursOld: 245,
  },
  {
    slug: 'selling-a-home-and-tax',
    title: 'Selling a home? Three dates decide your tax',
    excerpt: 'When you bought, when you sell, and when you buy again.',
    category: 'money',
    picture: 'selling',
    author: 'Devika Menon',
    hoursOld: 270,
  },
  {
    slug: 'a-kitchen-that-stays-cool-in-may',
    title: 'A kitchen that stays cool in May',
    excerpt: 'Get the heat out, make less of it, keep the sun away. No new kitchen needed.',
    category: 'living',
    tags: ['home-decor'],
    picture: 'kitchen',
    author: 'Farah Qureshi',
    hoursOld: 295,
  },
  {
    slug: 'stamp-duty-in-your-budget',
    title: 'The five lakh that nobody told you about',
    excerpt: 'No bank lends for stamp duty. What comes on top of the price, and where you can save.',
    category: 'money',
    picture: 'stamp',
    author: 'Devika Menon',
    hoursOld: 320,
  },
  {
    slug: 'letting-your-first-flat',
    title: 'Letting your first flat: four things before the bell rings',
    excerpt: 'The right rent, the right person, the right paper. And what the tax office wants to know.',
    category: 'renting',
    tags: ['owners'],
    picture: 'landlord',
    author: 'Ananya Rao',
    hoursOld: 344,
  },
  {
    slug: 'what-to-paint-first-in-a-new-flat',
    title: 'Paint first or wardrobe first? The order that saves money',
    excerpt: 'Eight people want to come on Monday. Who should, and how many litres of paint you need.',
    category: 'living',
    tags: ['home-decor'],
    picture: 'painting',
    author: 'Farah Qureshi',
    hoursOld: 370,
  },
  {
    slug: 'rent-on-your-credit-card',
    title: 'Pay the rent by card, and keep the free days',
    excerpt: 'When it pays off, and when it doesn’t.',
    category: 'money',
    tags: ['sponsored'],
    picture: 'rentByCard',
    author: 'Velto',
    sponsor: 'Velto',
    hoursOld: 60,
  },
  {
    slug: 'compare-home-loans-in-one-place',
    title: 'One form, and the banks come to you',
    excerpt: 'Rates, fees and the share that each bank lends, side by side.',
    category: 'money',
    tags: ['sponsored'],
    picture: 'homeLoan',
    author: 'Velto',
    sponsor: 'Velto Home Loans',
    hoursOld: 130,
  },
  {
    slug: 'a-move-without-a-lost-weekend',
    title: 'A move without a lost weekend',
    excerpt: 'Four weeks, four lists, and what to ask any mover.',
    category: 'living',
    tags: ['sponsored'],
    picture: 'movers',
    author: 'Tavreno Home Services',
    sponsor: 'Tavreno Home Services',
    hoursOld: 200,
  },
];

/**
 * Reading speed used for `minutes`. Raising it shortens the time given for articles, though none
 * goes below one minute.
 */
const WORDS_A_MINUTE = 180;

/** All articles, the newest first. */
export const articles = ENTRIES.map((entry, index) => {
  // The slug has to match the file's name exactly. A missing file throws here, while the module
  // loads, so everything that imports it fails at once instead of a single article failing later.
  const content = readFileSync(path.join(__dirname, 'articles', `${entry.slug}.html`), 'utf8');
  // Tags become a space rather than nothing, so that words in neighbouring elements stay apart:
  // `<p>One</p><p>two</p>` would otherwise count as the single word "Onetwo". Text inside a tag,
  // such as an address in an attribute, isn't counted.
  const words = content.replace(/<[^>]+>/g, ' ').split(/\s+/).length;
  // The spread comes first so that the `tags` below replaces the entry's own, and readers always
  // find an array. The ids run from 1000 in the order of the list and are given before sorting, so
  // they don't follow age. For the minutes, 450 words make 2.5 and round to 3, while 80 words
  // would round to 0 and are raised to 1.
  return {
    ...entry,
    id: 1000 + index,
    tags: entry.tags ?? [],
    content,
    minutes: Math.max(1, Math.round(words / WORDS_A_MINUTE)),
  };
}).sort((one, other) => one.hoursOld - other.hoursOld);

/**
 * Derived from the loaded list, so a field added in the mapping above appears here by itself.
 * `sponsor` stays optional, while `tags` is always there.
 */
export type StoredArticle = (typeof articles)[number];

/** Its HTML, with the addresses of our own files and of the other articles filled in. */
export const contentOf = ({ content }: StoredArticle, backEnd: string, otherArticles: string): string =>
  content.replaceAll('{{backEnd}}', backEnd).replaceAll('{{articles}}', otherArticles);
