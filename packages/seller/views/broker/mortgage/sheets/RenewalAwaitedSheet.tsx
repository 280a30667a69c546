import CalendarX2 from 'lucide-react-native/icons/calendar-x-2';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { SheetSign } from '../kit/SheetSign';
import { MORTGAGE_BS_NAMES } from '../mortgageConstants';
import { InfoBottomSheet } from './InfoBottomSheet';

/** For who adds customers for a partner. Only the partner can renew the agreement. */
export const RenewalAwaitedSheet = () => (
  <InfoBottomSheet
    height={320}
    icon={<SheetSign Icon={CalendarX2} />}
    name={MORTGAGE_BS_NAMES.agreement.AGREEMENT_EXPIRED}
    subtitle={SELLER_CONSTANTS.RENEWAL_AWAITED_TEXT}
    title={SELLER_CONSTANTS.RENEWAL_AWAITED_TITLE}
  />
);
