import { SCREENS } from '../../shared/SCREENS';
import { hookNames } from '../../shared/sellerEvents';
import { FomoCountdownTimer } from '../countdown/FomoCountdownTimer';
import { hideDiscountBanners } from '../packageKinds';

interface FomoDiscountSectionProps {
  /** Of the packages on show. */
  service?: string;
  isCommercial?: boolean;
  /** What the page was opened with. */
  params?: { readonly hook_name?: string; readonly hook_screen?: string };
}

/** The discount that shrinks, where it holds for the packages on show. */
export const FomoDiscountSection = ({ service, isCommercial, params = {} }: FomoDiscountSectionProps) =>
  !hideDiscountBanners({ isCommercial, service }) && (
    <FomoCountdownTimer
      hookName={params.hook_name || hookNames.packageTab}
      hookScreen={params.hook_screen || SCREENS.OWNER_PACKAGE_INFO}
    />
  );
