/*
 * Edits a local copy of the saved call preferences and posts it as a whole. The pickers and the
 * phone field report partial changes through tell, which merges them into the record; save checks
 * the record, sends it and moves progress from open to saving and then to saved, or back to open
 * after a failure. The saved state swaps the form for a notice whose exits leave the whole flow.
 * Until then, going back passes through useLeaving, which is told whether the record differs from
 * what was saved.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { renderTitle } from '@tavreno/common/domain/requirement/requirementTitles';
import { RgOptionList } from '@tavreno/common/domain/search/filters/RgOptionList';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FormInput } from '@tavreno/common/ui/fields/FormInput';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { postRMconnect } from './requirementActions';
import { requirementGatheringConfig, type Language, type RmPreferences } from './requirementGatheringConfig';
import { useStepNavigation } from './requirementStepRoutes';
import { RequirmentGatheringHeader } from './RequirmentGatheringHeader';
import { RgLanguageSelection } from './RgLanguageSelection';
import { RgTimeSelection } from './RgTimeSelection';
import { SaveButton } from './SaveButton';
import { useLeaving } from './useLeaving';

interface RgConnectRmFormProps {
  languageData: readonly Language[];
  /** What was saved. */
  connectRMData: RmPreferences;
}

const {
  constants: { day },
  stringConstants: { PREFERRED_DAYS },
} = requirementGatheringConfig;

export const RgConnectRmForm = ({ languageData, connectRMData }: RgConnectRmFormProps) => {
  const navigation = useStepNavigation();
  const dispatch = useDispatch();
  const [record, setRecord] = useState(connectRMData);
  // Set by a save without a time. The time picker's mark also depends on the record, so it goes
  // away as soon as a time is chosen, without another save.
  const [isIncomplete, setIncomplete] = useState(false);
  const [progress, setProgress] = useState<'open' | 'saving' | 'saved'>('open');
  const phone = useRef<FieldControl>(null);
  // Merges over the latest record rather than the one of this render, so two reports in a row,
  // such as the time picker's first one and a press, don't undo each other.
  const tell = (told: Partial<RmPreferences>): void => setRecord((last) => ({ ...last, ...told }));

  // Compared as text, because the pickers hand over new lists: equal content in another list
  // object is no change, but another order of the same entries is.
  const hasChanges = JSON.stringify(record) !== JSON.stringify(connectRMData);
  const { goBack, question } = useLeaving(hasChanges, () => backPress(navigation));
  // Goes back in the parent navigator, so it leaves all the steps, whereas goBack leaves this
  // step.
  const leaveFlow = (): void => backPress(navigation.getParent());

  // Failures of the request are caught inside, which is why the button can drop the promise with
  // void.
  const save = async (): Promise<void> => {
    const isTimeless = !record.preferredTimes.length;
    setIncomplete(isTimeless);
    // The phone number is optional, so an empty one passes unchecked. The check runs before the
    // return below, so a missing time and a wrong number are both pointed out by the same press.
    // Without a mounted field the result is undefined, which counts as not right.
    const isPhoneRight = !record.alternateNumber || phone.current?.checkValidation();
    if (isTimeless) dispatch(showNewToast('Please choose a time for a call'));
    if (isTimeless || !isPhoneRight) return;
    setProgress('saving');
    try {
      await createPromiseDispatch(postRMconnect, dispatch, record);
      setProgress('saved');
    } catch (error) {
      // The record is untouched, so opening the form again lets the same input be sent once more.
      setProgress('open');
      // A dropped request puts the form back without a message; other failures are told in a
      // toast.
      if (!(error instanceof RequestDropped))
        dispatch(showNewToast('We couldn’t save this. Please try again.'));
    }
  };

  // This return has to stay below the hooks, which must run in the same order on every render.
  // Both the header's button and the system's back leave the flow here, since there is nothing
  // left to edit.
  if (progress === 'saved')
    return (
      <Screen
        header={<RequirmentGatheringHeader headerName="My requirement" onCross={leaveFlow} />}
        onBack={leaveFlow}
      >
        <View style={styles.done}>
          <Notice
            buttonTitle="Done"
            onPress={leaveFlow}
            testID="requirementDone"
            text="We look for homes that fit, and call you when it suits you. You can change it at any time."
            title="Your requirement is saved"
          />
        </View>
      </Screen>
    );
  // The time picker below gets the stored times and not the record's, because it holds its own
  // selection after mounting; the other fields are drawn from the record.
  const isSaving = progress === 'saving';
  return (
    <>
      <Screen
        contentStyle={styles.page}
        footer={
          <SaveButton
            buttonText={isSaving ? 'Saving…' : 'Save'}
            ctaStyle={styles.button}
            disabled={isSaving}
            onChange={() => void save()}
            testID="callPreferencesSave"
          />
        }
        header={
          <RequirmentGatheringHeader headerName="How may we call you?" note="2 of 2" onCross={goBack} />
        }
        onBack={goBack}
        testID="requirementCall"
      >
        <RgLanguageSelection
          languageData={languageData}
          selectedLanguage={record.language}
          setLanguage={(language) => tell({ language })}
        />
        <RgTimeSelection
          onChange={(preferredTimes) => tell({ preferredTimes })}
          preferredTimes={connectRMData.preferredTimes}
          validate={isIncomplete && !record.preferredTimes.length}
        />
        <View>
          <View style={styles.title}>{renderTitle(PREFERRED_DAYS)}</View>
          <RgOptionList
            column={4}
            data={day}
            label={PREFERRED_DAYS}
            onChange={(preferredDays) => tell({ preferredDays })}
            storeData={record.preferredDays}
          />
        </View>
        <View style={styles.title}>
          <FormInput
            ref={phone}
            disableCountryCodeSelection
            editable={!isSaving}
            errorText="Enter a valid phone number"
            onChangeText={(alternateNumber) => tell({ alternateNumber })}
            placeholder="Another phone number (optional)"
            resourceId="alternateNumber"
            restrictInfiniteNumber
            type="tel"
            value={record.alternateNumber}
          />
        </View>
      </Screen>
      {question}
    </>
  );
};

const styles = StyleSheet.create({
  page: { gap: 28, paddingTop: 20, backgroundColor: COLORS.white },
  title: { marginHorizontal: 16 },
  button: { marginHorizontal: 16, marginVertical: 12 },
  done: { flexGrow: 1, justifyContent: 'center' },
});
