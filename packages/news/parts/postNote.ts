import { parseEpochDateToString } from '@tavreno/common/shared/dates/relativeLabels';
import { capitalizeFirstLetter } from '@tavreno/common/shared/utilities/textCases';
import type { Post } from '../content/newsSite';

const published = (time: string): string =>
  capitalizeFirstLetter(parseEpochDateToString(Date.parse(time) / 1000));

/** "3 days ago · 2 min read". What is paid for has no date. */
export const postNote = ({ sponsor, published_at: time, minutes_to_read: minutes }: Post): string =>
  [!sponsor && published(time), minutes > 0 && `${minutes} min read`].filter(Boolean).join(' · ');
