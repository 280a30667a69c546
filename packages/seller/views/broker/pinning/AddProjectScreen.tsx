/*
 * Collects the details of a project and sends them as a request. Name, developer, city and
 * locality are required; type, area, price and RERA id are not. Values sit in local state, and the
 * errors are worked out from them on each render once sending has been tried. A complete form is
 * sent as one awaited request: success opens a sheet whose closing leads back, while a failure
 * shows a toast and keeps what was typed.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SQ_FT } from '@tavreno/common/domain/listings/areaUnits';
import { RequestDropped } from '@tavreno/common/frame/network/requestEpic';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { getNpPinningPropertyTypes } from '../../listings/photos/propertyLabels';
import { useBottomSheet } from '../../shared/sheets/BottomSheetManager';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UnderlinedInput } from '../../UploadProperty/fields/inputs/UnderlinedInput';
import { AmountInput } from './AmountInput';
import { getPinningPlace } from './getPinningPlace';
import { requestNewProject } from './pinningActions';
import { PinningLocationPickers } from './PinningLocationPickers';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import { RequiredLabel } from './RequiredLabel';
import { Tag } from './Tag';

const {
  ADD_NEW_PROJECT,
  ADD_NEW_PROJECT_TEXT,
  AREA,
  DEVELOPER_NAME,
  FIELD_MISSING,
  OPTIONAL,
  PRICE,
  PROJECT_NAME_PLACEHOLDER,
  PROPERTY_TYPE,
  RERA_ID,
  REQUEST_FAILED,
  REQUEST_SENT,
  REQUEST_SENT_TEXT,
  SEND_REQUEST,
} = PINNING_TEXTS;

/**
 * An empty name counts as missing. Choosing a city puts this in place of the locality, so a
 * locality of the former city can't be sent with the new one.
 */
const NOWHERE = { uuid: '', name: '' };

