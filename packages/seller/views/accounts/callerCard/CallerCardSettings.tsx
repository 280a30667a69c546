/*
 * Shows either a line that the caller card is on or the card that offers it, depending on the
 * grant in the store. An answer given here is dispatched, and the changed state then swaps one for
 * the other.
 */
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { isCallerCardGranted, setUserDataForChorvelr } from './callerCard';
import { ChorvelPermissionCard } from './ChorvelPermissionCard';

/** Among a broker’s settings: whether the phone tells which lead is calling. */
export const CallerCardSettings = () => {
  const dispatch = useSellerDispatch();
  // Undefined until the phone has answered, which shows the offer just as a refusal does.
  const isGranted = useSellerSelector(isCallerCardGranted);
  return (
    <Card title={SELLER_CONSTANTS.SETTINGS}>
      {isGranted ? (
        <RoleText testID="callerCardOn">{SELLER_CONSTANTS.CALLER_CARD_ON}</RoleText>
      ) : (
        <ChorvelPermissionCard
          setUserDataForChorvelr={(granted) => dispatch(setUserDataForChorvelr(granted))}
        />
      )}
    </Card>
  );
};
