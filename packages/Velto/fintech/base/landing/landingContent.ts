/** A service as the back end offers it. */
export interface VeltoService {
  /** One of `veltoHooksConfig`, or a service that has no screen in the app. */
  id: number;
  orderType: string;
  displayName: string;
  serviceUrl: string;
  imageUrl: string;
  tag: string;
  orderConfigurations: readonly { platformSpecificServiceUrl?: string }[];
}

export interface Testimonial {
  id: number;
  name: string;
  city: string;
  text: string;
  /** Of five. */
  rating: number;
  imageUrl: string;
}

export interface LandingArticle {
  id: number;
  title: string;
  category: string;
  imageUrl: string;
  url: string;
}

/** A number that speaks for the suite. */
export interface Stat {
  value: string;
  label: string;
}

export interface Faq {
  question: string;
  answer: string;
}

export interface LandingContent {
  tenantServices: readonly VeltoService[];
  otherServices: readonly VeltoService[];
  testimonials: readonly Testimonial[];
  articles: readonly LandingArticle[];
  /** By the title of their tab. */
  faq: Readonly<Record<string, readonly Faq[]>>;
  stats: readonly Stat[];
}

type Fields = Record<string, unknown>;

const fieldsOf = (value: unknown): Fields =>
  typeof value === 'object' && value !== null ? (value as Fields) : {};
const text = (value: unknown): string => (typeof value === 'string' ? value : '');
const number = (value: unknown): number => (typeof value === 'number' ? value : 0);

const listOf = (value: unknown): Fields[] => {
  if (!Array.isArray(value)) throw new Error('The answer has no list');
  return value.map(fieldsOf);
};

/** Reads a list. What lacks its main text can't be shown, and is left out. */
const listReader =
  <Item extends object>(main: keyof Item & string, read: (sent: Fields) => Item) =>
  (value: unknown): Item[] =>
    listOf(value)
      .map((sent) => ({ ...sent, ...read(sent) }))
      .filter((item) => item[main] !== '');

export const readServices = listReader<VeltoService>('displayName', (sent) => ({
  id: number(sent.id),
  orderType: text(sent.orderType),
  displayName: text(sent.displayName),
  serviceUrl: text(sent.serviceUrl),
  imageUrl: text(sent.imageUrl),
  tag: text(sent.tag),
  orderConfigurations: Array.isArray(sent.orderConfigurations) ? sent.orderConfigurations.map(fieldsOf) : [],
}));

const readFaqs = listReader<Faq>('question', (sent) => ({
  question: text(sent.question),
  answer: text(sent.answer),
}));

/** How the `data` of each answer becomes the page's content. */
export const readContent = {
  services: (data: unknown) => {
    const { tenantServices, otherServices = [] } = fieldsOf(data);
    return { tenantServices: readServices(tenantServices), otherServices: readServices(otherServices) };
  },
  testimonials: listReader<Testimonial>('text', (sent) => ({
    id: number(sent.id),
    name: text(sent.name),
    city: text(sent.city),
    text: text(sent.text),
    rating: number(sent.rating),
    imageUrl: text(sent.imageUrl),
  })),
  articles: listReader<LandingArticle>('title', (sent) => ({
    id: number(sent.id),
    title: text(sent.title),
    category: text(sent.category),
    imageUrl: text(sent.imageUrl),
    url: text(sent.url),
  })),
  stats: listReader<Stat>('value', (sent) => ({ value: text(sent.value), label: text(sent.label) })),
  faq: (data: unknown): LandingContent['faq'] => {
    if (typeof data !== 'object' || data === null) throw new Error('The answer has no questions');
    const tabs = Object.entries(data).map(([tab, faqs]) => [tab, readFaqs(faqs)] as const);
    return Object.fromEntries(tabs.filter(([, faqs]) => faqs.length));
  },
};
