import { getHeading, insuranceNames } from '../insuranceHeadings';
import type { InsuranceType } from '../insuranceTypes';
import { PROTECTION_IMAGES } from '../PROTECTION_IMAGES';
import { INSURANCE_PAGE_IMAGES as images } from './INSURANCE_PAGE_IMAGES';

interface PlanLook {
  heading: string;
  image: number;
  /** Behind a plan's title. */
  imageBackGround: number;
}

/** What stands for a protection where its plan brings nothing of its own. One that isn't known looks like the rent's. */
export const getBackColors = (type: string): PlanLook => {
  const heading = getHeading(type as InsuranceType) ?? insuranceNames.RENT_PROTECT_COVER;
  if (type.startsWith('CYBER'))
    return { heading, image: PROTECTION_IMAGES.CYBER_INSURANCE, imageBackGround: images.blueLight };
  if (type.startsWith('DEVICE'))
    return { heading, image: images.deviceProtect, imageBackGround: images.greenLight };
  return { heading, image: PROTECTION_IMAGES.RENT_PROTECT, imageBackGround: images.violetLight };
};

/** For how long a plan holds, by its `policyType`. */
export const insuranceSubtitleMapper: Readonly<Record<string, string | undefined>> = {
  MONTHLY: 'Protection for a month',
  YEARLY: 'Protection for a year',
};
