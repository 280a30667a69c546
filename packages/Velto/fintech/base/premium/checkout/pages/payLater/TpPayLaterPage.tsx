import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { getUserPhoneNos } from '@tavreno/common/domain/accounts/UserSelectors';
import { CheckoutPage } from '@tavreno/common/domain/checkout/pages/CheckoutPage';
import { ContentTitle } from '@tavreno/common/domain/checkout/pages/ContentTitle';
import { getSubPaymentModes } from '@tavreno/common/domain/checkout/pages/getSubPaymentModes';
import { useCheckout } from '@tavreno/common/domain/checkout/pages/useCheckout';
import { usePayPress } from '@tavreno/common/domain/checkout/pages/usePayPress';
import type { SubPaymentMode } from '@tavreno/common/domain/checkout/variant/checkoutState';
import { checkoutStrings } from '@tavreno/common/domain/checkout/variant/checkoutStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import type { PageProps } from '@tavreno/common/ui/pager/createModalStack';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import type { CheckedProvider } from '../../payLaterEligibility';
import { getTpCheckout } from '../../tpCheckoutSelectors';
import { tpCheckoutEvents, trackTpCheckout } from '../../trackTpCheckout';
import { TP_CHECKOUT_PAGES } from '../TP_CHECKOUT_PAGES';
import { useTpCheckout } from '../useTpCheckout';
import type { EligibilityParams } from './CheckEligibilitySheet';
import { TpExpPayLaterItems } from './TpExpPayLaterItems';
import { usePayLaterCheck } from './usePayLaterCheck';

/** Pays through somebody who lends to the payer: the press on them is the pay press. */
export const TpPayLaterPage = ({ navigation, routes }: PageProps) => {
  const { pay, isPaying } = usePayPress(navigation);
  const providers = getSubPaymentModes(routes);
  const check = usePayLaterCheck(providers);
  const { paylater } = useTpCheckout(getTpCheckout);
  const { razorPayConfig } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const ownNumber = useTpCheckout(getUserPhoneNos);
  const [contact, setContact] = useState(String(razorPayConfig.contact || ownNumber));
  const [status, setStatus] = useState<'checking' | 'failed' | 'checked'>('checking');

  const load = (): void =>
    void check(contact).then(
      () => setStatus('checked'),
      () => setStatus('failed'),
    );
  const begin = useEffectEvent(load);
  useEffect(() => begin(), []);

  const tryAgain = (): void => {
    setStatus('checking');
    load();
  };

  const askForNumber = (provider?: CheckedProvider): void => {
    const params: EligibilityParams = {
      contact,
      provider,
      subPaymentModes: providers,
      onChecked: (number) => {
        setContact(number);
        setStatus('checked');
      },
    };
    navigation.navigate(TP_CHECKOUT_PAGES.TP_EXP_CHECK_ELIGIBILITY, params);
  };

  const payWith = ({ code, name = '' }: SubPaymentMode): void => {
    trackTpCheckout(tpCheckoutEvents.OPTIONS_DETAILS_PAY, { option_name: 'paylater', option_detail: name });
    void pay({ method: 'paylater', provider: code, contact });
  };

  const renderProviders = () => {
    if (status === 'checking')
      return (
        <Loading style={styles.middle}>
          <ActivityIndicator color={COLORS.purple} size="large" />
        </Loading>
      );
    if (status === 'failed')
      return (
        <Notice
          onPress={tryAgain}
          text="Check your connection and try again."
          title="We couldn’t check who lends to you"
        />
      );
    return (
      <>
        {paylater.eligibiles.length === 0 && (
          <RoleText tone="quiet">{checkoutStrings.ur_num_is_not_eligible}</RoleText>
        )}
        <TpExpPayLaterItems
          onInfoIconClick={askForNumber}
          onPayLaterPayment={payWith}
          paylaterData={paylater}
        />
        <PressArea hitSlop={12} onPress={() => askForNumber()} style={styles.other} testID="checkout_number">
          <RoleText tone="accent">Use another number</RoleText>
        </PressArea>
      </>
    );
  };

  return (
    <CheckoutPage isPaying={isPaying} navigation={navigation}>
      <View style={styles.parts}>
        <ContentTitle title={checkoutStrings.slt_an_option} />
        {renderProviders()}
      </View>
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({
  parts: { flexGrow: 1, gap: 16 },
  middle: { flex: 1, justifyContent: 'center' },
  other: { alignSelf: 'center' },
});
