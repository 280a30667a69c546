import type { NavigationProp } from '@react-navigation/native';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import type { SellerRoutes } from '../../shared/SellerRoutes';

/** What the panel around a page of the trial gives it. */
export interface TrialNavigation {
  navigation: Pick<NavigationProp<SellerRoutes>, 'navigate'>;
  /** The page has led elsewhere, and can go. */
  navigateAfterClose: () => void;
}

/** White can be read on it. */
export const TRIAL_GREEN = VELTO_COLORS.darkGreen;
