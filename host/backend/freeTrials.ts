import { DAY } from './data/sellerListings';
import type { State } from './state';

type Someone = State['people'][number];

const DAYS = 3;

const createTrials = () => new Map<string, number>();

/** Begins an owner’s free trial of a package. Answers when it ends: late on its last day. */
export const beginTrial = (state: State, { id }: Someone): number => {
  const end = new Date(Date.now() + DAYS * DAY).setHours(23, 59, 59, 0);
  state.own(createTrials).set(id, end);
  return end;
};

/** Empty for those who had none. */
export const trialEndOf = (state: State, { id }: Someone): string => {
  const end = state.own(createTrials).get(id);
  return end ? new Date(end).toISOString() : '';
};

export const isTrialOffered = (state: State, person: Someone): boolean =>
  state.choice('freeTrial') === 'offered' &&
  person.role === 'owner' &&
  !person.isPaid &&
  !trialEndOf(state, person);
