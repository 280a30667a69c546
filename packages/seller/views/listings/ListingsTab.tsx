import { useSellerSelector } from '../shared/state/useSellerSelector';
import { hasNewListingsScreen } from './hasNewListingsScreen';
import { NewListingsScreen } from './newScreen/NewListingsScreen';
import { ListingsTabScreen } from './tab/ListingsTabScreen';

/** What a seller offers, as their role sees it. */
export const ListingsTab = () =>
  useSellerSelector(hasNewListingsScreen) ? <NewListingsScreen /> : <ListingsTabScreen />;
