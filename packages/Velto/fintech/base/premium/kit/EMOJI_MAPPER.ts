import { TP_PACKAGES_PRIORITIES } from '../state/planConstants';
import { PREMIUM_PLAN_IMAGES } from './PREMIUM_PLAN_IMAGES';

const { BASIC, PREMIUM, ASSISTED, MONEYBACK } = TP_PACKAGES_PRIORITIES;

/** The picture of a plan, by its priority. The back end may have others, without one. */
export const EMOJI_MAPPER: Readonly<Record<number, number | undefined>> = {
  [BASIC]: PREMIUM_PLAN_IMAGES.basic,
  [PREMIUM]: PREMIUM_PLAN_IMAGES.premium,
  [ASSISTED]: PREMIUM_PLAN_IMAGES.assisted,
  [MONEYBACK]: PREMIUM_PLAN_IMAGES.assisted,
};

/** The same for a plan that was bought: any has one. */
export const getAvatarImage = (plan?: { readonly priority?: number } | null): number =>
  EMOJI_MAPPER[plan?.priority ?? BASIC] ?? PREMIUM_PLAN_IMAGES.basic;
