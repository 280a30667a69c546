/*
 * Joins what the store knows of contacted homes with the homes themselves, and shows the matches
 * as a carousel. While there are none, it asks for them whenever the screen gains focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { fetchContactedProperties } from '../../../search/filters/seekerActions';
import { useContactedHomes } from '../../../search/saved/useContactedHomes';
import { getContactedData } from './contactedHomes';
import { HomeCarousel } from './HomeCarousel';

/** The homes whose sellers the buyer has contacted. */
export const TpContactedCarousel = () => {
  const dispatch = useSuiteDispatch();
  const contacted = useSuiteSelector(({ contactedProperties }) => contactedProperties);
  const { homes } = useContactedHomes();
  // Rented homes come first, then those for sale. A contacted home that isn't among `homes`, or is
  // inactive, is left out.
  const shown = [SERVICE_TYPE.RENT_LC, SERVICE_TYPE.BUY_LC].flatMap((service) =>
    getContactedData(service, contacted, homes),
  );
  // A boolean keeps the effect below steady: it runs anew when the row empties or fills, not with
  // each new array.
  const isEmpty = shown.length === 0;
  useFocusEffect(
    useCallback(() => {
      // Somebody may have contacted them on another phone.
      if (isEmpty)
        dispatch(fetchContactedProperties({ apiFetch: true, requestedService: SERVICE_TYPE.RENT_LC }));
    }, [dispatch, isEmpty]),
  );
  return <HomeCarousel homes={shown} testID="tpContactedHomes" />;
};
