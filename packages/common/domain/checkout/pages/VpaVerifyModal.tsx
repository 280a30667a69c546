import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { ModalWindow } from '../../../ui/sheets/ModalWindow';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { checkoutStrings } from '../variant/checkoutStrings';
import { checkVpaValidation } from '../variant/checkVpaValidation';
import { useCheckout } from './useCheckout';

type Verdict = Awaited<ReturnType<typeof checkVpaValidation>>;

export interface VpaVerifyModalHandle {
  /** Whether somebody has the UPI id. Rejects without a reason when the payer doesn't wait for it. */
  verify: (vpa: string) => Promise<Verdict>;
}

/** Stands over the page while a UPI id is checked. */
export const VpaVerifyModal = ({ ref }: { ref: Ref<VpaVerifyModalHandle> }) => {
  const [{ visible, vpa }, setModal] = useState({ visible: false, vpa: '' });
  const giveUp = useRef<() => void>(undefined);
  const { razorPayConfig } = useCheckout('getCustomCheckoutNonPocPaymentConfig');
  const key = razorPayConfig.key_id;

  useImperativeHandle(
    ref,
    () => ({
      verify: async (asked) => {
        if (!asked || !key) return Promise.reject();
        setModal({ visible: true, vpa: asked });
        try {
          return await new Promise<Verdict>((resolve, reject) => {
            giveUp.current = reject;
            checkVpaValidation(asked, key).then(resolve, reject);
          });
        } finally {
          setModal((modal) => ({ ...modal, visible: false }));
        }
      },
    }),
    [key],
  );

  return (
    <ModalWindow
      animationType="fade"
      onClose={() => giveUp.current?.()}
      statusBarTranslucent
      transparent
      visible={visible}
    >
      <View style={styles.backdrop}>
        <View accessibilityLiveRegion="polite" style={styles.box} testID="checkout_verifying">
          <ActivityIndicator color={COLORS.purple} size="large" />
          <RoleText kind="heading" style={styles.text}>
            {checkoutStrings.vry_upi_id_mobile_no}
          </RoleText>
          <RoleText style={styles.text} tone="quiet">
            {vpa}
          </RoleText>
        </View>
      </View>
    </ModalWindow>
  );
};

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.black60 },
  box: {
    width: 260,
    alignItems: 'center',
    gap: 8,
    padding: 24,
    borderRadius: 16,
    backgroundColor: COLORS.white,
  },
  text: { textAlign: 'center' },
});
