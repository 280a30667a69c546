/*
 * Offers two ways to pay by UPI, and they start differently. A tile pays at once when it is
 * pressed, while the footer button pays only by the typed UPI id. That id passes a format check
 * and then VpaVerifyModal before the payment starts. Both ways end in pay of usePayPress, which
 * tells its own failures through the error modal or a failure page. The list of apps comes from
 * the checkout state, where useUpiApps puts it.
 */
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
import type { PickedUpiApp } from './PayWithUpiModal';
import { upiItemMapper } from './upiApps';
import { UpiCollectInput } from './UpiCollectInput';
import { UpiIntentItem } from './UpiIntentItem';
import { useCheckout } from './useCheckout';
import { usePayPress } from './usePayPress';
import { useRefusal } from './useRefusal';
import { useUpiApps } from './useUpiApps';
import { VpaVerifyModal, type VpaVerifyModalHandle } from './VpaVerifyModal';

/** So many tiles stand beside each other. */
const IN_A_ROW = 4;

/** Where a sheet has them all: a row of them, the last of which stands for the others. */
const firstApps = (onPhone: readonly object[], all: readonly object[]): readonly object[] =>
  onPhone.length > IN_A_ROW ? [...onPhone.slice(0, IN_A_ROW - 1), ...all.slice(-1)] : onPhone;

/** Pays by an app on the phone, or by a request to a UPI id. */
export const UpiPage = ({ navigation }: PageProps) => {
  const { methods, getPages } = useCheckoutVariant();
  const { upiAppsRoute } = getPages();
  const store = useStore<never>();
  const { pay, isPaying, errorModal } = usePayPress(navigation);
  const refusal = useRefusal();
  const { razorPayConfig } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const upiIntents = useCheckout('getUpiIntents');
  // Read once, when the page is first drawn. A later change in the store neither adds nor removes
  // the UPI id part under the payer's hands.
  const [hasCollect] = useState(() => methods.upiCollect(store.getState()));
  // True once the payer has turned to the UPI id. It also decides where an error is drawn: inside
  // the input when true, at the page's end when false.
  const [isCollect, setCollect] = useState(false);
  const [upiId, setUpiId] = useState('');
  const [error, setError] = useState('');
  // Keeps the "no UPI app" text back until the search is over, or it would flash up while the apps
  // are still being looked for.
  const hasLooked = useUpiApps();
  const verifyModal = useRef<VpaVerifyModalHandle>(null);

  const key = razorPayConfig.key_id;

  // An error belongs to the way that was chosen before, so each choice clears it.
  const choose = (isById: boolean): void => {
    setCollect(isById);
    setError('');
  };
  // The text is set first because refuse of useRefusal scrolls to the end a moment later, when the
  // line has to be drawn already.
  const refuse = (reason: string): void => {
    setError(reason);
    refusal.refuse();
  };

  // Also handed to the page of all apps as its callback. It leaves the UPI id way first, so a
  // later footer press asks for a choice instead of sending a request to an id typed earlier.
  const payByApp = ({ packageName }: Pick<PickedUpiApp, 'packageName'>): void => {
    choose(false);
    void pay({ method: 'upi', '_[flow]': 'intent', upi_app_package_name: packageName });
  };

  const press = (item: object): void => {
    const app = upiItemMapper(item);
    if (!app.isUPIPlaceHolderOnly) payByApp(app);
    else if (upiAppsRoute) navigation.navigate(upiAppsRoute, { onUpiIntentClick: payByApp });
    // Another app gets the request through its UPI id.
    else choose(true);
  };

  // The cheap checks come first, and the network is asked only about an id that has the right
  // form.
  const payById = async (): Promise<void> => {
    if (!isCollect) return refuse(checkoutStrings.pls_slt_any_pay_opt);
    const vpa = upiId.trim();
    if (!FIELD_RULES.form.upi(vpa)) return refuse(checkoutStrings.pls_etr_a_valid_upi_id_no);
    Keyboard.dismiss();
    try {
      // Without a key nobody can be asked, and the press itself says so.
      const verdict = key ? await verifyModal.current?.verify(vpa) : undefined;
      // An undefined verdict is no refusal: it means that nobody was asked, and the payment goes
      // on.
      if (verdict && !verdict.success) return refuse(checkoutStrings.pls_etr_a_valid_upi_id_no);
    } catch (reason) {
      // The payer didn't wait otherwise.
      if (reason !== undefined) refuse(checkoutStrings.something_went_wrong_pls_try_again);
      // Reached both after a failed check and after the payer closed the window, so neither of
      // them pays.
      return;
    }
    // Sends the trimmed text, the same one that was checked, and not upiId as it was typed.
    await pay({ method: 'upi', '_[flow]': 'collect', vpa });
  };

  const onPhone = upiIntents.filter((item) => !upiItemMapper(item).isUPIPlaceHolderOnly);
  // With a page for all apps, 6 apps and the placeholder give 3 apps plus the placeholder, while 4
  // apps are shown as they are. Without that page the placeholder leads to the UPI id input, so it
  // is shown only where hasCollect is true.
  const apps = upiAppsRoute ? firstApps(onPhone, upiIntents) : hasCollect ? upiIntents : onPhone;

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
              <UpiIntentItem key={index} item={item} onPress={() => press(item)} style={styles.app} />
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

/**
 * The width of app is 100% / IN_A_ROW, so the two must change together. Without a page for all
 * apps there may be more than 4 tiles, and they wrap into further rows.
 */
const styles = StyleSheet.create({
  part: { marginBottom: 24 },
  apps: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, marginTop: 12, paddingHorizontal: 4 },
  app: { width: '25%', paddingHorizontal: 4 },
  collect: { marginTop: 12 },
});
