/*
 * Lists packages with their discounted prices in a bottom sheet, where one can be picked in place
 * of the ordered one. A press reports the package's key through onChoose and closes the sheet. The
 * mark on a row comes from the chosen prop and not from local state, so it moves only when the
 * parent has taken over the change.
 */
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '@tavreno/common/shared/format/formatPrice';
import { numberOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Sheet } from '@tavreno/common/ui/sheets/Sheet';
import type { SheetState } from '@tavreno/common/ui/sheets/useSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { getPackageTitleName } from '../packageTitles';
import type { PackagePriceInfo } from '../owner/packagePrices';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';

interface PackageChangeSheetProps {
  sheet: SheetState;
  /**
   * Pairs as Object.entries returns them. The key does several jobs: it is compared with chosen,
   * turned into the title and handed to onChoose.
   */
  packages: readonly (readonly [key: string, price: PackagePriceInfo])[];
  /** The key of the one that is ordered. */
  chosen?: string;
  onChoose: (key: string) => void;
}

/** Another package for the same listing. */
export const PackageChangeSheet = ({ sheet, packages, chosen, onChoose }: PackageChangeSheetProps) => (
  <Sheet
    header={
      <RoleText kind="heading" style={styles.title}>
        {REVIEW_TEXTS.CHOOSE_PACKAGE}
      </RoleText>
    }
    sheet={sheet}
  >
    <View accessibilityRole="radiogroup" style={styles.list}>
      {packages.map(([key, { discountedPrice }]) => {
        // If chosen is undefined or not in the list, no row is marked.
        const isChosen = key === chosen;
        return (
          <PressArea
            key={key}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            onPress={() => {
              // The row that is already chosen can be pressed too, so onChoose has to cope with
              // the same key again.
              onChoose(key);
              // The press has to close the sheet explicitly, since onChoose knows nothing of it.
              sheet.close();
            }}
            style={[styles.row, isChosen && styles.chosen]}
            testID={`package_${key}`}
          >
            <RoleText style={styles.name} tone={isChosen ? 'accent' : 'text'}>
              {getPackageTitleName(key)}
            </RoleText>
            <RoleText>{formatPrice(numberOf(discountedPrice), { noNotation: true })}</RoleText>
          </PressArea>
        );
      })}
    </View>
  </Sheet>
);

/**
 * Rows have a minimum height and not a fixed one, so a long package name can wrap. chosen follows
 * row in the style array and thereby overrides its border colour.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 12 },
  list: { rowGap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: ROLES.light.line,
    borderRadius: 8,
  },
  chosen: { borderColor: ROLES.light.accent, backgroundColor: ROLES.light.tint },
  name: { flex: 1 },
});
