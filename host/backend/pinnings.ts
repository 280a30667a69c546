import type { UploadPlace } from './data/uploadPlaces';
import type { State } from './state';

/** Some days on which a new project stands first. */
export interface Pinning {
  id: number;
  /** What it was taken from. */
  order: number;
  project: UploadPlace;
  /** In seconds. */
  start: number;
  days: number;
  /** Whom buyers reach. */
  contact: string;
}

const createPinnings = (): Pinning[] => [];

/** The last one first. */
export const newPinnings = (state: State): Pinning[] => state.own(createPinnings);

/** One for each 30 days. */
export const costOf = (days: number): number => days / 30;

export const spentOf = (state: State, order: number): number =>
  newPinnings(state)
    .filter((pinning) => pinning.order === order)
    .reduce((sum, { days }) => sum + costOf(days), 0);
