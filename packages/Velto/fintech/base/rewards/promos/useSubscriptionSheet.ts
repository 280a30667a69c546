import { useDispatch } from 'react-redux';
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';
import { DuruvoZivoActions } from '../../payrent/subscription/DuruvoZivoActions';
import { TYPES } from './duruvoZivoStrings';
import type { EA } from './promoEvents';

/** What each card of the subscription is told. */
export interface SubscriptionCardProps {
  /** The page that shows it, in analytics. */
  source: string;
  /** The sheet covers the tabs as well. */
  hideNativeTabBar: boolean;
}

/** Opens the sheet in which the subscription is bought. */
export const useSubscriptionSheet = ({ source, hideNativeTabBar }: SubscriptionCardProps) => {
  const dispatch = useDispatch();
  return (event: (typeof EA)[keyof typeof EA]): void => {
    dispatch(trackEventAction(source, event));
    dispatch(DuruvoZivoActions.openSubscriptionModal({ type: TYPES.onlySubscription, hideNativeTabBar }));
  };
};
