/*
 * Shows an alert row for a category that is used up, and nothing otherwise. It takes no props: the
 * flag and the name both come from the suite state through POCSelectors, so the row comes and goes
 * as the payer's selection changes. The danger role colours the mark and both texts.
 */
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { onboardingHeaderTestIds } from '../onboarding/onboardingTestIds';
import { POCSelectors } from '../state/POCSelectors';

/** Says that nothing more can be paid in the chosen category this month. */
export const ExhaustedCategoryWarning = () => {
  const isExhausted = useSuiteSelector(POCSelectors.isSelectedCategoryExhausted);
  // The empty string stands in when no category item is found; without it the joined text below
  // would begin with "undefined".
  const name = useSuiteSelector((state) => POCSelectors.getRentTypeItem(state)?.rentType ?? '');
  const { danger } = useRoles();
  // This return has to stay below the three hooks, as React needs the same hooks in the same order
  // on each render.
  if (!isExhausted) return null;
  return (
    <View accessibilityRole="alert" style={styles.row} testID={onboardingHeaderTestIds.exhaustedWarning}>
      <View style={[styles.mark, { backgroundColor: danger }]}>
        <BaseText look={styles.sign}>!</BaseText>
      </View>
      <View style={styles.texts} testID={onboardingHeaderTestIds.exhaustedMessage}>
        <RoleText style={styles.name} tone="danger">
          {name + otherServicesStrings.isExhaustedFor}
        </RoleText>
        <RoleText kind="note" tone="danger">
          {otherServicesStrings.plsChooseADifferentCategory}
        </RoleText>
      </View>
    </View>
  );
};

/**
 * The mark is round because its radius is half of its 16 by 16 size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 12 },
  mark: { width: 16, height: 16, marginTop: 2, borderRadius: 8, alignItems: 'center' },
  sign: { ...TEXT_STYLES.note, color: COLORS.white },
  texts: { flex: 1 },
  name: { fontFamily: TEXT_STYLES.heading.fontFamily },
});
