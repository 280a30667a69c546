import { formatTimestampNew } from '@tavreno/common/shared/dates/formatTime';
import { instant } from '@tavreno/common/shared/dates/instant';
import { ONE_HOUR } from '@tavreno/common/shared/dates/timeSpans';
import type { TransactionRecord } from './transactionRecord';

interface StepNote {
  readonly message?: string;
  /** Hours: from the first one on, the note that stands under it takes the place of `message`; likewise the second. */
  readonly delayHour?: readonly [lower: number, upper: number];
  /** While the payout is held on purpose. "<time>" stands for when it goes out. */
  readonly intentional_message?: string;
  readonly unintentional_message?: string;
  readonly [hours: number]: { readonly message?: string } | undefined;
}

/** By the step of the money, then by how it stands. */
export type StepNotes = Readonly<Record<number, Readonly<Record<number, StepNote | undefined>> | undefined>>;

const PAYOUT = 3;
const PENDING = 1;

/** What the payer should know about where the money is. */
export const getDetailMessageForTransaction = (
  { order, orderStatus }: TransactionRecord,
  messages: StepNotes = {},
): string => {
  const { stateId = 0, statusId = 0 } = orderStatus.at(-1) ?? {};
  const notes = messages[stateId];
  if (!notes) return '';
  const note = notes[statusId] ?? {};
  const payoutAt = order.payoutCreationTime && instant(order.payoutCreationTime).valueOf();

  if (note.delayHour && payoutAt) {
    const [lower, upper] = note.delayHour;
    const hours = Math.abs(Math.ceil((payoutAt - Date.now()) / ONE_HOUR));
    const late = hours < lower ? undefined : note[hours < upper ? lower : upper];
    return late?.message ?? note.message ?? '';
  }
  if (stateId === PAYOUT && statusId === PENDING)
    return payoutAt && payoutAt > Date.now()
      ? (note.intentional_message ?? '').replace('<time>', formatTimestampNew(payoutAt))
      : (note.unintentional_message ?? '');
  return note.message ?? '';
};

/** What the details say of each step that isn't simply done. */
export const STEP_NOTES: StepNotes = {
  1: {
    1: { message: 'We are waiting for your bank. Please don’t pay again.' },
    3: { message: 'No money was taken. If your bank shows a charge, it comes back by itself.' },
  },
  2: { 3: { message: 'No money was taken. If your bank shows a charge, it comes back by itself.' } },
  3: {
    1: {
      intentional_message: 'Your payee gets the money on <time>. It is safe with us until then.',
      unintentional_message: 'Most payees get the money within minutes. Some banks need up to 2 days.',
    },
    3: { message: 'The payee’s bank sent the money back. It is safe with us.' },
  },
  4: { 3: { message: 'The payee’s bank sent the money back. It is safe with us.' } },
  10: {
    1: {
      message: 'Your money is on its way back. Banks need 5 to 7 working days.',
    },
    2: { message: 'Your money is on its way back. Banks need 5 to 7 working days.' },
  },
  11: {
    1: { message: 'Your money is on its way back. Banks need 5 to 7 working days.' },
    2: { message: 'Your money is back on the card or account that you paid with.' },
  },
};
