import type { ServiceState } from '@tavreno/common/frame/state/common/commonReducers';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import type { NonNpoState } from '../premiumPlanActions';
import type { PremiumState } from './PremiumState';

const SOLD_FOR: readonly unknown[] = [SERVICE_TYPE.BUY_LC, SERVICE_TYPE.RENT_LC];

/** The plan that contacts lead to is for whole homes. */
export const isRequiredServiceForTp = ({
  name,
  isFlatmates,
  isCommercial,
}: Partial<ServiceState> = {}): boolean => SOLD_FOR.includes(name) && !isFlatmates && !isCommercial;

export const getTavrenoPremiumData = ({
  tenantMonitization,
}: Pick<PremiumState, 'tenantMonitization'>): { isPremiumUser: boolean } => ({
  isPremiumUser: !isEmpty(tenantMonitization.premiumUserData),
});

/** A number for each day, as the phone's calendar has it. */
const dayOf = (time: number): number => {
  const date = new Date(time);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
};

type Counted = Pick<NonNpoState, 'leads' | 'previousTime' | 'isPopup'>;

/** One more contact. The first one of a day raises the pop-up; while that waits, a new day counts nothing. */
export const countContact = (
  { leads, previousTime, isPopup }: Counted,
  now = Date.now(),
): Counted | undefined => {
  const isNewDay = previousTime === null || dayOf(now) > dayOf(Number(previousTime));
  if (isNewDay && isPopup && previousTime !== null) return undefined;
  return { leads: leads + 1, previousTime: String(now), isPopup: isNewDay };
};
