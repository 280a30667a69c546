/*
 * Shows one policy in a sheet: head, order rows, the payment mode where the order has one, and the
 * expanded footer. Whether the sheet is visible is up to the parent, while the footer closes it
 * through a ref on the wrapper.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import type { Policy } from '../insuranceTypes';
import { PolicyOrderDetailRows } from '../PolicyOrderDetailRows';
import { InsuranceModalWrapper, type CloseSheet } from './InsuranceModalWrapper';
import { PaymentModeRow } from './PaymentModeRow';
import { PolicyActionsFooter, type PolicyHandlers } from './PolicyActionsFooter';
import { PolicyHead } from './PolicyHead';

interface PolicyDetailModalProps extends PolicyHandlers {
  /**
   * May be undefined, so that a parent can keep the modal in its tree before a policy is chosen;
   * nothing is drawn then.
   */
  data: Policy | undefined;
  visible?: boolean;
  onClose: () => void;
}

/** A policy, with all that can be done with it. */
export const PolicyDetailModal = ({
  data,
  visible = false,
  onClose,
  ...handlers
}: PolicyDetailModalProps) => {
  const { line } = useRoles();
  // Lets the footer ask the wrapper itself to close instead of calling `onClose` directly, with
  // `whenGone` handed on to the wrapper's `close`. While no wrapper is mounted the ref is null,
  // and the optional call does nothing.
  const sheet = useRef<{ close: CloseSheet }>(null);
  // Has to stay below both hooks: returning before them would change the number of hooks between a
  // render without a policy and one with it, which React doesn't allow.
  if (!data) return null;
  const { order } = data;
  return (
    <InsuranceModalWrapper ref={sheet} onClose={onClose} visible={visible}>
      <View style={styles.content} testID="policyDetail">
        <RoleText kind="title">{otherServicesStrings.policyDetail}</RoleText>
        <PolicyHead data={data} />
        <View style={[styles.rule, { backgroundColor: line }]} />
        <View style={styles.rows}>
          <PolicyOrderDetailRows
            order={order}
            renderTextRow={(label, value) => (
              <RoleText tone="quiet">
                {`${label.trim()}: `}
                <RoleText>{value}</RoleText>
              </RoleText>
            )}
          />
          {order.paymentModeId !== undefined && <PaymentModeRow paymentModeId={order.paymentModeId} />}
        </View>
        <PolicyActionsFooter
          {...handlers}
          data={data}
          isExpanded
          onClose={(whenGone) => sheet.current?.close(whenGone)}
        />
      </View>
    </InsuranceModalWrapper>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 24 },
  rule: { height: 1 },
  rows: { gap: 8 },
});
