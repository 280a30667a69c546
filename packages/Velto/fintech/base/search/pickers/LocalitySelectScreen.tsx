/*
 * Lets the seeker pick the places of the search on results page 1. What is picked stays outside
 * the search until the button, or a pick that ends the screen, calls `done`; a change of city and
 * the removal of a place reach the store at once. Projects take a path of their own through
 * `openProject`, which either searches in them or opens their page. For somebody new, each change
 * of the picks also asks for a count, which the button then shows.
 */
import { historyOf } from '@tavreno/common/domain/places/createPlaceSlices';
import { initFetchTrendingProjects } from '@tavreno/common/domain/places/placeActions';
import { PlacePicker } from '@tavreno/common/domain/places/picker/PlacePicker';
import type { PickedProject } from '@tavreno/common/domain/places/picker/PlacePickerProps';
import { cityChangedText } from '@tavreno/common/domain/places/picker/placeTexts';
import { serviceKey, showPlotContent } from '@tavreno/common/domain/places/placeKinds';
import { isPlotSearch } from '@tavreno/common/domain/search/filters/filterSets';
import type { LocationEntity } from '@tavreno/common/domain/search/FilterParams';
import { sendScreenViewEvent } from '@tavreno/common/domain/search/sendScreenViewEvent';
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';
import { disableOnboardingProfiling } from '@tavreno/common/frame/state/common/commonActions';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { formatNumber } from '@tavreno/common/shared/format/shortNumbers';
import { showNewToast, TOAST_POSITIONS } from '@tavreno/common/ui/toasts/toastActions';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { FilterActions, getFilterCollectionListings, removeLocality } from '../filters/filterActions';
import { filtersOf } from '../filters/filterParams';
import { countedHomes } from '../filters/filterPropertyScreen';
import type { PickerRoutes } from './pickerRoutes';
import { searchIn, searchInCity } from './searchChoices';
import { useSearchedService } from './useSearchedService';

const ONBOARDING_SOURCE = 'onboarding_variant_A';
const DEALS = 'deals_filters';
const RADIUS = 500;
/**
 * One shared empty list: a fresh `[]` in the selector would be a new value on each run, and would
 * render the screen again for nothing.
 */
const NO_PLACES: readonly LocationEntity[] = [];

/** "See 1.2 K properties"; without a number until they are counted. */
const seeTitle = (total: number): string =>
  total < 0 ? 'See properties' : `See ${total > 999 ? formatNumber(total) : total} properties`;

