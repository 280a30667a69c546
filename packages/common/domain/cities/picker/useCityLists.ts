import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useStore } from 'react-redux';
import type { SearchedService } from '../../places/placeActions';
import { serviceKey } from '../../places/placeKinds';
import type { PlaceState } from '../../places/PlaceOptions';
import { fetchCityList } from '../cityActions';
import { citiesOf } from '../cityRecords';

/** Sees to it that the cities of a service are known, or will be. */
export const useCityLists = (service: SearchedService): void => {
  const dispatch = useDispatch();
  const store = useStore<PlaceState>();
  const load = useEffectEvent(() => {
    if (!citiesOf(store.getState().citySelect, serviceKey(service)).length) dispatch(fetchCityList());
  });
  useEffect(() => load(), []);
};
