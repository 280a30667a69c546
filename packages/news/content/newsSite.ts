import { Parser } from 'htmlparser2';
import {
  fieldsOf,
  numberOf,
  recordsOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';
import { NewsApiUrls } from '../NewsApiUrls';

/** An article as lists show it, under the site's own names. */
export interface Post {
  id: number;
  slug: string;
  title: string;
  excerpt: string;
  /** The address of its picture; may be empty. */
  thumbnail: string;
  category: string;
  published_at: string;
  minutes_to_read: number;
  /** Who paid for it; empty for the site's own articles. */
  sponsor: string;
}

export interface Article extends Post {
  content: string;
  author: string;
  /** What to read after it. */
  next: { id: number; title: string } | undefined;
}

/** An entry of the site's menu: the term whose articles it lists. */
export interface Topic {
  title: string;
  menu_order: number;
  type: string;
  slug: string;
  children: readonly Topic[];
}

/** A term of a taxonomy; both empty for the latest articles of all. */
export type Term = Pick<Topic, 'type' | 'slug'>;

/** The key under which a tab of the news for you is kept. */
export const tabKeyOf = (term?: Partial<Term>): string => term?.slug || 'latest';

/** A line to show: the site may wrap it in tags, and writes ’ as “&#8217;”. */
const shown = (value: unknown): string => {
  const sent = textOf(value);
  if (!/[<&]/.test(sent)) return sent;
  let text = '';
  new Parser({
    ontext: (part) => {
      text += part;
    },
  }).end(sent);
  return text.trim();
};

const isPost = ({ id, title }: AnswerFields): boolean => typeof id === 'number' && textOf(title) !== '';

const toPost = (sent: AnswerFields): Post => ({
  ...sent,
  id: numberOf(sent.id),
  slug: textOf(sent.slug),
  title: shown(sent.title),
  excerpt: shown(sent.excerpt),
  thumbnail: textOf(sent.thumbnail),
  category: shown(sent.category),
  published_at: textOf(sent.published_at),
  minutes_to_read: numberOf(sent.minutes_to_read),
  sponsor: shown(sent.sponsor),
});

/** An entry that can't be shown is left out. */
export const parsePosts = (answer: unknown): Post[] =>
  recordsOf(fieldsOf(answer).posts).filter(isPost).map(toPost);

const toTopic = (sent: AnswerFields): Topic => ({
  title: shown(sent.title),
  menu_order: numberOf(sent.menu_order),
  type: textOf(sent.type),
  slug: textOf(sent.slug),
  children: Array.isArray(sent.children) ? toTopics(recordsOf(sent.children)) : [],
});

const toTopics = (sent: AnswerFields[]): Topic[] =>
  sent
    .map(toTopic)
    .filter(({ title, slug }) => title && slug)
    .sort((one, other) => one.menu_order - other.menu_order);

export const parseMenu = (answer: unknown): Topic[] => toTopics(recordsOf(fieldsOf(answer).menu));

export const parseArticle = (answer: unknown): Article => {
  const sent = fieldsOf(answer);
  if (!isPost(sent)) throw new Error('The news site sent no article');
  const next = fieldsOf(sent.next);
  return {
    ...toPost(sent),
    content: textOf(sent.content),
    author: shown(sent.author),
    next: isPost(next) ? { id: numberOf(next.id), title: shown(next.title) } : undefined,
  };
};

/** The articles of a term, the newest first, in pages of so many. */
export const postsUrl = ({ type, slug }: Term, count: number, page = 1): string => {
  const part = `per_page=${count}&page=${page}`;
  return slug
    ? `${NewsApiUrls.taxonomyPosts}?type=${encodeURIComponent(type)}&slug=${encodeURIComponent(slug)}&${part}`
    : `${NewsApiUrls.newsLatestPosts}?${part}`;
};

/** An article is known by its id, or by the last part of its public address. */
export interface ArticleKey {
  id?: number;
  slug?: string;
}

export const articleUrl = ({ id, slug }: ArticleKey): string =>
  `${NewsApiUrls.articlesData}?${id === undefined ? `slug=${encodeURIComponent(slug ?? '')}` : `id=${id}`}`;
