import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckoutButton } from '@tavreno/common/domain/checkout/pages/CheckoutButton';
import { FloatingTextInput } from '@tavreno/common/ui/fields/FloatingTextInput';
import { removeNonNumber } from '@tavreno/common/domain/checkout/cardRules';
import type { SubPaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { INDIA, withoutDialCode } from '@tavreno/common/ui/fields/core/shapeText';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { PageSheet } from '@tavreno/common/ui/pager/PageSheet';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { CheckedProvider } from '../../payLaterEligibility';
import { usePayLaterCheck } from './usePayLaterCheck';

export interface EligibilityParams {
  /** The number that was asked for last. */
  contact: string;
  subPaymentModes: readonly SubPaymentMode[];
  /** The one who doesn't lend to it. Without them it is about all. */
  provider?: CheckedProvider;
  onChecked: (contact: string) => void;
}

const NUMBER = /^[6-9]\d{9}$/;
const NUMBER_LENGTH = 10;

/** Says why somebody doesn't lend to the payer, and tries another phone number. */
export const CheckEligibilitySheet = ({ navigation, routes: { params } }: PageProps) => {
  const { contact, subPaymentModes, provider, onChecked } = params as unknown as EligibilityParams;
  const check = usePayLaterCheck(subPaymentModes);
  const [number, setNumber] = useState(removeNonNumber(contact).slice(-NUMBER_LENGTH));
  const [error, setError] = useState('');
  const [isChecking, setChecking] = useState(false);
  const { description } = fieldsOf(fieldsOf(provider?.eligibilityConfig.eligibility).error);

  const press = async (): Promise<void> => {
    if (!NUMBER.test(number)) return setError(checkoutStrings.pls_enter_valid_mobile_no);
    setChecking(true);
    try {
      const { eligibiles } = await check(number);
      onChecked(number);
      const isEligible = provider
        ? eligibiles.some(({ code }) => code === provider.code)
        : eligibiles.length > 0;
      if (isEligible) navigation.goBack();
      else setError(checkoutStrings.ur_num_is_not_eligible);
    } catch {
      setError(checkoutStrings.something_went_wrong_pls_try_again);
    } finally {
      setChecking(false);
    }
  };

  return (
    <PageSheet onPressOutside={navigation.goBack} testID="checkout_eligibility">
      <View style={styles.texts}>
        <RoleText kind="title">{provider?.name ?? checkoutStrings.check_eligibility}</RoleText>
        {provider && (
          <RoleText tone="quiet">{textOf(description) || checkoutStrings.ur_num_is_not_eligible}</RoleText>
        )}
      </View>
      <FloatingTextInput
        autoComplete="tel"
        editable={!isChecking}
        error={error}
        floatingPlaceholder={checkoutStrings.rgst_mob_num}
        keyboardType="number-pad"
        onChangeText={(text) => {
          // A phone fills in its own number with the dial code.
          setNumber(withoutDialCode(removeNonNumber(text), INDIA).slice(0, NUMBER_LENGTH));
          setError('');
        }}
        testID="checkout_mobile_number"
        value={number}
      />
      <CheckoutButton
        isLoading={isChecking}
        onPress={() => void press()}
        title={checkoutStrings.check_eligibility}
      />
    </PageSheet>
  );
};

const styles = StyleSheet.create({ texts: { gap: 6, marginBottom: 20 } });