/** Asks for a project that the search doesn’t know. */
export const AddProjectScreen = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { showBottomSheet, hideBottomSheet } = useBottomSheet();
  const around = useSellerSelector(getPinningPlace);
  // The place from the store is only the starting value. Later changes there don't reach the form,
  // and choices made here aren't written back.
  const [place, setPlace] = useState({ city: around.city, locality: around.locality });
  const [texts, setTexts] = useState({ projectName: '', developerName: '', reraId: '', projectType: '' });
  // Zero stands for not given, and such an amount is left out of the request.
  const [amounts, setAmounts] = useState({ areaValue: 0, priceValue: 0 });
  // Turned on by the first try to send and never off again, so an untouched form shows no errors,
  // and afterwards each one goes as soon as its field is filled.
  const [isChecked, setChecked] = useState(false);
  const [isBusy, setBusy] = useState(false);
  const page = useRef<ScrollView>(null);

  // The inputs show the text as typed, while checks and request use the trimmed one. A name of
  // spaces alone becomes empty and counts as missing.
  const [projectName, developerName] = [texts.projectName.trim(), texts.developerName.trim()];
  const missing = (value: string): string | undefined => (isChecked && !value ? FIELD_MISSING : undefined);
  // Makes the change handler for one field, for the inputs and the type tags alike. It builds on
  // the latest state, so two changes before the next render don't undo each other.
  const write = (field: keyof typeof texts) => (text: string) =>
    setTexts((known) => ({ ...known, [field]: text }));

  // Goes back when the sheet has closed, and only if this screen is still in front; otherwise it
  // would take away a page the broker has opened since.
  const thank = (): void => {
    showBottomSheet({
      onClose: () => {
        if (navigation.isFocused()) navigation.goBack();
      },
      children: (
        <StatusBottomSheet
          headerText={REQUEST_SENT}
          onButtonPress={() => hideBottomSheet()}
          statusIcon={COMMON_ICONS.verifiedGreenTick}
          subHeaderText={REQUEST_SENT_TEXT}
        />
      ),
    });
  };

  const send = async (): Promise<void> => {
    // Comes before the check, so that a form which isn't sent shows its errors.
    setChecked(true);
    const [city, locality] = [place.city.name, place.locality.name];
    // What must be there stands at the top.
    if (![projectName, developerName, city, locality].every(Boolean)) return page.current?.scrollTo({ y: 0 });
    const { areaValue, priceValue } = amounts;
    // The trimmed names must follow the spread, or the typed ones would win. Spreading false adds
    // nothing: an area of 1200 with a price of 0 sends areaValue 1200 and its unit, but no
    // priceValue. The RERA id and the type go along even when empty.
    const form = {
      ...texts,
      projectName,
      developerName,
      city,
      locality,
      ...(areaValue > 0 && { areaValue, areaUnit: SQ_FT }),
      ...(priceValue > 0 && { priceValue }),
    };
    setBusy(true);
    try {
      // Turns the action's outcome into a promise, so the sheet opens only after a success and a
      // failure lands in the catch.
      await createPromiseDispatch(requestNewProject, dispatch, { form });
      thank();
    } catch (error) {
      // A dropped request ends without a toast. For other errors the toast is the one sign of
      // failure, since the form stays open with its values.
      if (!(error instanceof RequestDropped)) dispatch(showNewToast(REQUEST_FAILED));
    } finally {
      // Runs after success, failure and a dropped request alike; without it the button would stay
      // busy.
      setBusy(false);
    }
  };

  return (
    <Screen
      contentStyle={styles.form}
      footer={
        <PrimaryButton
          isBusy={isBusy}
          onPress={() => void send()}
          style={styles.button}
          testID="requestProject"
          title={SEND_REQUEST}
        />
      }
      scrollView={page}
      testID="addProjectForm"
      title={ADD_NEW_PROJECT}
    >
      <RoleText tone="quiet">{ADD_NEW_PROJECT_TEXT}</RoleText>
      <UnderlinedInput
        error={missing(projectName)}
        floatingPlaceholder={`${PROJECT_NAME_PLACEHOLDER} *`}
        onChangeText={write('projectName')}
        testID="newProjectName"
        value={texts.projectName}
      />
      <UnderlinedInput
        error={missing(developerName)}
        floatingPlaceholder={`${DEVELOPER_NAME} *`}
        onChangeText={write('developerName')}
        testID="newProjectDeveloper"
        value={texts.developerName}
      />
      <PinningLocationPickers
        {...place}
        errors={{ city: missing(place.city.name), locality: missing(place.locality.name) }}
        onCitySelected={(city) => setPlace({ city, locality: NOWHERE })}
        onLocalitySelected={(locality) => setPlace((known) => ({ ...known, locality }))}
      />
      <RoleText kind="heading">{OPTIONAL}</RoleText>
      <RequiredLabel label={PROPERTY_TYPE} required={false} />
      <ScrollView contentContainerStyle={styles.types} horizontal showsHorizontalScrollIndicator={false}>
        {getNpPinningPropertyTypes().map((type) => (
          <Tag
            key={type}
            onPinningPressed={write('projectType')}
            pinningValue={type}
            selectDuration={texts.projectType}
            text={type}
          />
        ))}
      </ScrollView>
      <View style={styles.pair}>
        <AmountInput
          label={AREA}
          onChange={(areaValue) => setAmounts((known) => ({ ...known, areaValue }))}
          style={styles.field}
          testID="newProjectArea"
          unit={<RoleText style={styles.unit}>{SQ_FT}</RoleText>}
          value={amounts.areaValue}
        />
        <AmountInput
          label={PRICE}
          onChange={(priceValue) => setAmounts((known) => ({ ...known, priceValue }))}
          style={styles.field}
          testID="newProjectPrice"
          value={amounts.priceValue}
        />
      </View>
      <UnderlinedInput
        floatingPlaceholder={RERA_ID}
        onChangeText={write('reraId')}
        testID="newProjectRera"
        value={texts.reraId}
      />
    </Screen>
  );
};

/**
 * Area and price share their row equally: on a screen 360 wide, the form's padding leaves 328, the
 * gap takes 16, and each field gets 156.
 */
const styles = StyleSheet.create({
  form: { rowGap: 8, paddingHorizontal: 16, paddingTop: 8 },
  types: { columnGap: 8 },
  pair: { flexDirection: 'row', columnGap: 16 },
  field: { flex: 1 },
  unit: { alignSelf: 'center' },
  button: { marginHorizontal: 16, marginVertical: 12 },
});
