/*
 * Shows a sheet after a failed payment that names the first cashback and offers a retry.
 * showNewUserCashback hands the sheet and its backdrop to showPocModal. The sheet takes the reason
 * and the retry handler from its props, but selects the cashback from the store itself. It reports
 * once that it was seen, and from there either closes for a retry or gives way to the support
 * form.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, FadeIn } from 'react-native-reanimated';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { trackEvent } from '../../shared/analytics';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { hideModal, showPocModal } from '../modal/showPocModal';
import { NeedHelpLink } from '../outcome/NeedHelpLink';
import { SupportFormSheet } from '../outcome/SupportFormSheet';
import { EA } from '../shared/payRentEvents';
import { paymentEvents } from './paymentEvents';

const { NEW_USER_CASHBACK, POP_UP_SEEN, DISCOUNT_PCT } = paymentEvents;

/** "10%", or an amount. Empty when nothing is configured. */
const getFirstCashback = ({ configData }: SuiteState): number | string => {
  // The configuration is read as untyped data, so each level goes through fieldsOf before a field
  // is taken from it.
  const config = fieldsOf(configData.pocDiscountsConfig.data);
  // Two differently spelled keys are tried: the nested valueToDisplay wins, then the flat
  // firstUserCashback. Because of ||, a valueToDisplay of 0 falls through as well: "10%" beside 50
  // gives "10%", while 0 beside 50 gives 50.
  const value = fieldsOf(config.firstusercashback).valueToDisplay || config.firstUserCashback;
  // An object, a boolean or null can't be put into the sentence or the event, so it counts as not
  // configured.
  return typeof value === 'number' || typeof value === 'string' ? value : '';
};

/** The button comes once the promise has been read. */
const appear = FadeIn.delay(500).duration(600).easing(Easing.ease);

/** The form takes this one's place in the sheet. */
const askSupport = (): void =>
  showPocModal({
    renderedComponent: () => <SupportFormSheet error="" serviceName={orderTypes.TAVRENO_RENT} />,
  });

interface NewUserCashbackWrapperProps {
  /** Why the payment has failed. */
  reason?: string;
  onRetryPress?: () => void;
}

/** Reminds a newcomer whose payment has failed of what the first one brings. */
export const NewUserCashbackWrapper = ({ reason, onRetryPress }: NewUserCashbackWrapperProps) => {
  const cashback = useSuiteSelector(getFirstCashback);
  // An effect event sees the current cashback without being a dependency. The effect can therefore
  // keep its empty list and report once per mount, even if the configuration changes while the
  // sheet is open.
  const reportSeen = useEffectEvent(() =>
    trackEvent(NEW_USER_CASHBACK, POP_UP_SEEN, { [DISCOUNT_PCT]: cashback }),
  );
  useEffect(() => reportSeen(), []);

  const retry = (): void => {
    // The handler is passed to hideModal and not called here, so that closing and retrying stay in
    // one hand. It may be undefined, since the prop is optional.
    hideModal(onRetryPress);
    trackEvent(NEW_USER_CASHBACK, EA.RETRY_CLICKED);
  };
  return (
    <View style={styles.sheet}>
      <RoleText accessibilityRole="alert" style={styles.centred} tone="quiet">
        {reason}
      </RoleText>
      <RoleText kind="title" style={styles.centred}>
        {otherServicesStrings.cashbackAmt(cashback)}
      </RoleText>
      <RoleText numberOfLines={1} style={styles.centred}>
        {otherServicesStrings.exclusivelyForYou}
      </RoleText>
      <Animated.View entering={appear} style={styles.button}>
        <PrimaryButton onPress={retry} title={otherServicesStrings.retryPayment} />
      </Animated.View>
      <NeedHelpLink onPress={askSupport} />
    </View>
  );
};

const Backdrop = () => (
  <Gradient
    colors={[VELTO_COLORS.black2, VELTO_COLORS.darkPurple_3d]}
    end={{ x: 1, y: 0 }}
    start={{ x: 0.5, y: 0.5 }}
    style={StyleSheet.absoluteFill}
  />
);

/**
 * The props stay those of this call: a caller whose reason changes has to show the sheet again.
 * The cashback does follow the store.
 */
export const showNewUserCashback = (props: NewUserCashbackWrapperProps): void =>
  showPocModal({
    extraView: () => <Backdrop />,
    renderedComponent: () => <NewUserCashbackWrapper {...props} />,
  });

const styles = StyleSheet.create({
  sheet: { gap: 8, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 32 },
  centred: { textAlign: 'center' },
  button: { marginTop: 24 },
});
