import { Screen } from '@tavreno/common/ui/screens/Screen';

/** All that a broker offers, in one list. */
export const NewListingsScreen = () => (
  <Screen testID="listingsTab" title="Listings">
    {null}
  </Screen>
);
