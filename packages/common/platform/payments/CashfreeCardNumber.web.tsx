import { useEffect, useEffectEvent, useId, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CardNumberReport, CashfreeCardNumberProps } from './cardNumberProps';
import { payWithField } from './CashfreeSdk';
import { gatewaySdk } from './gatewaySdk';

interface FieldLook {
  name: string;
  testID?: string;
  color?: string;
  fontSize?: number;
  fontFamily?: string;
}

export interface CashfreeFields {
  /** Draws the field into an element, and answers how to take it away. */
  drawField(
    id: string,
    into: Element,
    look: FieldLook,
    onReport: (report: CardNumberReport) => void,
  ): () => void;
}

/** The page draws the gateway's field. What is typed there stays there. */
export const CashfreeCardNumber = ({
  name,
  editable = true,
  onReport,
  style,
  testID,
  ref,
}: CashfreeCardNumberProps) => {
  const place = useRef<View>(null);
  const fieldId = useId();
  const report = useEffectEvent(onReport);
  useImperativeHandle(ref, () => ({
    doPaymentWithPaymentSessionId: (card, session) => payWithField(fieldId, card, session),
  }));

  const { color, fontSize, fontFamily } = StyleSheet.flatten(style) ?? {};
  useEffect(() => {
    const look = { name, testID, color: color as string | undefined, fontSize, fontFamily };
    const into = place.current as unknown as Element;
    return gatewaySdk<CashfreeFields>('Cashfree').drawField(fieldId, into, look, (told) => report(told));
  }, [fieldId, name, testID, color, fontSize, fontFamily]);

  return <View ref={place} style={[style, !editable && styles.closed]} />;
};

const styles = StyleSheet.create({ closed: { pointerEvents: 'none' } });
