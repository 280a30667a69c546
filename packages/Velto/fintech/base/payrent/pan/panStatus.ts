import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';

/** How the back end stands to a payee's PAN. */
export const panStatuses = {
  /** This payee may be paid without one. */
  NOT_REQUIRED: 'NOT_REQUIRED',
  REQUIRED: 'REQUIRED',
  PENDING: 'PENDING',
  VERIFIED: 'VERIFIED',
  FAILED: 'FAILED',
} as const;

export type PanStatus = keyof typeof panStatuses;

export interface PanAnswer {
  readonly panStatus: PanStatus;
  readonly [field: string]: unknown;
}

/** A word that we don't know lets nobody pass. */
export const readPanAnswer = (data: unknown): PanAnswer => {
  const answer = fieldsOf(data);
  const status = textOf(answer.panStatus);
  return { ...answer, panStatus: status in panStatuses ? (status as PanStatus) : panStatuses.REQUIRED };
};

export const mayBePaid = (status: PanStatus | undefined | null): boolean =>
  status === panStatuses.VERIFIED || status === panStatuses.NOT_REQUIRED;
