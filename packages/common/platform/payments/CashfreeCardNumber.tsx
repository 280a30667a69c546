import { useId, useImperativeHandle } from 'react';
import type { NativeSyntheticEvent, ViewProps } from 'react-native';
import { requireNativeComponent } from 'react-native';
import type { CardNumberReport, CashfreeCardNumberProps } from './cardNumberProps';
import { payWithField } from './CashfreeSdk';

interface NativeProps extends ViewProps {
  fieldId: string;
  sessionId: string;
  editable: boolean;
  onReport: (event: NativeSyntheticEvent<CardNumberReport>) => void;
}

const NativeField = requireNativeComponent<NativeProps>('CashfreeCardNumber');

/** The gateway's own field: the app never learns the number that is typed into it. */
export const CashfreeCardNumber = ({
  name,
  editable = true,
  onReport,
  ref,
  ...rest
}: CashfreeCardNumberProps) => {
  const fieldId = useId();
  useImperativeHandle(ref, () => ({
    doPaymentWithPaymentSessionId: (card, session) => payWithField(fieldId, card, session),
  }));
  return (
    <NativeField
      accessibilityLabel={name}
      editable={editable}
      fieldId={fieldId}
      onReport={({ nativeEvent }) => onReport(nativeEvent)}
      {...rest}
    />
  );
};
