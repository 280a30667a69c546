/*
 * Lets the seller search for a language and choose one, as a second page within a sheet. Choosing
 * hands the language to the parent and then returns to page 0, and the device's back button
 * returns there without choosing. Only the search text is kept here, so it is gone when the page
 * closes.
 */
import { NavigationContext } from '@react-navigation/native';
import { use, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useBackHandler } from '../../shared/widgets/useBackHandler';

/**
 * The name serves as the row's key and as the mark of the chosen one, so it must be unique.
 */
export interface ShortsLanguage {
  readonly name: string;
}

interface ShortsLanguagePickerProps {
  languagesData: readonly ShortsLanguage[];
  selectedLanguage?: ShortsLanguage;
  setSelectedLanguage: (language: ShortsLanguage) => void;
  /** Changes the sheet's page. 0 is its first. */
  setChildIndexModal: (index: number) => void;
}

/** In which language a video speaks. */
export const ShortsLanguagePicker = ({
  languagesData,
  selectedLanguage,
  setSelectedLanguage,
  setChildIndexModal,
}: ShortsLanguagePickerProps) => {
  // Read from the context, as it may be absent outside a navigator, where useNavigation would
  // throw.
  const navigation = use(NavigationContext);
  // The sheet’s first page is still as it was left.
  useBackHandler(() => {
    // With another screen on top, false leaves the back press to other handlers. True stops it
    // here, so the sheet stays open.
    if (navigation && !navigation.isFocused()) return false;
    setChildIndexModal(0);
    return true;
  });
  const [searchText, setSearchText] = useState('');
  // Matches the beginning in either case: "hi" finds Hindi but not Marathi. An empty search finds
  // them all.
  const found = languagesData.filter(({ name }) => name.toLowerCase().startsWith(searchText.toLowerCase()));
  const choose = (language: ShortsLanguage): void => {
    setSelectedLanguage(language);
    setChildIndexModal(0);
  };
  // Taps persist in the list, so the first one chooses a language even while the keyboard is open.
  return (
    <View style={styles.picker}>
      <SearchBox
        name={SELLER_CONSTANTS.SEARCH_LANGUAGE}
        onChangeText={setSearchText}
        testID="searchLanguage"
        value={searchText}
      />
      <ScrollView
        accessibilityRole="radiogroup"
        keyboardShouldPersistTaps="always"
        showsVerticalScrollIndicator={false}
        style={styles.list}
      >
        {found.map((language) => {
          const isChosen = language.name === selectedLanguage?.name;
          return (
            <PressArea
              key={language.name}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              onPress={() => choose(language)}
              style={styles.row}
            >
              <RoleText kind={isChosen ? 'heading' : 'body'} tone={isChosen ? 'accent' : 'text'}>
                {language.name}
              </RoleText>
            </PressArea>
          );
        })}
        {!found.length && (
          <RoleText style={styles.row} tone="quiet">
            No language begins with these letters.
          </RoleText>
        )}
      </ScrollView>
    </View>
  );
};

/**
 * The fixed height keeps the sheet from jumping as the search shortens the list.
 */
const styles = StyleSheet.create({
  picker: { height: 340, rowGap: 8, padding: 16 },
  list: { flex: 1 },
  row: { minHeight: 44, justifyContent: 'center', paddingVertical: 8 },
});
