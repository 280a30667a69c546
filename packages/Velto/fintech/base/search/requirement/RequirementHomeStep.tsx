/*
 * Shows the first of two pages of the requirement: service, city, localities and filters, read
 * from and written to the shared form. Saving checks the form, marks and scrolls to what is
 * missing, or else posts it and moves on to requirementCall. The last saved form is remembered, so
 * that leaving with changes can be met with a question.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCityLists } from '@tavreno/common/domain/cities/picker/useCityLists';
import { shortName } from '@tavreno/common/domain/places/picker/placeTexts';
import { renderTitle, rendertMandatoryTitle } from '@tavreno/common/domain/requirement/requirementTitles';
import { Toggle } from '@tavreno/common/domain/search/filters/Toggle';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { BuyAdvanceFilter } from './BuyAdvanceFilter';
import { postRGData } from './requirementActions';
import { faultsOf, missingText } from './requirementFaults';
import { REQUIREMENT_SERVICES } from './requirementFilters';
import { RequirementSelectors } from './RequirementSelectors';
import { useStepNavigation } from './requirementStepRoutes';
import { useRequirementGath } from './RequirmentGatheringContext';
import { RequirmentGatheringHeader } from './RequirmentGatheringHeader';
import { SaveButton } from './SaveButton';
import { useLeaving } from './useLeaving';
import { useRequirementCity } from './useRequirementCity';

interface PlaceRowProps {
  /**
   * Comes ready made, so that a row can carry the mark of a missing answer in its title.
   */
  title: ReactNode;
  /** What is chosen. */
  text: string;
  hint: string;
  onPress: () => void;
  testID: string;
}

/**
 * An empty text means nothing is chosen: the hint takes its place, in the quiet tone.
 */
const PlaceRow = ({ title, text, hint, onPress, testID }: PlaceRowProps) => {
  const { line, quiet } = useRoles();
  return (
    <View style={styles.block}>
      {title}
      <PressArea onPress={onPress} style={[styles.row, { borderColor: line }]} testID={testID}>
        <RoleText numberOfLines={2} style={styles.text} tone={text ? 'text' : 'quiet'}>
          {text || hint}
        </RoleText>
        <ChevronRight color={quiet} size={18} />
      </PressArea>
    </View>
  );
};

/** What home somebody looks for. */
export const RequirementHomeStep = () => {
  const navigation = useStepNavigation();
  const dispatch = useDispatch();
  const { state, setState, validationState, setValidationState } = useRequirementGath();
  const { isRequirementData } = useSuiteSelector(RequirementSelectors.getRequirmentGatheringData);
  const city = useRequirementCity();
  // Starts as the present form if a requirement was saved before, and as undefined if not, so a
  // form never saved counts as changed from the outset.
  const [saved, setSaved] = useState(isRequirementData ? state : undefined);
  const [isSaving, setSaving] = useState(false);
  const scroller = useRef<ScrollView>(null);
  // A ref and not state, because the measured place is needed only when saving fails its check and
  // shouldn't cause a render.
  const panelTop = useRef(0);
  const { serviceName, base = [] } = state;
  useCityLists({ name: serviceName });
  // Compares by identity, not field by field: a new form object counts as a change even if its
  // values are equal. The header's cross and the screen's own way back both use goBack, so neither
  // goes round the question.
  const { goBack, question } = useLeaving(state !== saved, () => backPress(navigation));

  const save = async (): Promise<void> => {
    const faults = faultsOf(state);
    const missing = missingText(faults);
    // Set before the check and also when nothing is missing, so that marks from an earlier try
    // vanish.
    setValidationState(faults);
    if (missing) {
      // The place rows come before the filters, so a missing city or locality wins when filters
      // are missing too, and the page scrolls to the top. With only filters missing it scrolls to
      // the panel's measured top.
      const isPlace = faults.cityValidation || faults.localityValidation;
      scroller.current?.scrollTo({ y: isPlace ? 0 : panelTop.current });
      dispatch(showNewToast(missing));
      return;
    }
    // Disables the button while the request runs, so that a second press doesn't post the same
    // form again.
    setSaving(true);
    try {
      await createPromiseDispatch(postRGData, dispatch, { ...state });
      // This is the form as it was when the button was pressed. Changes made while the request ran
      // give a different object, so they still count as unsaved. A failed request skips this line
      // and leaves the form unsaved.
      setSaved(state);
      // Somebody may have left the page while the request ran; then the form is saved, but they
      // aren't pulled on to the next step.
      if (navigation.isFocused()) navigation.navigate('requirementCall');
    } catch (error) {
      // A dropped request stays silent; only a real failure gets a message.
      if (!(error instanceof RequestDropped))
        dispatch(showNewToast('We couldn’t save your requirement. Please try again.'));
    }
    // Reached after success and failure alike, as the catch throws nothing on. This page stays in
    // the stack under the next step, so without it the button would still be disabled on coming
    // back.
    setSaving(false);
  };

  // Choosing a service tells the form only its name, and the form's setState begins the rest anew.
  // The localities row leads to the city list while no city is known; picking one there goes on to
  // the localities by itself. Localities show as short names joined by commas, and an empty list
  // gives an empty text, hence the hint.
  return (
    <>
      <Screen
        contentStyle={styles.page}
        footer={
          <SaveButton
            buttonText={isSaving ? 'Saving…' : 'Save and continue'}
            ctaStyle={styles.button}
            disabled={isSaving}
            onChange={() => void save()}
            testID="requirementSave"
          />
        }
        header={<RequirmentGatheringHeader headerName="My requirement" note="1 of 2" onCross={goBack} />}
        onBack={goBack}
        scrollView={scroller}
        testID="requirementHome"
      >
        <View style={styles.block}>
          {renderTitle('I want to')}
          <View aria-label="I want to" role="radiogroup" style={styles.services}>
            {Object.entries(REQUIREMENT_SERVICES).map(([name, { label }]) => (
              <Toggle
                key={name}
                isChosen={name === serviceName}
                label={label}
                onPress={() => setState({ serviceName: name })}
                style={styles.service}
                testID={`requirement_${name}`}
                type="radio"
              />
            ))}
          </View>
        </View>
        <PlaceRow
          hint="Choose a city"
          onPress={() => navigation.navigate('requirementCity')}
          testID="requirementCity"
          text={city.name ?? ''}
          title={rendertMandatoryTitle('City', validationState.cityValidation)}
        />
        <PlaceRow
          hint="Choose up to five"
          onPress={() => navigation.navigate(city.uuid ? 'requirementPlaces' : 'requirementCity')}
          testID="requirementPlaces"
          text={base.map(shortName).join(', ')}
          title={rendertMandatoryTitle('Localities', validationState.localityValidation)}
        />
        <View
          onLayout={({ nativeEvent }) => {
            // Measured again at each layout, so the value keeps up when a row above grows, for
            // instance when the localities need a second line.
            panelTop.current = nativeEvent.layout.y;
          }}
        >
          <BuyAdvanceFilter />
        </View>
      </Screen>
      {question}
    </>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.white },
  block: { marginTop: 24, marginHorizontal: 24, gap: 12 },
  services: { flexDirection: 'row', gap: 8 },
  service: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
  },
  text: { flex: 1 },
  button: { marginHorizontal: 24, marginVertical: 12 },
});
