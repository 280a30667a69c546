import { getHumanReadableDate } from '@tavreno/common/shared/dates/formatDate';
import { calendarDaysBetween, instant, type OptionalTime } from '@tavreno/common/shared/dates/instant';
import { textOf, type AnswerFields } from '@tavreno/common/shared/utilities/answerFields';
import type { SuiteState } from '../shared/state/SuiteState';
import type { JackpotWinner, JackpotWinners } from './RewardActions';
import { RewardsSelectors } from './RewardsSelectors';

/** Winners on a page. */
export const getJackpotWinnersApiCount = (): number => 20;

/** Fewer winners than that make no list worth opening. */
export const showJackpotWinnersThesholdCount = 5;

const DAY_WITHOUT_TIME = /^\d{4}-\d\d-\d\d$/;

/** Whether the jackpot is open now. Its last day counts whole. */
export const isJackpotEligible = (from: OptionalTime, to: OptionalTime): boolean => {
  if (from == null || to == null) return false;
  const end = instant(to);
  const last = typeof to === 'string' && DAY_WITHOUT_TIME.test(to) ? end.endOf('day') : end;
  return Date.now() >= instant(from).valueOf() && Date.now() <= last.valueOf();
};

/** There is one each day. */
export const getNextJackpotTime = (): string => {
  const minutes = Math.ceil(instant().endOf('day').diff(instant(), 'minute', true));
  return minutes < 60 ? `${minutes} min` : `${Math.floor(minutes / 60)} h ${minutes % 60} min`;
};

const titleOf = (time: OptionalTime): string => {
  if (time == null) return 'Earlier';
  const days = calendarDaysBetween(time, Date.now());
  if (days === 0) return 'Today';
  return days === 1 ? 'Yesterday' : getHumanReadableDate(time) || 'Earlier';
};

/** The winners so far by the day of their jackpot, with those of a new page. */
export const transformJackpotWinnersData = (
  page: readonly AnswerFields[],
  state: SuiteState,
): readonly JackpotWinners[] => {
  const days = new Map(RewardsSelectors.getJackpotWinners(state).map(({ title, data }) => [title, data]));
  for (const row of page) {
    const { wonAt } = row;
    const winner: JackpotWinner = { ...row, fullName: textOf(row.fullName) };
    const title = titleOf(typeof wonAt === 'number' || typeof wonAt === 'string' ? wonAt : null);
    days.set(title, [...(days.get(title) ?? []), winner]);
  }
  return [...days].map(([title, data]) => ({ title, data }));
};
