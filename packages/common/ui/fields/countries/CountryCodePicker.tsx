/*
 * Draws the countries in two sections, a few top ones and then the rest, and reports the one that
 * is pressed. The look decides colours, spacing and whether there is a cross; layout that doesn't
 * depend on it stays in the styles at the end. The component keeps no state: the chosen code comes
 * in as a prop, and leaving is up to goBack.
 */
import { SectionList, StyleSheet, View } from 'react-native';
import { PressArea } from '../../buttons/PressArea';
import { KitImage } from '../../images/KitImage';
import { BaseText } from '../../text/BaseText';
import type { CountryRecord } from './COUNTRY_LIST';
import { COUNTRY_LIST } from './COUNTRY_LIST';
import type { PickerLook } from './pickerLook';
import { PICKER_LOOKS } from './pickerLook';

export interface CountryCodePickerProps {
  /**
   * Gets the whole record too, because a dial code alone doesn't tell apart the countries that
   * share it.
   */
  setCountryCode: (dialCode: string, country: CountryRecord) => void;
  /** Called right after a choice, and by the cross. */
  goBack: () => void;
  showDarkMode?: boolean;
  topCountriesCountInCountryCodes?: number;
  selectedCountryCode?: string;
  /**
   * A given look wins; showDarkMode then has no say.
   */
  look?: PickerLook;
}

/**
 * With five, the slices meet at index 5, so no country is listed twice or left out.
 */
const TOP_COUNTRIES = 5;

/** The United States stand in front of the alphabet, not among the top countries, unless six are asked for. */
const sectionsOf = (topCount: number) => [
  { title: 'Top Countries', data: COUNTRY_LIST.slice(0, topCount) },
  { title: 'All Countries', data: COUNTRY_LIST.slice(topCount) },
];

export const CountryCodePicker = ({
  setCountryCode,
  goBack,
  showDarkMode = false,
  topCountriesCountInCountryCodes,
  selectedCountryCode = '',
  look = showDarkMode ? PICKER_LOOKS.dark : PICKER_LOOKS.light,
}: CountryCodePickerProps) => {
  const { cross, styles: own } = look;
  // The || also turns 0 into five.
  const sections = sectionsOf(topCountriesCountInCountryCodes || TOP_COUNTRIES);

  const renderCountry = (country: CountryRecord) => {
    // Compared by dial code, so countries that share the chosen one are all marked.
    const isSelected = country.country_code === selectedCountryCode;
    const text = [own.text, isSelected && own.selected];
    return (
      <PressArea
        aria-selected={isSelected}
        hitSlop={12}
        onPress={() => {
          // The choice is reported before the page closes; the test beside this file checks that
          // order.
          setCountryCode(country.country_code, country);
          goBack();
        }}
        style={[styles.row, own.row]}
      >
        <BaseText look={[text, own.code]}>{country.country_code}</BaseText>
        <BaseText look={[text, styles.name]}>{country.name}</BaseText>
      </PressArea>
    );
  };

  // Rows are keyed by id, since dial codes repeat. The second heading is found by identity:
  // SectionList hands back the section objects it was given, so copies made on the way would lose
  // the extra space above it.
  return (
    <View style={[styles.page, own.page]}>
      {cross && (
        <PressArea accessibilityLabel="Close" hitSlop={12} onPress={goBack} style={own.crossArea}>
          <KitImage source={cross.source} style={own.cross} tintColor={cross.color} />
        </PressArea>
      )}
      <SectionList
        contentContainerStyle={own.list}
        initialNumToRender={20}
        keyExtractor={({ id }) => `${id}`}
        renderItem={({ item }) => renderCountry(item)}
        renderSectionHeader={({ section }) => (
          <BaseText look={[own.heading, section === sections[1] && own.nextHeading]} role="heading">
            {section.title}
          </BaseText>
        )}
        sections={sections}
        stickySectionHeadersEnabled={false}
        style={styles.list}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  // A browser would frame the whole page when it opens.
  list: { outlineStyle: 'solid', outlineWidth: 0 },
  row: { flexDirection: 'row' },
  name: { flex: 1 },
});
