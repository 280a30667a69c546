/*
 * Draws a titled card with the payment modes it is given and leaves the presses to MethodOptions,
 * which gets the navigation for that. It neither filters nor loads anything: the caller decides
 * which modes belong here, and the main page leaves out 'upi', which has its own part there.
 */
import { StyleSheet, View } from 'react-native';
import { ContentTitle } from '@tavreno/common/domain/checkout/pages/ContentTitle';
import { MethodOptions } from '@tavreno/common/domain/checkout/pages/MethodOptions';
import type { PaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import type { PageNavigation } from '@tavreno/common/ui/pager/createModalStack';
import { Card } from '@tavreno/common/ui/surfaces/Card';

interface TpCustomCheckoutPayModesProps {
  navigation: PageNavigation;
  title: string;
  paymentModes: readonly PaymentMode[];
}

/** The ways to pay that have a page of their own. */
export const TpCustomCheckoutPayModes = ({
  navigation,
  title,
  paymentModes,
}: TpCustomCheckoutPayModesProps) => (
  <View style={styles.part}>
    <ContentTitle title={title} />
    <Card style={styles.card}>
      <MethodOptions modes={paymentModes} navigation={navigation} useExtraField />
    </Card>
  </View>
);

const styles = StyleSheet.create({ part: { gap: 10 }, card: { paddingVertical: 4 } });
