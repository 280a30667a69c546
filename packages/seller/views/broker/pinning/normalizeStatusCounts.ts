import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';

/** Stands for pinnings of every status. */
export const ALL_PINNINGS = 'All';

const NP_SLOT_STATUS_TYPES = ['Active', 'Upcoming', 'Pending', 'Expired', 'Failed'];

/** Each status that there is, also without a pinning, behind the sum of them. */
export const normalizeStatusCounts = (answer: unknown): Readonly<Record<string, number>> => {
  const counts = Object.fromEntries(NP_SLOT_STATUS_TYPES.map((status) => [status, 0]));
  for (const [key, count] of Object.entries(fieldsOf(answer))) {
    const status = key.charAt(0).toUpperCase() + key.slice(1).toLowerCase();
    if (status in counts) counts[status] = numberOf(count);
  }
  return { [ALL_PINNINGS]: Object.values(counts).reduce((sum, count) => sum + count, 0), ...counts };
};
