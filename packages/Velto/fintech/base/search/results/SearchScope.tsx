/*
 * Shows the service, the city and the places of the current search as three buttons. The service
 * is picked in a bottom sheet on this screen, while city and places open their own pickers by
 * navigation. The chosen service isn't stored here: it is worked out at each render from the
 * filters and the store, and a pick is dispatched as switchService.
 */
import type { FilterParams } from '@tavreno/common/domain/search/FilterParams';
import { switchService } from '@tavreno/common/domain/search/searchActions';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { ChipRow } from '@tavreno/common/ui/choices/Chip';
import { BottomModal, type BottomModalHandle } from '@tavreno/common/ui/sheets/BottomModal';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SelectedCitySelectors } from '../../shared/selectors/SelectedCitySelectors';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { isSameService, SERVICES } from './SERVICES';

/** "Baner +2" */
export const placesText = ({ base = [] }: FilterParams): string => {
  // Places added by default weren't chosen by anybody, so they are neither named nor counted:
  // Baner, Wakad and one default place give "Baner +1".
  const labels = base.filter(({ addedByDefault }) => !addedByDefault).map(({ label }) => label);
  // The empty text is a signal to the callers, which put their own words in its place: 'All
  // localities' here and 'Homes' on a results page on top.
  if (!labels.length) return '';
  // A first place without a label still has to be visible, so it gets a general name; the number
  // counts the others, hence the minus 1.
  return (labels[0] || 'Chosen place') + (labels.length > 1 ? ` +${labels.length - 1}` : '');
};

interface ScopeProps {
  text: string;
  label: string;
  onPress: () => void;
  testID: string;
}

const Scope = ({ text, label, onPress, testID }: ScopeProps) => (
  <PressArea
    accessibilityLabel={`${label}: ${text}`}
    hitSlop={{ top: 6, bottom: 6 }}
    onPress={onPress}
    style={styles.scope}
    testID={testID}
  >
    <BaseText look={styles.text} numberOfLines={1}>
      {text}
    </BaseText>
    <ChevronDown color={COLORS.purple} size={14} />
  </PressArea>
);

/** What is searched, and where. Each part opens its picker. */
export const SearchScope = ({ filters }: { filters: FilterParams }) => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  const city = useSuiteSelector(SelectedCitySelectors.getCurrentSelectedCityName);
  const sheet = useRef<BottomModalHandle>(null);
  const isPlotSelected = useSuiteSelector(({ common }) => common.service.isPlotSelected);
  // The filters call the service serviceName, but isSameService reads name, so it is copied over.
  // Whether plots are meant is read from the store's service, and it stands after the spread so
  // that it wins.
  const searched = { ...filters, name: filters.serviceName, isPlotSelected };
  // No entry may match. The button then says 'Buy', no row is checked, and any pick is dispatched.
  const chosen = SERVICES.find(({ service }) => isSameService(service, searched));

  // The switch is handed to closeModal as a callback instead of being dispatched at once, so the
  // sheet's closing comes first.
  const choose = ({ service: { name, ...kind } }: (typeof SERVICES)[number]): void =>
    sheet.current?.closeModal(false, () => {
      // Picking the current service again only closes the sheet. Rent and Flatmates share a name,
      // so the flags have to be compared as well: going from one to the other is a real switch.
      if (chosen?.service.name !== name || !isSameService({ name, ...kind }, searched))
        dispatch(switchService({ service: name, ...kind }));
    });

  const renderChoices = () => (
    <View role="radiogroup" style={styles.choices}>
      <RoleText kind="title">What are you looking for?</RoleText>
      {SERVICES.map((choice) => (
        <PressArea
          key={choice.label}
          accessibilityRole="radio"
          accessibilityState={{ checked: choice === chosen }}
          onPress={() => choose(choice)}
          style={styles.choice}
          testID={`service_${choice.label}`}
        >
          <RoleText style={styles.choiceText} tone={choice === chosen ? 'accent' : 'text'}>
            {choice.label}
          </RoleText>
          {choice === chosen && <Check color={COLORS.purple} size={20} />}
        </PressArea>
      ))}
    </View>
  );

  // The sheet stands outside the row and is reached through the ref alone, so opening it needs no
  // state and no new render here.
  return (
    <>
      <ChipRow>
        <Scope
          label="Looking for"
          onPress={() => sheet.current?.openModal()}
          testID="resultsService"
          text={chosen?.label ?? 'Buy'}
        />
        <Scope
          label="City"
          onPress={() => navigation.navigate('citySelect', { source: 'searchResults' })}
          testID="resultsCity"
          text={city ?? 'Choose a city'}
        />
        <Scope
          label="Places"
          onPress={() => navigation.navigate('localitySelect', { isModal: true, source: 'searchResults' })}
          testID="resultsPlaces"
          text={placesText(filters) || 'All localities'}
        />
      </ChipRow>
      <BottomModal ref={sheet} content={renderChoices} handleSafeArea />
    </>
  );
};

const styles = StyleSheet.create({
  scope: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 32, paddingRight: 8 },
  text: {
    maxWidth: 180,
    fontFamily: FONTS.appFontMedium,
    fontSize: 14,
    lineHeight: 20,
    color: COLORS.purple,
  },
  choices: { paddingHorizontal: 24, paddingTop: 8, paddingBottom: 16 },
  choice: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  choiceText: { flex: 1 },
});
