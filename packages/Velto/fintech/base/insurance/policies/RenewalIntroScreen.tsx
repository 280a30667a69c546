/*
 * Offers the two ways to pay for a renewal, with texts from `data`: buying once goes straight to
 * `onBuyOnce`, while the primary button leads on to the options and is recorded for analytics. The
 * screen keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { trackEvent } from '../../shared/analytics';
import { EA, EC } from '../insuranceEvents';
import type { PlanCtaData } from '../insurancePlans';
import { InsurancePlanCtas } from '../landing/InsurancePlanCtas';

interface RenewalIntroProps {
  data: PlanCtaData;
  /** False leads on to the options. */
  setScreen: (isIntro: boolean) => void;
  onBuyOnce: () => void;
}

/** Asks whether a policy is renewed once, or by itself from now on. */
export const RenewalIntroScreen = ({ data, setScreen, onBuyOnce }: RenewalIntroProps) => (
  <View style={styles.content}>
    <RoleText kind="title" style={styles.centred}>
      {data.titleText}
    </RoleText>
    <RoleText style={styles.centred} tone="quiet">
      {data.subTitleText}
    </RoleText>
    <InsurancePlanCtas
      data={data}
      onBuyOnce={onBuyOnce}
      onSelectPrimaryCta={() => {
        // This press orders nothing yet: it only changes the screen, and the period is chosen
        // there.
        setScreen(false);
        trackEvent(EC.INSURANCE_PAY_CTA, EA.AUTO_RENEW_CLICKED);
      }}
    />
  </View>
);

const styles = StyleSheet.create({ content: { gap: 16 }, centred: { textAlign: 'center' } });
