/*
 * Shows a page with a short explanation and a letter form for one order. The order and the service
 * come from the route, the phone number from the store. SupportLetter does the writing and reports
 * back through onSent, upon which the page closes itself.
 */
import type { RouteProp } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import CircleQuestionMark from 'lucide-react-native/icons/circle-help';
import { StyleSheet, View } from 'react-native';
import { UserSelectors } from '@tavreno/common/domain/accounts/UserSelectors';
import { payRentStrings } from '@tavreno/common/shared/strings/payRentStrings';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SupportLetter } from '../../payrent/support/SupportLetter';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { supportStrings } from '../supportStrings';

interface SupportFormProps {
  navigation: StackNavigationProp<SuiteRoutes, 'supportForm'>;
  route: RouteProp<SuiteRoutes, 'supportForm'>;
}

/** A letter to our support about an order. */
export const SupportForm = ({ navigation, route }: SupportFormProps) => {
  // The order's id makes the subject, which is used twice: shown in the note and given to the
  // letter. Both must come from the same function, so that the payer sees the subject that the
  // letter gets.
  const { orderId, serviceName } = route.params;
  // May be empty. The note filters out empty parts before joining, so without a number the subject
  // stands alone with no dot after it.
  const phone = useSuiteSelector(UserSelectors.getUserPhoneNos);
  // The letter may be sent after the payer has already left the page. The focus check keeps goBack
  // from closing whatever page is in front by then.
  return (
    <Screen contentStyle={styles.form} title={payRentStrings.helpAndSupport}>
      <View style={styles.badge}>
        <CircleQuestionMark color={ROLES.light.accent} size={24} />
      </View>
      <View style={styles.texts}>
        <RoleText kind="heading" style={styles.centred}>
          {supportStrings.supportForm}
        </RoleText>
        <RoleText style={styles.centred} tone="quiet">
          {supportStrings.supportFormText}
        </RoleText>
        <RoleText kind="note" style={styles.centred} tone="quiet">
          {[supportStrings.subject(orderId), phone].filter(Boolean).join(' · ')}
        </RoleText>
      </View>
      <SupportLetter
        onSent={() => navigation.isFocused() && navigation.goBack()}
        serviceName={serviceName}
        subject={supportStrings.subject(orderId)}
      />
    </Screen>
  );
};

/**
 * A radius of 18 is half of the badge's 36, which makes it a circle. It takes its colours from the
 * light roles directly, so it doesn't follow a dark look.
 */
const styles = StyleSheet.create({
  form: { rowGap: 24, paddingHorizontal: 24, paddingTop: 16 },
  badge: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: ROLES.light.page,
  },
  texts: { rowGap: 4 },
  centred: { textAlign: 'center' },
});
