import { useIsFocused } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { DiscountCountdown } from '@tavreno/common/domain/countdown/DiscountCountdown';
import { trackEvent } from '../../shared/analytics';
import { EC } from '../../shared/sellerEvents';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { getIsBuying } from '../checkout/ownerCheckoutState';
import type { FomoDiscount } from '../pricing/fomoDataParsed';
import { setFomoDiscountConfig, setFomoImprovedTimer, type FomoCountdown } from './fomoActions';
import { getFomoDataConfig } from './ownerFomoDiscounts';
import { discountTimerRef } from './setTimerPauseStatus';

interface Hook {
  hookName?: string;
  hookScreen?: string;
}

export const sendGaExp = (
  { time, value }: Partial<FomoDiscount>,
  { hookName = '', hookScreen = '' }: Hook,
): void =>
  trackEvent(EC.OWNER_DISCOUNT_V2, `fomo_expired_${time}s_${value}per`, {
    hook_name: hookName,
    hook_screen: hookScreen,
  });

/** A discount on packages that shrinks from stage to stage. It runs only on the page in front: nobody pays against the clock. */
export const FomoCountdownTimer = ({ isDarkTheme, ...hook }: Hook & { isDarkTheme?: boolean }) => {
  const { getState } = useStore<SellerState>();
  const dispatch = useSellerDispatch();
  const isFocused = useIsFocused();
  // The checkout lies over the page, which doesn’t notice. Who comes back to it from their bank pays at the same price.
  const isBuying = useSellerSelector(getIsBuying);
  return (
    <DiscountCountdown
      countdown={useSellerSelector(getFomoDataConfig)}
      isDarkTheme={isDarkTheme}
      isFocused={isFocused}
      isHeld={!isFocused || isBuying}
      onStageEnd={(stage, isLast) => {
        sendGaExp(stage as FomoDiscount, hook);
        // Earlier, the next answer of the back end would take a running countdown away.
        if (isLast) dispatch(setFomoImprovedTimer());
      }}
      read={() => getFomoDataConfig(getState())}
      refs={discountTimerRef}
      write={(change) => void dispatch(setFomoDiscountConfig(change as Partial<FomoCountdown>))}
    />
  );
};
