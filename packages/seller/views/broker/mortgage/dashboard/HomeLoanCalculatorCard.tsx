/*
 * Draws a pressable card with a calculator sign, a title and a chevron, on a strip in the page
 * colour. It knows nothing of where a press leads, since the handler comes from the parent.
 */
import Calculator from 'lucide-react-native/icons/calculator';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PHRASES } from '@tavreno/common/shared/strings/PHRASES';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';

interface HomeLoanCalculatorCardProps {
  /**
   * When left out or undefined, EMPTY_STATE.METHOD takes its place, so PressArea gets a handler
   * either way.
   */
  onPress?: () => void;
}

/** Leads to what a loan costs a month. */
export const HomeLoanCalculatorCard = ({ onPress = EMPTY_STATE.METHOD }: HomeLoanCalculatorCardProps) => (
  <View style={styles.ground}>
    <PressArea onPress={onPress} style={styles.card} testID="homeLoanCalculator">
      <View style={styles.sign}>
        <Calculator color={ROLES.light.accent} size={24} strokeWidth={1.5} />
      </View>
      <RoleText kind="heading" style={styles.title}>
        {PHRASES.HOME_LOAN_CALCULATOR}
      </RoleText>
      <ChevronRight color={ROLES.light.quiet} size={20} />
    </PressArea>
  </View>
);

/**
 * The radius of 22 is half of the 44 by 44 sign, which makes it a circle. The title's flex takes
 * up the free width and so keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  ground: { padding: 16, backgroundColor: ROLES.light.page },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ROLES.light.card,
  },
  sign: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: ROLES.light.tint,
  },
  title: { flex: 1 },
});
