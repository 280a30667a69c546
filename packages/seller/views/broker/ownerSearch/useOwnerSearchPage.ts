import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { setBrokerOwnerFilterData } from '../brokerOwnerActions';

/** For each page of the owner search, its pickers included: while one is in front, places are picked for the search. */
export const useOwnerSearchPage = (): void => {
  const dispatch = useSellerDispatch();
  const navigation = useNavigation();
  const tell = useCallback(
    (isBrokerSubscriptionActive: boolean) => {
      dispatch(setBrokerOwnerFilterData({ isBrokerSubscriptionActive }));
    },
    [dispatch],
  );
  useFocusEffect(
    useCallback(() => {
      tell(true);
      return () => tell(false);
    }, [tell]),
  );
  // A page that opens has told so before the one beneath it says that it is left.
  useEffect(() => navigation.addListener('focus', () => tell(true)), [navigation, tell]);
};
