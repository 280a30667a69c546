import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';

/** Where a seller begins. */
export const SellerHomeScreen = () => (
  <Screen title="Seller">
    <Notice text="Your tabs will be here." title="Welcome" />
  </Screen>
);
