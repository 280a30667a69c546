/*
 * Maps the order type of a service to the icons and colours of its spotlight card. Most entries
 * are built by one helper, which derives three colours from a single face name. An order type that
 * isn't in the map gives undefined, so whoever looks a theme up must cope with having none.
 */
import { VELTO_COLORS, type VeltoColorName } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { VELTO_IMAGES } from '../../shared/VELTO_IMAGES';

/**
 * The name of an image, not the image itself: the import is of a type only, so this module doesn't
 * load the pictures.
 */
type Icon = keyof typeof VELTO_IMAGES;

/** Faces are light and their titles white, so each face grows deep enough behind its title to be read: 4.5 to 1. */
const DEPTHS = {
  light_purple: '#6a3fd0',
  light_face: '#c5461e',
  melt_yellow: '#a65f04',
  melt_green: '#2b8130',
  strong_melt_green: '#1a8149',
  melt_blue: '#1d74ba',
  mixed_blue: '#4057da',
  melt_pink: '#cb3768',
  sweet_pink: '#c92f74',
  mixed_pink: '#a53c9c',
} as const satisfies { [face in VeltoColorName]?: string };

/**
 * The icons are names to look up, while the three colours are ready to use.
 */
export interface SpotlightTheme {
  subIcon1: Icon;
  subIcon2: Icon;
  /** Of the card's face. */
  bgColor1: string;
  /** Of the lip below it. */
  bgColor2: string;
  /** Of the face's foot. */
  depth: string;
}

/**
 * Takes 'light_purple' to VELTO_COLORS.light_purple for the face, VELTO_COLORS.light_purple_shadow
 * for the lip and '#6a3fd0' from DEPTHS for the foot. A new face therefore needs both an entry in
 * DEPTHS and a colour with the _shadow ending. QUICK_CASH is written out because its colours don't
 * follow that naming.
 */
const theme = (subIcon1: Icon, subIcon2: Icon, face: keyof typeof DEPTHS): SpotlightTheme => ({
  subIcon1,
  subIcon2,
  bgColor1: VELTO_COLORS[face],
  bgColor2: VELTO_COLORS[`${face}_shadow`],
  depth: DEPTHS[face],
});

/** The look of a card by the order type of its service. */
export const SPOTLIGHT: { readonly [orderType: string]: SpotlightTheme | undefined } = {
  TAVRENO_RENT: theme('getPayRentCeditCardSubicon1', 'getPayRentCeditCardSubicon2', 'light_purple'),
  PACKERS_AND_MOVERS: theme('getPackerAndMoverSubIcon1', 'getPackerAndMoverSubIcon2', 'light_face'),
  HOME_SERVICES: theme('getHomeServicesSubIcon1', 'getHomeServicesSubIcon2', 'melt_yellow'),
  RENTAL_FURNITURE: theme('getRentFurnitureSubIcon1', 'getRentFurnitureSubIcon2', 'melt_green'),
  HOME_INTERIORS: theme('getHomeInteriorsSubIcon1', 'getHomeInteriorsSubIcon2', 'strong_melt_green'),
  PROPERTY_MANAGEMENT: theme('getPropertyManagementSubIcon1', 'getPropertyManagementSubIcon2', 'melt_blue'),
  HOME_LOANS: theme('getHomeLoanSubIcon1', 'getHomeLoanSubIcon2', 'mixed_blue'),
  LEGAL_SERVICES: theme('getLegalServiceSubIcon1', 'getLegalServiceSubIcon2', 'melt_pink'),
  HOME_INSPECTION: theme('getHomeInspectionSubIcon1', 'getHomeInspectionSubIcon2', 'sweet_pink'),
  PERSONAL_LOANS: theme('getPersonalLoanSubIcon1', 'getPersonalLoanSubIcon2', 'melt_yellow'),
  TENANT_VERIFICATION: theme('getTenantVerificationSubIcon1', 'getTenantVerificationSubIcon2', 'mixed_pink'),
  TENANT_MONETIZATION: theme('getTenantPremiumSubIcon1', 'getTenantPremiumSubIcon2', 'melt_yellow'),
  BNPL: theme('getPayLaterSubIcon1', 'getTenantPremiumSubIcon2', 'sweet_pink'),
  QUICK_CASH: {
    subIcon1: 'quickCashSubIcon1',
    subIcon2: 'quickCashSubIcon2',
    bgColor1: VELTO_COLORS.seaGreen14,
    bgColor2: VELTO_COLORS.seaGreen11,
    depth: '#0e7c68',
  },
};
