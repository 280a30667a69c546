/*
 * Shows the line of consent below a payment, with a link that opens the terms in
 * TermsWebViewModal. It draws nothing while the checkout has no order.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useCheckoutSelector } from '@tavreno/common/domain/checkout/pages/useCheckout';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { getOrderDetailInfo } from './ownerCheckoutState';
import { TermsWebViewModal } from './TermsWebViewModal';

const { I_AGREE_TXT, PRIVACY_POLICY_TXT } = SELLER_CONSTANTS;

/** Who pays agrees to the terms, and can read them. */
export const TermsAgreementText = () => {
  // Compares with null strictly, which is what the slice holds without an order. The boolean
  // spares a new render when only the order's contents change.
  const hasOrder = useCheckoutSelector((state) => getOrderDetailInfo(state as never) !== null);
  // The modal is mounted only while this is true, so closing it also runs its cleanup of the
  // cookies.
  const [isOpen, setOpen] = useState(false);
  if (!hasOrder) return null;
  return (
    <>
      <RoleText kind="note" style={styles.line} tone="quiet">
        {I_AGREE_TXT}
        <RoleText accessibilityRole="link" kind="note" onPress={() => setOpen(true)} tone="accent">
          {PRIVACY_POLICY_TXT}
        </RoleText>
      </RoleText>
      {isOpen && <TermsWebViewModal onClose={() => setOpen(false)} url={SELLER_URLS.orderReviewTnCUrl} />}
    </>
  );
};

const styles = StyleSheet.create({ line: { marginTop: 8, textAlign: 'center' } });
