/*
 * Closes the order review with small print: the agreement with a link to the terms, a sentence on
 * which listings the plan doesn't apply to, and the conditions of the package if it has any. The
 * texts follow from the order's plan, service and category. The only state is whether the terms
 * are open in their web view.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PROPERTY_CATEGORY_TYPES } from '@tavreno/common/shared/constants/vocabulary';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { SELLER_URLS } from '../../shared/SELLER_URLS';
import { TermsWebViewModal } from '../checkout/TermsWebViewModal';
import type { OwnerOrder } from '../order/OwnerOrder';
import { getPackagePriceConditionsStr2 } from '../pricing/paymentBlocker';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';

const { I_AGREE_TXT, PRIVACY_POLICY_TXT, SERVICE_PG, SERVICE_RENT } = SELLER_CONSTANTS;

/** The terms of an order, and for which listings its package is. */
export const OrderReviewTermsFooter = ({ order: { plan, service, isCommercial } }: { order: OwnerOrder }) => {
  // The web view is mounted only while this is true, so the page isn't loaded before the link is
  // pressed and starts anew at each opening.
  const [isOpen, setOpen] = useState(false);
  const { COMMERCIAL, RESIDENTIAL } = PROPERTY_CATEGORY_TYPES;
  // Worked out from the package data and from whether the service is exactly SERVICE_RENT; other
  // services, PG among them, pass false.
  const conditions = getPackagePriceConditionsStr2(plan.data, service === SERVICE_RENT);
  // The link is a text nested in a text, so it wraps with the sentence and the full stop follows
  // it directly.
  return (
    <View style={styles.footer}>
      <RoleText kind="note" style={styles.text} tone="quiet">
        {I_AGREE_TXT}
        <RoleText
          accessibilityRole="link"
          kind="note"
          onPress={() => setOpen(true)}
          testID="reviewTerms"
          tone="accent"
        >
          {PRIVACY_POLICY_TXT}
        </RoleText>
        .
      </RoleText>
      <RoleText kind="note" numberOfLines={2} style={styles.text} tone="quiet">
        {REVIEW_TEXTS.PLANS_NOT_APPLICABLE_TEXT(
          (isCommercial ? COMMERCIAL : RESIDENTIAL).title,
          service === SERVICE_PG,
        )}
      </RoleText>
      {conditions !== '' && (
        <RoleText kind="note" numberOfLines={3} style={styles.text}>
          {conditions}
        </RoleText>
      )}
      {isOpen && <TermsWebViewModal onClose={() => setOpen(false)} url={SELLER_URLS.orderReviewTnCUrl} />}
    </View>
  );
};

const styles = StyleSheet.create({
  footer: { rowGap: 4, paddingHorizontal: 16 },
  text: { textAlign: 'center' },
});
