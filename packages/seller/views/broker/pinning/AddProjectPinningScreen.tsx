/*
 * Lets a broker pin a chosen project: a start date, a duration paid in pinnings, the homes with
 * area and price, and the contact for buyers. The project and its units live in the store, so
 * edits and error marks are dispatched there and come back as a prop, while date, duration and
 * contact are local to the form. Submitting first writes the errors into the units, then stops at
 * the first problem or sends the slot request. The result returns through a callback that opens a
 * status sheet, and closing that sheet after a success leaves the form.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type ScrollView } from 'react-native';
import { toTimestamp } from '@tavreno/common/shared/dates/buildDates';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { NPPinningSelector } from '../../packages/broker/npPinningDetails';
import { RENEWAL_IMAGES } from '../../shared/RENEWAL_IMAGES';
import { useBottomSheet } from '../../shared/sheets/BottomSheetManager';
import { StatusBottomSheet } from '../../shared/StatusBottomSheet';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { UserSelectors } from '../../shared/UserSelectors';
import { createNpPinningSlot, setSelectedProjectDetails, type PinningResult } from './pinningActions';
import { PRIMARY_CONTACT } from './pinningBodies';
import { PinningContact } from './PinningContact';
import { PINNING_DURATIONS, PINNING_TEXTS } from './PINNING_TEXTS';
import type { PinningProject } from './PinningProject';
import { changeUnits, unitsOf } from './pinningUnits';
import { PinningUnits } from './PinningUnits';
import { RecommendedProjectCard } from './RecommendedProjectCard';
import { RequiredLabel } from './RequiredLabel';
import { StartDatePicker } from './StartDatePicker';
import { Tag } from './Tag';
import { usePinningPackage } from './usePinningPackage';

const {
  ADD_NEW_PROJECT_PINNING,
  AREA_MISSING,
  PIN_THIS_PROJECT,
  PINNING_USED,
  PINNING_USED_FOR_DURATION,
  PRICE_MISSING,
  PROJECT_NAME_PLACEHOLDER,
  SELECT_DURATION,
  UNITS_MISSING,
} = PINNING_TEXTS;

/** With what is missing said at its place. */
const checked = (project: PinningProject): PinningProject =>
  changeUnits(project, (unit) => ({
    ...unit,
    error: unit.isSelected
      ? {
          area: unit.area ? undefined : AREA_MISSING,
          price: unit.updatedPrice ? undefined : PRICE_MISSING,
        }
      : {},
  }));

