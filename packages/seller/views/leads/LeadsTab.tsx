import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { SELLER_CONSTANTS } from '../shared/SELLER_CONSTANTS';
import { useSellerSelector } from '../shared/state/useSellerSelector';
import { UserSelectors } from '../shared/UserSelectors';
import { LeadsTabScreen } from './tab/LeadsTabScreen';

const { ENQUIRIES } = SELLER_CONSTANTS;

const OwnerEnquiries = () => (
  <Screen testID="leadsTab" title={ENQUIRIES}>
    <Notice text="This page isn’t there yet." title={ENQUIRIES} />
  </Screen>
);

/** Who asks about a seller’s listings, as their role sees them. */
export const LeadsTab = () =>
  useSellerSelector(UserSelectors.getIsOwner) ? <OwnerEnquiries /> : <LeadsTabScreen />;
