import {
  fieldsOf,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';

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

/** Reads a list. What lacks its main text can't be shown, and is left out. */
const listReader =
  <Item extends object>(main: keyof Item & string, read: (sent: AnswerFields) => Item) =>
  (value: unknown): Item[] =>
    recordsOf(value)
      .map((sent) => ({ ...sent, ...read(sent) }))
      .filter((item) => item[main] !== '');

export const readService = (sent: AnswerFields): VeltoService => ({
  ...sent,
  id: numberOf(sent.id),
  orderType: textOf(sent.orderType),
  displayName: textOf(sent.displayName),
  serviceUrl: textOf(sent.serviceUrl),
  imageUrl: textOf(sent.imageUrl),
  tag: textOf(sent.tag),
  orderConfigurations: Array.isArray(sent.orderConfigurations) ? sent.orderConfigurations.map(fieldsOf) : [],
});

export const readServices = listReader('displayName', readService);

const readFaqs = listReader<Faq>('question', (sent) => ({
  question: textOf(sent.question),
  answer: textOf(sent.answer),
}));

/** How the `data` of each answer becomes the page's content. */
export const readContent = {
  services: (data: unknown) => {
    const { tenantServices, otherServices = [] } = fieldsOf(data);
    return { tenantServices: readServices(tenantServices), otherServices: readServices(otherServices) };
  },
  testimonials: listReader<Testimonial>('text', (sent) => ({
    id: numberOf(sent.id),
    name: textOf(sent.name),
    city: textOf(sent.city),
    text: textOf(sent.text),
    rating: numberOf(sent.rating),
    imageUrl: textOf(sent.imageUrl),
  })),
  articles: listReader<LandingArticle>('title', (sent) => ({
    id: numberOf(sent.id),
    title: textOf(sent.title),
    category: textOf(sent.category),
    imageUrl: textOf(sent.imageUrl),
    url: textOf(sent.url),
  })),
  stats: listReader<Stat>('value', (sent) => ({ value: textOf(sent.value), label: textOf(sent.label) })),
  faq: (data: unknown): LandingContent['faq'] => {
    if (typeof data !== 'object' || data === null) throw new Error('The answer has no questions');
    const tabs = Object.entries(data).map(([tab, faqs]) => [tab, readFaqs(faqs)] as const);
    return Object.fromEntries(tabs.filter(([, faqs]) => faqs.length));
  },
};
