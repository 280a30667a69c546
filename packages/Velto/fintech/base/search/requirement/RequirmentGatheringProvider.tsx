/*
 * Loads the saved requirement, shows a loading or failed screen until it is in the store, and then
 * hands an editable copy to the children through a context. The store gives the starting values,
 * while edits live in the component state of FormState. A filter change runs through
 * onFilterHandler into setState, which merges it or, for another service, builds a new form. The
 * applied filters are held beside the form, so both have to be set together.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { setRequirmentGatheringInfo } from '@tavreno/common/domain/places/requirmentGathering';
import { getAppliedFiltersList } from '@tavreno/common/domain/search/filters/rangeHandlers';
import { freshFilters, getFilterConfig } from '@tavreno/common/domain/search/getFilterConfig';
import { handlerCombinedFilterState } from '@tavreno/common/domain/search/handlerCombinedFilterState';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { fetchPgBrandsData } from '../filters/pgBrands';
import { manageRgData } from './requirementActions';
import { faultsLeft, NO_FAULTS } from './requirementFaults';
import { filterParamsToPopulate, type Requirement } from './requirementFilters';
import { requirementGatheringConfig } from './requirementGatheringConfig';
import { RequirementSelectors } from './RequirementSelectors';
import { RequirmentGatheringContext, type RequirementForm } from './RequirmentGatheringContext';
import { RequirmentGatheringHeader } from './RequirmentGatheringHeader';

const constantsOf = ({ serviceName }: Requirement) => getFilterConfig(serviceName).constants;
/**
 * The constants depend on the service, so they are looked up from the same filters that the list
 * is made of.
 */
const chipsOf = (filters: Requirement) => getAppliedFiltersList(filters, constantsOf(filters));

const FormState = ({ start, children }: { start: Requirement; children: ReactNode }) => {
  const dispatch = useDispatch();
  const [begun, setBegun] = useState(start);
  const [state, setForm] = useState(start);
  const [appliedFilters, setApplied] = useState(() => chipsOf(start));
  const [validationState, setValidationState] = useState(NO_FAULTS);
  // A new start object refills the form during this render, before the children are drawn with the
  // old one. Without setBegun the condition would stay true and the render would repeat.
  if (begun !== start) {
    setBegun(start);
    setForm(start);
    setApplied(chipsOf(start));
  }

  // Without a service, or with the current one, told is merged over the last state, and leaving
  // out applied keeps the applied filters as they are.
  const setState: RequirementForm['setState'] = (told, applied = {}) => {
    const { serviceName } = told;
    if (serviceName === undefined || serviceName === state.serviceName) {
      setForm((last) => ({ ...last, ...told }));
      if (!isEmpty(applied)) setApplied(applied);
      return;
    }
    // From buy to rent the place is taken over, but picks such as property and apartment begin
    // anew.
    const { filterData } = filterParamsToPopulate(freshFilters(serviceName), state, true);
    const { city_uuid, base } = filterData;
    // The order decides: whatsApp is true unless a later part says otherwise, told wins over the
    // fresh filters, and the place comes last so that told can't replace it.
    const next = { whatsApp: true, ...filterData, ...told, city_uuid, base };
    setForm(next);
    setApplied(chipsOf(next));
    // Faults found in the old service's form say nothing about the new one.
    setValidationState(NO_FAULTS);
    dispatch(setRequirmentGatheringInfo({ service: { name: serviceName } }));
  };

  const onFilterHandler: RequirementForm['onFilterHandler'] = (change) => {
    const next = handlerCombinedFilterState(change, state, appliedFilters, constantsOf(state));
    setState(next.filterConfig, next.appliedFiltersConfig);
  };

  return (
    <RequirmentGatheringContext
      value={{
        state,
        setState,
        appliedFilters,
        onFilterHandler,
        validationState: faultsLeft(validationState, state),
        setValidationState,
      }}
    >
      {children}
    </RequirmentGatheringContext>
  );
};

/** Holds what somebody tells of the home they look for. What is in it waits until the saved requirement has come. */
export const RequirmentGatheringProvider = ({ children }: { children: ReactNode }) => {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { requiredFiltersData } = useSuiteSelector(RequirementSelectors.getRequiredFilterData);
  const hasFailed = useSuiteSelector(({ requirmentGathering }) => requirmentGathering.hasFailed);
  const hasBrands = useSuiteSelector(({ homepageBrands }) => homepageBrands.length > 0);
  const load = () => dispatch(manageRgData());
  // As an effect event it can read hasBrands while the effect keeps an empty dependency list and
  // runs on mounting.
  const begin = useEffectEvent(() => {
    load();
    if (!hasBrands) dispatch(fetchPgBrandsData());
  });
  useEffect(() => begin(), []);

  // An empty object counts as not loaded, too. FormState copies its start when it mounts, so it
  // has to wait for a filled one. After a failure, load itself is handed to the screen as the way
  // to retry.
  if (!requiredFiltersData || isEmpty(requiredFiltersData))
    return (
      <Screen
        failed={hasFailed && load}
        header={
          <RequirmentGatheringHeader headerName="My requirement" onCross={() => backPress(navigation)} />
        }
        loading={
          <Loading style={styles.loading}>
            <ActivityIndicator color={COLORS.purple} size="large" />
            <RoleText tone="quiet">{requirementGatheringConfig.stringConstants.LOADING}</RoleText>
          </Loading>
        }
      />
    );
  return <FormState start={requiredFiltersData}>{children}</FormState>;
};

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
});
