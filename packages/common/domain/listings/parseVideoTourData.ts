/*
 * Compares the start and end of a live tour with the phone's clock and gives the banner's kind and
 * text: the time left before the start, the time run so far while it is live, and a fixed word
 * afterwards.
 */
import { APP_CONSTANTS } from '../../shared/constants/APP_CONSTANTS';

interface Tour {
  /** Both in seconds. */
  webinar_start_date_time: number;
  webinar_end_date_time: number;
}

interface TourBanner {
  bannerType: string;
  timerValue: string;
}

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const { UPCOMING_BANNER, LIVE_BANNER, ENDED_BANNER } = APP_CONSTANTS;

const waitingTime = (wait: number): string => {
  // Days round up and smaller units down: 25 hours give "2 days", while exactly 24 hours are not
  // more than a day and give "24 hrs".
  if (wait > DAY) return `${Math.ceil(wait / DAY)} days`;
  if (wait >= HOUR) return `${Math.floor(wait / HOUR)} hrs`;
  return wait >= MINUTE ? `${Math.floor(wait / MINUTE)} mints` : `${Math.floor(wait / SECOND)} seconds`;
};

/** What the banner of a project's live tour says now. A tour is live for an hour at most. */
export const parseVideoTourData = ({
  webinar_start_date_time: start,
  webinar_end_date_time: end,
}: Tour): TourBanner => {
  const now = Date.now();
  const since = now - start * SECOND;
  if (now > end * SECOND || since >= HOUR) return { bannerType: ENDED_BANNER, timerValue: 'Ended' };
  if (since < 0) return { bannerType: UPCOMING_BANNER, timerValue: `Live tour in ${waitingTime(-since)}` };
  const seconds = String(Math.floor((since % MINUTE) / SECOND)).padStart(2, '0');
  return { bannerType: LIVE_BANNER, timerValue: `${Math.floor(since / MINUTE)}:${seconds}` };
};
