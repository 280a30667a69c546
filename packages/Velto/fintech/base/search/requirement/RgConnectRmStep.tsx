/*
 * Fetches the saved call preferences and shows the form once they are there. Until then it draws a
 * screen with a spinner, or with a retry button after a failure. The preferences are held in local
 * state, while the languages go through the store and reach the form whenever they arrive, so a
 * slow or failed language list doesn't hold up this step.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getLanguage, getRMconnect } from './requirementActions';
import { readCallPreferences } from './requirementApi';
import { connectRMfilter } from './requirementFilters';
import { requirementGatheringConfig, type RmPreferences } from './requirementGatheringConfig';
import { RequirementSelectors } from './RequirementSelectors';
import { useStepNavigation } from './requirementStepRoutes';
import { RequirmentGatheringHeader } from './RequirmentGatheringHeader';
import { RgConnectRmForm } from './RgConnectRmForm';

const {
  initialState,
  stringConstants: { LOADING, SOMETHING_WENT_WRONG },
} = requirementGatheringConfig;

/** When and in which language to call. */
export const RgConnectRmStep = () => {
  const navigation = useStepNavigation();
  const dispatch = useDispatch();
  const { getState } = useStore<SuiteState>();
  const { languageData } = useSuiteSelector(RequirementSelectors.getLanguageData);
  const [record, setRecord] = useState<RmPreferences>();
  const [hasFailed, setFailed] = useState(false);

  const load = (): void => {
    // Reads the store at the time of the call, so a retry doesn't ask again for languages that
    // have come in the meantime. The request isn't awaited.
    if (!RequirementSelectors.getLanguageData(getState()).languageData.length) dispatch(getLanguage());
    // The answer is read field by field and laid over initialState before it becomes the record. A
    // rejected request sets hasFailed and leaves the record unset.
    createPromiseDispatch(getRMconnect, dispatch).then(
      (answer) => setRecord(connectRMfilter(initialState, readCallPreferences(answer))),
      () => setFailed(true),
    );
  };
  const loadAgain = (): void => {
    // Clearing the flag first brings the spinner back in place of the retry button while the new
    // request runs.
    setFailed(false);
    load();
  };
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  // The form copies connectRMData into its own state when it mounts, so it must not be drawn with
  // a provisional record.
  if (record) return <RgConnectRmForm connectRMData={record} languageData={languageData} />;
  return (
    <Screen
      header={
        <RequirmentGatheringHeader
          headerName="How may we call you?"
          note="2 of 2"
          onCross={() => backPress(navigation)}
        />
      }
    >
      {hasFailed ? (
        <TryAgain onPress={loadAgain} style={styles.failure} text={SOMETHING_WENT_WRONG} />
      ) : (
        <Loading style={styles.loading}>
          <ActivityIndicator color={COLORS.purple} size="large" />
          <RoleText tone="quiet">{LOADING}</RoleText>
        </Loading>
      )}
    </Screen>
  );
};

const styles = StyleSheet.create({
  loading: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  failure: { margin: 16 },
});
