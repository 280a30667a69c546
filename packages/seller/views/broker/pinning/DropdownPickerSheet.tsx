/*
 * Shows a sheet with a search box above a list of places, and reports the one that is pressed. It
 * holds no state: the parent owns the search text, the sheet and the places, and has to narrow the
 * places to the search itself. A press closes the sheet first and then hands over the place.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SearchResultRow } from '@tavreno/common/domain/places/picker/SearchResultRow';
import { SearchBox } from '@tavreno/common/ui/fields/SearchBox';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import type { SheetState } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { PINNING_TEXTS } from './PINNING_TEXTS';
import type { PinningPlace } from './PinningProject';

interface DropdownPickerSheetProps {
  sheet: SheetState;
  dropDownTitle: string;
  dropDownplaceholder: string;
  data: readonly PinningPlace[];
  isLoading?: boolean;
  /** While it is given, the places didn’t come. */
  onTryAgain?: () => void;
  /**
   * The text is passed to the rows trimmed, but to the box as it is, so that a space can be typed
   * between two words. Nothing here empties it when the sheet closes.
   */
  search: string;
  onSearch: (text: string) => void;
  onItemSelect: (place: PinningPlace) => void;
}

/** A place to choose from a list, or by its name. */
export const DropdownPickerSheet = ({
  sheet,
  dropDownTitle,
  dropDownplaceholder,
  data,
  isLoading = false,
  onTryAgain,
  search,
  onSearch,
  onItemSelect,
}: DropdownPickerSheetProps) => {
  // Called only when there are no places, so those already there stay visible during a load or
  // after a failure. A retry takes precedence over the spinner, and the text for no place appears
  // only when neither applies.
  const renderNone = () => {
    if (onTryAgain) return <TryAgain onPress={onTryAgain} />;
    if (isLoading)
      return (
        <Loading>
          <ActivityIndicator color={ROLES.light.accent} />
        </Loading>
      );
    return <RoleText tone="quiet">{PINNING_TEXTS.NO_PLACE}</RoleText>;
  };
  return (
    <Sheet
      avoidsKeyboard
      header={
        <View style={styles.header}>
          <RoleText kind="heading">{dropDownTitle}</RoleText>
          <SearchBox
            name={dropDownplaceholder}
            onChangeText={onSearch}
            testID="searchPinningPlace"
            value={search}
          />
        </View>
      }
      height={0.75 * getHeight()}
      sheet={sheet}
    >
      <View style={styles.list}>
        {data.map((place) => (
          <SearchResultRow
            key={place.uuid}
            onPress={() => {
              sheet.close('button');
              onItemSelect(place);
            }}
            search={search.trim()}
            testID={`pinningPlace_${place.name}`}
            text={place.name}
          />
        ))}
        {!data.length && renderNone()}
      </View>
    </Sheet>
  );
};

const styles = StyleSheet.create({
  header: { rowGap: 12, paddingHorizontal: 16, paddingBottom: 8 },
  list: { paddingHorizontal: 16, paddingBottom: 16 },
});
