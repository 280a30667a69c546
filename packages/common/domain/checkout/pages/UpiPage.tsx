import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { FIELD_RULES } from '../../../ui/fields/core/fieldRules';
import type { PageProps } from '../../../ui/pager/createModalStack';
import { Card } from '../../../ui/surfaces/Card';
import { RoleText } from '../../../ui/text/RoleText';
import { checkoutStrings } from '../variant/checkoutStrings';
import { useCheckoutVariant } from '../variant/CheckoutVariant';
import { CheckoutErrorModal } from './CheckoutErrorModal';
import { CheckoutPage } from './CheckoutPage';
import { ContentTitle } from './ContentTitle';
import { ErrorLineView } from './ErrorLineView';
import { FooterBtn } from './FooterBtn';
import { upiItemMapper } from './upiApps';
import { UpiCollectInput } from './UpiCollectInput';
import { UpiIntentItem } from './UpiIntentItem';
import { useCheckout } from './useCheckout';
import { usePayPress } from './usePayPress';
import { useRefusal } from './useRefusal';
import { useUpiApps } from './useUpiApps';
import { VpaVerifyModal, type VpaVerifyModalHandle } from './VpaVerifyModal';

/** Pays by an app on the phone, or by a request to a UPI id. */
export const UpiPage = ({ navigation }: PageProps) => {
  const { methods } = useCheckoutVariant();
  const store = useStore<never>();
  const { pay, isPaying, errorModal } = usePayPress(navigation);
  const refusal = useRefusal();
  const { razorPayConfig } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const upiIntents = useCheckout('getUpiIntents');
  const [hasCollect] = useState(() => methods.upiCollect(store.getState()));
  const [isCollect, setCollect] = useState(false);
  const [upiId, setUpiId] = useState('');
  const [error, setError] = useState('');
  const hasLooked = useUpiApps();
  const verifyModal = useRef<VpaVerifyModalHandle>(null);

  const key = razorPayConfig.key_id;

  const choose = (isById: boolean): void => {
    setCollect(isById);
    setError('');
  };
  const refuse = (reason: string): void => {
    setError(reason);
    refusal.refuse();
  };

  const payByApp = (item: object): void => {
    const { packageName, isUPIPlaceHolderOnly } = upiItemMapper(item);
    // Another app gets the request through its UPI id.
    choose(isUPIPlaceHolderOnly);
    if (!isUPIPlaceHolderOnly)
      void pay({ method: 'upi', '_[flow]': 'intent', upi_app_package_name: packageName });
  };

  const payById = async (): Promise<void> => {
    if (!isCollect) return refuse(checkoutStrings.pls_slt_any_pay_opt);
    const vpa = upiId.trim();
    if (!FIELD_RULES.form.upi(vpa)) return refuse(checkoutStrings.pls_etr_a_valid_upi_id_no);
    Keyboard.dismiss();
    try {
      // Without a key nobody can be asked, and the press itself says so.
      const verdict = key ? await verifyModal.current?.verify(vpa) : undefined;
      if (verdict && !verdict.success) return refuse(checkoutStrings.pls_etr_a_valid_upi_id_no);
    } catch (reason) {
      // The payer didn't wait otherwise.
      if (reason !== undefined) refuse(checkoutStrings.something_went_wrong_pls_try_again);
      return;
    }
    await pay({ method: 'upi', '_[flow]': 'collect', vpa });
  };

  const apps = upiIntents.filter((item) => hasCollect || !upiItemMapper(item).isUPIPlaceHolderOnly);

  return (
    <CheckoutPage
      footer={<FooterBtn ref={refusal.footer} isLoading={isPaying} onPress={() => void payById()} />}
      navigation={navigation}
      scrollView={refusal.scrollView}
    >
      {apps.length > 0 && (
        <View style={styles.part}>
          <ContentTitle title={checkoutStrings.pay_using_apps} />
          <RoleText kind="note" tone="quiet">
            {checkoutStrings.u_will_be_redirected_to_upi_app}
          </RoleText>
          <Card style={styles.apps}>
            {apps.map((item, index) => (
              <UpiIntentItem key={index} item={item} onPress={() => payByApp(item)} style={styles.app} />
            ))}
          </Card>
        </View>
      )}
      {hasCollect && (
        <View style={styles.part}>
          <ContentTitle title={checkoutStrings.pay_with_upi_id_mobile_no} />
          <RoleText kind="note" tone="quiet">
            {checkoutStrings.u_will_rcv_a_paymt_on_upi}
          </RoleText>
          <View style={styles.collect}>
            <UpiCollectInput
              editable={!isPaying}
              error={error}
              isActive={isCollect}
              onChangeValue={(text) => {
                setUpiId(text);
                setError('');
              }}
              onCollectViewClick={() => choose(true)}
              value={upiId}
            />
          </View>
        </View>
      )}
      {!hasCollect && hasLooked && apps.length === 0 && (
        <RoleText>There is no UPI app on this phone</RoleText>
      )}
      {!isCollect && error !== '' && <ErrorLineView title={error} />}
      <VpaVerifyModal ref={verifyModal} />
      <CheckoutErrorModal ref={errorModal} />
    </CheckoutPage>
  );
};

const styles = StyleSheet.create({
  part: { marginBottom: 24 },
  apps: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginTop: 12, paddingHorizontal: 4 },
  app: { width: '25%', paddingHorizontal: 4 },
  collect: { marginTop: 12 },
});
