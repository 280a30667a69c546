/*
 * Decides whether a package has to be renewed and how the banner for it looks. Both the selector
 * and the hook look up the status in `LOOKS`, so a new status needs just an entry there to be
 * shown and drawn.
 */
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import type { KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { HomeSelectors } from '../../shared/home';
import { RENEWAL_IMAGES } from '../../shared/RENEWAL_IMAGES';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

const {
  EXPIRED,
  EXPIRING_SOON,
  INCREASE_VISIBILITY,
  MAINTAIN_VISIBILITY,
  YOUR_PACKAGE_EXPIRED,
  YOUR_PACKAGE_EXPIRING,
} = SELLER_CONSTANTS;

const [yellow16, orangeEF, redF1] = ['#f0a81c', '#fff6ea', '#fff1f0'];

const LOOKS = {
  [EXPIRING_SOON]: {
    headerText: YOUR_PACKAGE_EXPIRING,
    subHeaderText: MAINTAIN_VISIBILITY,
    // A function, so the image is read only when a banner is about to be drawn.
    getImage: () => RENEWAL_IMAGES.warning,
    tintColor: yellow16,
    borderColor: yellow16,
    bgColor: orangeEF,
  },
  [EXPIRED]: {
    headerText: YOUR_PACKAGE_EXPIRED,
    subHeaderText: INCREASE_VISIBILITY,
    getImage: () => COMMON_ICONS.redCircleExclamationMark,
    tintColor: undefined,
    borderColor: VELTO_COLORS.redEA,
    bgColor: redF1,
  },
} as const;

type Look = (typeof LOOKS)[keyof typeof LOOKS];

/**
 * Checks for an own key because the status is a free string: 'constructor' would otherwise find
 * what the object inherits and pass for a look.
 */
const lookOf = (status: string): Look | undefined =>
  Object.hasOwn(LOOKS, status) ? LOOKS[status as keyof typeof LOOKS] : undefined;

/** The package can go on, and there is something to say of it. */
export const hasPackageToRenew = (state: SellerState): boolean => {
  const { isEligibleForRenewal, opportunityStatus } = HomeSelectors.getRenewalPackage(state);
  return isEligibleForRenewal && lookOf(opportunityStatus) !== undefined;
};

/** What the renewal banner says, and how it looks. An empty record when no package ends. */
export const usePackageRenewal = (): Partial<Omit<Look, 'getImage'> & { imageSource: KitImageSource }> => {
  // Looks at the status alone, not at eligibility; `hasPackageToRenew` covers both and is the one
  // to ask before showing a banner.
  const look = lookOf(useSellerSelector(HomeSelectors.getRenewalPackage).opportunityStatus);
  if (!look) return {};
  // `getImage` is swapped for its result, so the record can be spread onto a banner without a
  // stray function.
  const { getImage, ...rest } = look;
  return { ...rest, imageSource: getImage() };
};
