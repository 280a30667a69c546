/*
 * Lists the terms for one shelf in a sheet that scrolls, with a cross that closes the modal it is
 * shown in. The shelf alone decides which of three lists from SHOP_TEXTS is drawn. Each term
 * serves as its own React key, so no sentence may occur twice in a list.
 */
import X from 'lucide-react-native/icons/x';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { WINDOW_HEIGHT } from '@tavreno/common/ui/theme/dimensions';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { hideModalIfVisible } from '../../shared/modalBox';
import type { Shelf } from './plansOnShelf';
import {
  SHOP_TEXTS,
  termsAndConditionCommData,
  termsAndConditionData,
  termsAndConditionPGData,
} from './SHOP_TEXTS';

/**
 * Commercial is checked first, so the service matters for homes only: a commercial shelf gets the
 * commercial terms whether it is to sell or to rent.
 */
const termsOf = ({ service, isCommercial }: Shelf): readonly string[] => {
  if (isCommercial) return termsAndConditionCommData;
  return service === 'PG' ? termsAndConditionPGData : termsAndConditionData;
};

/** What holds for the packages on show. */
export const PackageTermsView = ({ shelf }: { shelf: Shelf }) => (
  <ScrollView contentContainerStyle={styles.content} style={styles.page} testID="packageTermsView">
    <View style={styles.head}>
      <RoleText kind="heading" style={styles.text}>
        {SHOP_TEXTS.TNC}
      </RoleText>
      <PressArea accessibilityLabel="Close" hitSlop={12} onPress={hideModalIfVisible} testID="closeTerms">
        <X color={ROLES.light.text} size={20} />
      </PressArea>
    </View>
    {termsOf(shelf).map((term) => (
      <View key={term} style={styles.term}>
        <View style={styles.bullet} />
        <RoleText kind="note" style={styles.text} tone="quiet">
          {term}
        </RoleText>
      </View>
    ))}
  </ScrollView>
);

/**
 * The sheet grows with its terms up to 70% of the window, 560 of 800 points, and scrolls beyond
 * that.
 */
const styles = StyleSheet.create({
  page: { maxHeight: 0.7 * WINDOW_HEIGHT, backgroundColor: ROLES.light.card },
  content: { rowGap: 10, padding: 20, paddingTop: 32 },
  head: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
  term: { flexDirection: 'row', columnGap: 10 },
  bullet: { width: 3, height: 3, marginTop: 7, borderRadius: 2, backgroundColor: ROLES.light.text },
});
