import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';

/** The tabs over a builder’s pinned projects. Each is named as the search knows its status. */
export const parsePinningStatusTabs = (counts: unknown): { status: string; count: number }[] =>
  Object.entries(fieldsOf(counts)).map(([status, count]) => ({ status, count: numberOf(count) }));
