import {
  fieldsOf,
  numberIn,
  numberOf,
  textOf,
  type AnswerFields,
} from '@tavreno/common/shared/utilities/answerFields';

/** An article about homes in a city. */
export interface NewsItem {
  key: string;
  title: string;
  /** The address of its picture; may be empty. */
  thumbnail: string;
  url: string;
  category: string;
  publishedAt: string;
  minutes: number;
}

/** The articles that can be shown and opened. */
export const readNews = (sent: readonly AnswerFields[]): readonly NewsItem[] =>
  sent
    .map(fieldsOf)
    .map(({ id, title, thumbnail, url, category, published_at, minutes_to_read }) => ({
      key: String(numberIn(id) ?? textOf(url)),
      title: textOf(title),
      thumbnail: textOf(thumbnail),
      url: textOf(url),
      category: textOf(category),
      publishedAt: textOf(published_at),
      minutes: numberOf(minutes_to_read),
    }))
    .filter(({ title, url }) => title && url);