/** Where in the city homes are searched. */
export const LocalitySelectScreen = ({ route }: { route: { params?: PickerRoutes['localitySelect'] } }) => {
  const { source = '', isModal = false } = route.params ?? {};
  const navigation = useSuiteNavigation();
  const dispatch = useDispatch();
  const store = useStore<SuiteState>();
  const service = useSearchedService();
  const city = useSuiteSelector(SelectedCitySelectors.getCurrentSelectedCity);
  const places = useSuiteSelector(({ filterParams }) => filtersOf(filterParams, 1).base ?? NO_PLACES);
  const history = useSuiteSelector(({ localityHistory }) => localityHistory);
  const total = useSuiteSelector(({ filterPropertyScreen }) => countedHomes(filterPropertyScreen));
  // Follows what the picker holds, and serves only the count. The search itself changes through
  // `choose`.
  const [picked, setPicked] = useState(places);
  const showsCount = source === ONBOARDING_SOURCE;
  const trendingIn = useSuiteSelector(({ trendingProjects }) => trendingProjects.cityUuid);
  const isPg = service.name === SERVICE_TYPE.PG_LC;

  const begin = useEffectEvent(() => {
    sendScreenViewEvent('locality_select_view');
    dispatch(trackEventAction('search', 'open_search', { service: service.name }));
    // Coordinates left in the filters are cleared on opening, before any place is picked.
    dispatch(FilterActions.changeLatLongRadius({ latitude: null, longitude: null, radius: RADIUS }));
  });
  useEffect(() => begin(), []);

  // Projects are wanted only for buying homes, neither commercial nor plots. Those already held
  // for this city aren't asked for again. As an effect event it reads the service of the latest
  // render, but a new service alone doesn't run it: only a new city does.
  const findProjects = useEffectEvent((cityUuid: string) => {
    const isWanted =
      service.name === SERVICE_TYPE.BUY_LC &&
      !service.isCommercial &&
      !showPlotContent(service.isPlotSelected);
    if (isWanted && trendingIn !== cityUuid) dispatch(initFetchTrendingProjects());
  });
  useEffect(() => {
    if (city.uuid) findProjects(city.uuid);
  }, [city.uuid]);

  const count = useEffectEvent((cityUuid: string | undefined, base: readonly LocationEntity[]) => {
    // The filters are read from the store at the time of the count, and the picks laid over them
    // in a copy. So the homes of the picks are counted while the search keeps its old places.
    const filters = { ...filtersOf(store.getState().filterParams, 1), city_uuid: cityUuid, base };
    dispatch(getFilterCollectionListings({ serpId: 1, filters }));
  });
  // The effect runs on opening too, so the button gets a number for the places that the search
  // began with.
  useEffect(() => {
    if (showsCount) count(city.uuid, picked);
  }, [showsCount, picked, city.uuid]);

  const showHomes = (): void => {
    if (isModal) navigation.goBack();
    else navigation.popTo('searchResults');
  };

  const choose = (chosen: readonly LocationEntity[], home = city): void => {
    // When the filters already search for plots, the flag is dropped, and `searchIn` doesn't set
    // the property types again. Without plots in the filters the flag stays as the service has it,
    // and `searchIn` may choose them.
    const hasPlots = isPlotSearch(filtersOf(store.getState().filterParams, 1));
    const isPlotSelected = service.isPlotSelected && !hasPlots;
    searchIn(chosen, { ...service, isPlotSelected }, home).forEach((action) => dispatch(action));
  };

  const done = (chosen: readonly LocationEntity[]): void => {
    choose(chosen);
    showHomes();
  };

  const openProject = ({ uuid, name, showSerp, otherCity }: PickedProject): void => {
    const type = SERVICE_TYPE.PROJECT_LC;
    // To rent, a project is a place to search in; to buy, its page opens unless `showSerp` asks
    // for results. For PG the page opens in either case.
    if (!isPg && (service.name === SERVICE_TYPE.RENT_LC || showSerp)) {
      if (otherCity) {
        // The city has to move first, because `searchInCity` empties the places: after `choose` it
        // would remove the project just chosen.
        searchInCity(otherCity, true).forEach((action) => dispatch(action));
        dispatch(showNewToast(cityChangedText(otherCity), TOAST_POSITIONS.TOP));
      }
      // `city` is still the old one in this render, so the new one is handed over. When
      // `otherCity` is undefined, the default of `choose` takes the current city.
      choose([{ uuid, label: name, type }], otherCity);
      navigation.popTo('searchResults');
      return;
    }
    // The page gets a number: the text "1234" becomes 1234. A uuid has to begin with digits for
    // this to work.
    const id = Number.parseInt(uuid, 10);
    const opened = {
      id,
      type,
      item: { name, id, type },
      source: 'locality_select',
      analyticsData: { source: 'search_suggestion' },
    };
    dispatch(disableOnboardingProfiling());
    // A modal gives way to the project's page, so it doesn't stay open beneath; otherwise the
    // picker remains to go back to.
    if (isModal) navigation.replace('dedicated', opened);
    else navigation.navigate('dedicated', opened);
  };

  return (
    <PlacePicker
      buttonTitle={showsCount ? seeTitle(total) : 'Search'}
      city={city}
      keepsAnswers={source === DEALS}
      onCityChange={(other) => searchInCity(other, true).forEach((action) => dispatch(action))}
      onCityPress={() => navigation.navigate('citySelect', { source: 'localitySelect' })}
      onDone={done}
      onPick={setPicked}
      onProject={openProject}
      onRemove={({ uuid }) => dispatch(removeLocality({ uuid }))}
      onTrack={(label) => dispatch(trackEventAction('search', 'add_suggestion', label))}
      picksOne={isPg}
      places={places}
      recent={historyOf(history, serviceKey(service)).filter(
        // Another app may have moved the search to another city.
        ({ city_uuid: home }) => !home || home === city.uuid,
      )}
      service={service}
    />
  );
};