const PinningForm = ({ project }: { project: PinningProject }) => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const { showBottomSheet, hideBottomSheet } = useBottomSheet();
  const { slotsBalance } = usePinningPackage();
  const ownUuid = useSellerSelector(UserSelectors.getProfileUuid) ?? '';
  const [start, setStart] = useState(() => new Date());
  // What the chosen duration costs in pinnings. The tags and the submit button hold it against the
  // same balance: with 2 left, a duration costing 3 can't be picked, and with 0 left even this
  // first value of 1 disables the button.
  const [pinnings, setPinnings] = useState(1);
  // Starts as the broker's own uuid. As long as the two are equal, the pinning goes out with the
  // primary contact.
  const [contact, setContact] = useState(ownUuid);
  const [problem, setProblem] = useState('');
  const page = useRef<ScrollView>(null);
  // A ref, because the measured position is needed only when scrolling and must not cause a
  // render.
  const unitsTop = useRef(0);
  const units = unitsOf(project);

  // An edit clears the message in the footer at once, as it may no longer be true. The marks at
  // the units stay in the project until the next submit, unless the edit itself changes them.
  const change = (next: PinningProject): void => {
    setProblem('');
    dispatch(setSelectedProjectDetails(next));
  };

  // The way back hangs on the closing of the sheet, not on its button. It needs a success and this
  // screen still in front, so a broker who has gone elsewhere isn't pulled away. After a failure
  // the form stays as it was filled in, ready for another try.
  const tell = ({ header, subHeader, status }: PinningResult): void => {
    showBottomSheet({
      onClose: () => {
        if (status && navigation.isFocused()) navigation.popTo('BROKER_VISIBILITY_SLOT_DETAILS');
      },
      children: (
        <StatusBottomSheet
          headerText={header}
          onButtonPress={() => hideBottomSheet()}
          statusIcon={status ? COMMON_ICONS.verifiedGreenTick : RENEWAL_IMAGES.warning}
          subHeaderText={subHeader}
        />
      ),
    });
  };

  const submit = (): void => {
    // The dispatch shows the marks at the units, but the project prop of this render stays the old
    // one. The checks below therefore read next and not project.
    const next = checked(project);
    dispatch(setSelectedProjectDetails(next));
    const chosen = unitsOf(next).filter(({ isSelected }) => isSelected);
    // A project that has units needs at least one chosen. One without units passes here with an
    // empty choice, and its units section isn't shown either.
    if (units.length && !chosen.length) {
      page.current?.scrollTo({ y: unitsTop.current });
      return setProblem(UNITS_MISSING);
    }
    // The footer names one problem at a time, the first unit's, with area before price. A chosen
    // "2 BHK" lacking both gives "2 BHK: " and the text for the area; without an apartment type
    // the text stands alone. Units that aren't chosen carry no errors and can't block.
    const wrong = chosen.find(({ error }) => error.area || error.price);
    if (wrong) {
      const { apartmentType, error } = wrong;
      return setProblem([apartmentType, error.area ?? error.price].filter(Boolean).join(': '));
    }
    const isOwn = contact === ownUuid;
    // The days are looked up by what the duration costs, so each duration needs a pinningValue of
    // its own: with two alike, the first would win. The uuid of a contact is sent only when it
    // isn't the broker's own.
    dispatch(
      createNpPinningSlot({
        startDate: toTimestamp(start, true) / 1000,
        promotedDays: PINNING_DURATIONS.find(({ pinningValue }) => pinningValue === pinnings)?.days ?? 0,
        pocType: isOwn ? PRIMARY_CONTACT : 'secondary',
        subBrokerUuid: isOwn ? undefined : contact,
        fromRecommendedSection: project.isFromRecommendedSection,
        onSubmit: tell,
      }),
    );
  };

  return (
    <Screen
      contentStyle={styles.form}
      footer={
        <View style={styles.footer}>
          {problem !== '' && (
            <RoleText accessibilityRole="alert" tone="danger">
              {problem}
            </RoleText>
          )}
          <PrimaryButton
            disabled={pinnings > slotsBalance}
            onPress={submit}
            testID="pinProject"
            title={PIN_THIS_PROJECT}
          />
        </View>
      }
      scrollView={page}
      testID="pinningForm"
      title={ADD_NEW_PROJECT_PINNING}
    >
      <View>
        <RequiredLabel label={PROJECT_NAME_PLACEHOLDER} />
        <RoleText kind="heading" numberOfLines={1}>
          {project.propertyName}
        </RoleText>
      </View>
      <RecommendedProjectCard
        headerText={project.priceRange}
        imageSize={44}
        item={project}
        onPressExternalLink={() =>
          navigation.navigate('SELLER_WEBVIEW_SCREEN', {
            url: project.inventoryCanonicalUrl,
            useUrl: true,
            title: project.propertyName,
          })
        }
        testId="PROJECT_PREVIEW_ICON"
      />
      <StartDatePicker date={start} setStartDate={setStart} />
      <View style={styles.section}>
        <RequiredLabel label={SELECT_DURATION} />
        <View accessibilityRole="radiogroup" style={styles.tags}>
          {PINNING_DURATIONS.map(({ text, pinningValue, showSuggested, suggestedText }) => (
            <Tag
              key={text}
              disabled={pinningValue > slotsBalance}
              onPinningPressed={setPinnings}
              pinningValue={pinningValue}
              selectDuration={pinnings}
              showSuggested={showSuggested}
              suggestedText={suggestedText}
              text={text}
            />
          ))}
        </View>
        <RoleText tone="quiet">
          <RoleText>{PINNING_USED(pinnings)}</RoleText>
          {` ${PINNING_USED_FOR_DURATION}`}
        </RoleText>
      </View>
      {units.length > 0 && (
        <View
          onLayout={({ nativeEvent }) => {
            // Counted from the top of the parent. It can serve as the scroll offset as long as
            // this view is laid straight into the scrolled content, so wrapping it in another view
            // would break the jump.
            unitsTop.current = nativeEvent.layout.y;
          }}
        >
          <PinningUnits onChange={change} project={project} />
        </View>
      )}
      <PinningContact onChange={setContact} uuid={contact} />
    </Screen>
  );
};

/** For how long the chosen project stands first, with which homes, and whom buyers reach. */
export const AddProjectPinningScreen = () => {
  // The form is a component of its own, so it can count on a project and its hooks don't run
  // without one. If the project leaves the store, the form is unmounted and its date, duration and
  // contact are lost.
  const project = useSellerSelector(NPPinningSelector.getSelectedProjectDetails);
  return project ? <PinningForm project={project} /> : <Screen title={ADD_NEW_PROJECT_PINNING} />;
};

const styles = StyleSheet.create({
  form: { rowGap: 20, paddingHorizontal: 16, paddingTop: 12 },
  section: { rowGap: 12 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 4 },
  footer: { rowGap: 8, marginHorizontal: 16, marginVertical: 12 },
});
