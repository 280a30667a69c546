import { USER_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { ONE_HOUR } from '@tavreno/common/shared/dates/timeSpans';
import { isCovered } from '@tavreno/common/ui/sheets/openSheets';
import type { SellerState } from '../state/SellerState';
import { UserSelectors } from '../UserSelectors';

/** So long a screen stands before it asks. */
export const NPS_DELAY = 1000;
const GAP = 12 * ONE_HOUR;

export interface SellerNpsHandle {
  /** Told the name of the screen that asks. */
  openModal: (screenName?: string) => void;
}

let modal: SellerNpsHandle | undefined;

/** The survey can be opened as long as it is mounted. */
export const setSellerNpsModalRef = (mounted: SellerNpsHandle | null): void => {
  modal = mounted ?? undefined;
};
export const getSellerNpsModalRef = (): SellerNpsHandle | undefined => modal;

/** What decides whether an owner is asked. */
export const npsFlagsOf = (state: SellerState) => {
  const { showSellerNPS, isNpsDone, lastNpsShownTime } = state.npsSeller;
  return [UserSelectors.getUserType(state), showSellerNPS, isNpsDone, lastNpsShownTime] as const;
};

export const isNpsDue = (
  userType: string | undefined,
  showSellerNPS: boolean,
  isNpsDone: boolean,
  lastNpsShownTime: number | null,
): boolean =>
  userType === USER_TYPE.OWNER_PC &&
  showSellerNPS &&
  !isNpsDone &&
  (lastNpsShownTime === null || Date.now() - lastNpsShownTime > GAP);

/** Asks an owner how they like the app, if it is time to. Answers with how to call it off. */
export const openSellerNpsModal = (
  userType: string | undefined,
  showSellerNPS: boolean,
  isNpsDone: boolean,
  lastNpsShownTime: number | null,
  screenName?: string,
): (() => void) | undefined => {
  if (!isNpsDue(userType, showSellerNPS, isNpsDone, lastNpsShownTime)) return undefined;
  const timer = setTimeout(() => {
    if (!isCovered()) modal?.openModal(screenName);
  }, NPS_DELAY);
  return () => clearTimeout(timer);
};
