/*
 * Looks up the texts, icon, buttons and events for an error type in `ErrorDetails` and lays them
 * out, with the options able to replace the subtitle or take parts away. It reports that the
 * message was shown and that support was asked for, and leaves what a press leads to with the
 * callbacks. Help comes in one of two forms that exclude each other: the support box for types
 * with `showHelp`, or the small link for the rent service.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { trackEvent } from '../../shared/analytics';
import type { PaymentErrorParams } from '../payrentRoutes';
import { ErrorDetails } from './ErrorDetails';
import { NeedHelpLink } from './NeedHelpLink';
import { outcomeEvents } from './outcomeEvents';
import { outcomeStrings } from './outcomeStrings';

interface PaymentErrorMessageProps {
  options: PaymentErrorParams;
  /** Of the page on which it opens. */
  serviceName?: string;
  /**
   * No press closes the message from in here. Whoever passes these callbacks has to see to that.
   */
  onRetry: () => void;
  onSecondaryButtonPress: () => void;
  onCross: () => void;
  /** Gets what the payer reads here. */
  onSupportPress: (error: string) => void;
}

/**
 * Reports once for each `options` object, because the effect compares it by identity: a caller
 * that builds a new one on every render would report every time.
 */
const useShownEvent = (options: PaymentErrorParams): void =>
  useEffect(() => {
    const { type, subtitle, package_name = '', sendEvents = true } = options;
    const { category, shown } = ErrorDetails[type].event;
    // Stands outside the `sendEvents` check, so the text of an account error is reported even when
    // the caller has turned the ordinary event off.
    if (type === 'ACCOUNT_ERROR')
      trackEvent(outcomeEvents.CUSTOM_MESSAGE, outcomeEvents.OPENED, { message: subtitle });
    if (sendEvents) trackEvent(category, shown, { package_name });
  }, [options]);

/** Says how a payment ended that didn't succeed: whether money was taken, and what next. */
export const PaymentErrorMessage = ({
  options,
  serviceName,
  onRetry,
  onSecondaryButtonPress,
  onCross,
  onSupportPress,
}: PaymentErrorMessageProps) => {
  useShownEvent(options);
  const roles = useRoles();
  const { type, transactionId, disableNeedHelp = false } = options;
  const details = ErrorDetails[type];
  const { icon: Icon, money, secondaryButtonText, showHelp, showTransactionId } = details;
  // Nobody looks again for who gave no way to: the button would only close the message.
  const retryText = type === 'TRANSACTION_PENDING' && !options.onRetry ? undefined : details.retryText;
  // With `||` an empty subtitle from the caller also gives way to the type's own. The same text is
  // shown and handed to support, so the two can't differ.
  const subtitle = options.subtitle || details.subTitle;

  // Serves both the support box and the link. The link appears only when `showHelp` is false, so a
  // press on it reaches `onSupportPress` without a click event from here.
  const askSupport = (): void => {
    if (showHelp) trackEvent(details.event.category, details.event.supportClick);
    onSupportPress(subtitle);
  };
  // `disableNeedHelp` takes away only this link; the support box of a type with `showHelp` stays.
  const hasLink = !showHelp && !disableNeedHelp && serviceName === orderTypes.TAVRENO_RENT;
  // Built once and placed by `asksFirst`, above the buttons or below them. Without `showHelp` it
  // is false, which React draws as nothing.
  const help = showHelp && (
    <View style={[styles.support, { borderColor: roles.line }]}>
      <RoleText style={styles.offer} tone="quiet">
        {outcomeStrings.supportOffer}
      </RoleText>
      <PressArea hitSlop={12} onPress={askSupport} testID="paymentErrorSupport">
        <RoleText tone="accent">{outcomeStrings.contactSupport}</RoleText>
      </PressArea>
    </View>
  );
  return (
    <View accessibilityRole="alert" style={styles.message} testID={`paymentError-${type}`}>
      <PressArea accessibilityLabel="Close" hitSlop={12} onPress={onCross} style={styles.cross}>
        <X color={roles.quiet} size={20} />
      </PressArea>
      <Icon color={roles[details.tone]} size={36} />
      <RoleText kind="title" style={styles.title}>
        {details.title}
      </RoleText>
      <RoleText style={styles.centred}>{subtitle}</RoleText>
      {money && (
        <RoleText style={styles.centred} tone="quiet">
          {money}
        </RoleText>
      )}
      {showTransactionId && transactionId ? (
        <RoleText kind="note" selectable style={styles.transaction} tone="quiet">
          {outcomeStrings.transaction(transactionId)}
        </RoleText>
      ) : null}
      {details.asksFirst && help}
      <View style={styles.buttons}>
        {retryText && <PrimaryButton onPress={onRetry} testID="paymentErrorRetry" title={retryText} />}
        {secondaryButtonText && (
          <PressArea
            onPress={onSecondaryButtonPress}
            style={[styles.secondary, { backgroundColor: roles.inset }]}
            testID="paymentErrorSecondary"
          >
            <RoleText kind="button" tone="accent">
              {secondaryButtonText}
            </RoleText>
          </PressArea>
        )}
      </View>
      {!details.asksFirst && help}
      {hasLink && <NeedHelpLink onPress={askSupport} />}
    </View>
  );
};

const styles = StyleSheet.create({
  message: { alignItems: 'center', gap: 8, paddingHorizontal: 24, paddingTop: 8, paddingBottom: 24 },
  cross: { position: 'absolute', top: 0, right: 20, zIndex: 1 },
  title: { marginTop: 8, textAlign: 'center' },
  centred: { textAlign: 'center' },
  transaction: { marginTop: 8 },
  buttons: { alignSelf: 'stretch', gap: 12, marginTop: 20 },
  secondary: { minHeight: 49, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  support: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    gap: 12,
    marginTop: 12,
    paddingTop: 16,
    borderTopWidth: 1,
  },
  offer: { flex: 1 },
});
