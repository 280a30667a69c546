/*
 * Opens the page asking for verification, handing it the caller's navigation.
 */
import type { KycNavigation } from './KycNavigation';
import { SellerEKycScreen } from './SellerEKycScreen';
import { showKycPage } from './showKycPage';

export const openSellerEKyc = (navigation: KycNavigation): void =>
  showKycPage(() => <SellerEKycScreen navigation={navigation} />);
