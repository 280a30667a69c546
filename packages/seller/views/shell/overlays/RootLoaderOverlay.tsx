/*
 * Shows the loader while the store says that something loads, except on the two chat screens.
 */
import { currentRouteName, getNavigationRef } from '@tavreno/common/frame/navigation/navigationRefs';
import { getLoaderShowing } from '@tavreno/common/ui/loaders/commonLoader';
import { LoaderOverlay } from '@tavreno/common/ui/loaders/LoaderOverlay';
import { SCREENS } from '../../shared/SCREENS';
import { useSellerSelector } from '../../shared/state/useSellerSelector';

/** The chat goes on while something loads. */
const WITHOUT_LOADER: readonly string[] = [SCREENS.CHAT_MESSAGING, SCREENS.CHAT_INBOX_SCREEN];

/** The loader over all screens. */
export const RootLoaderOverlay = () => {
  const isLoading = useSellerSelector(getLoaderShowing);
  if (!isLoading) return null;
  // The route is read as this renders, without a subscription. No route gives an empty name, which
  // isn’t on the list, so the loader shows.
  return <LoaderOverlay show={!WITHOUT_LOADER.includes(currentRouteName(getNavigationRef()) ?? '')} />;
};
