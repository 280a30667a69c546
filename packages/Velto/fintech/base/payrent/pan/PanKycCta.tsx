/*
 * Puts a full-width primary button above the secure payments note, for use at the foot of a view.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { SecurePayments } from '../shared/SecurePayments';
import { PAN_KYC_TEST_IDS } from './PAN_KYC_TEST_IDS';

/**
 * Only the text is required. Without onPress a press does nothing, which suits a button that is
 * shown disabled, and without testID the general PAN button id is used.
 */
interface PanKycCtaProps {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  testID?: string;
}

/** The button of each view of the PAN sheet. */
export const PanKycCta = ({
  text,
  onPress = EMPTY_STATE.METHOD,
  disabled,
  testID = PAN_KYC_TEST_IDS.PAN_CARD_CTA,
}: PanKycCtaProps) => (
  <View style={styles.cta}>
    <PrimaryButton disabled={disabled} onPress={onPress} style={styles.button} testID={testID} title={text} />
    <SecurePayments about="information" />
  </View>
);

const styles = StyleSheet.create({
  cta: { alignSelf: 'stretch', marginTop: 16, marginBottom: 8 },
  button: { height: 54 },
});
