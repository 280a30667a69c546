import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';

/** Leads out of the shop, whatever lies open in it: to where it was opened from. */
export const useLeaveShop = () => {
  const shop = usePageV2Navigation().getParent();
  return (): void => backPress(shop);
};
