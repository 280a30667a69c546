/*
 * Draws a heading and a fixed list of reasons to pay here, each with an icon in a round mark. It
 * takes no props and reads only the theme's colours, so it waits for no data.
 */
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import Gift from 'lucide-react-native/icons/gift';
import Landmark from 'lucide-react-native/icons/landmark';
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { homeStrings } from './homeStrings';
import { NU_PAYMENT_OPTIONS_TEST_IDS } from './paymentOptionTestIds';

/**
 * The order here is the order on the screen. The text is also the React key, so no two reasons may
 * share one. Icon needs its capital letter, because JSX takes a lower-case tag for a built-in
 * element.
 */
const REASONS = [
  { Icon: CalendarClock, text: 'Pay now, and your card’s bill weeks later' },
  { Icon: Landmark, text: 'The payee needs no app: a bank account or a UPI id is enough' },
  { Icon: Gift, text: 'Your card’s points and cashback come on top' },
];

export const WhyPayHere = () => {
  const { accent, inset } = useRoles();
  return (
    <View style={styles.list} testID={NU_PAYMENT_OPTIONS_TEST_IDS.WHY_USE_POC_LIST}>
      <RoleText kind="heading" testID={NU_PAYMENT_OPTIONS_TEST_IDS.WHY_USE_POC_HEADER}>
        {homeStrings.whyTitle}
      </RoleText>
      {REASONS.map(({ Icon, text }) => (
        <View key={text} style={styles.reason}>
          <View style={[styles.mark, { backgroundColor: inset }]}>
            <Icon color={accent} size={20} />
          </View>
          <RoleText style={styles.text} tone="quiet">
            {text}
          </RoleText>
        </View>
      ))}
    </View>
  );
};

/**
 * The flex on text makes a long reason wrap beside its mark instead of running past the edge.
 */
const styles = StyleSheet.create({
  list: { gap: 14 },
  reason: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  mark: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1 },
});
