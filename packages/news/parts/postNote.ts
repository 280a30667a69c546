import { formatTimeStampToDate } from '@tavreno/common/shared/dates/formatDate';
import { parseEpochDateToString } from '@tavreno/common/shared/dates/relativeLabels';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';
import type { Post } from '../content/newsSite';

const withMinutes = (text: string, { minutes_to_read: minutes }: Post): string =>
  [text, minutes > 0 && `${minutes} min read`].filter(Boolean).join(' · ');

const daysSince = (time: string): string =>
  capitalizeFirstLetter(parseEpochDateToString(Date.parse(time) / 1000));

/** In a list: "3 days ago · 2 min read". What is paid for has no date. */
export const postNote = (post: Post): string =>
  withMinutes(post.sponsor ? '' : daysSince(post.published_at), post);

/** Over the article itself: "5 January 2024 · 2 min read". */
export const articleNote = (post: Post): string =>
  withMinutes(post.sponsor ? 'Sponsored' : formatTimeStampToDate(post.published_at), post);
