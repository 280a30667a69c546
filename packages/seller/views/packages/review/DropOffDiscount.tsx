/*
 * Offers an order once more at a lower price for one minute. openDropOffDiscount shows a modal
 * with a headline, a close button and a card that prices the same wish with and without the
 * opt-out discount. Inside the card an animation fills the pay button while a timer of the same
 * length runs. Acceptance and the end of the time both hide the modal with a mark that says it
 * closed by itself, and onModalClose reads that mark to tell the caller whether the offer was
 * turned down. An accepted total travels along and reaches the caller through whenGone.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import X from 'lucide-react-native/icons/x';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { formatPrice } from '@tavreno/common/shared/format/formatPrice';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { HomeSelectors } from '../../shared/home';
import { hideModal, showModal } from '../../shared/modalBox';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import type { OrderWish } from '../order/OwnerOrder';
import { getPackageTitleName } from '../packageTitles';
import { getDisInAptUnits, getOptOutDis } from '../pricing/vouchers';
import { Confetti } from './Confetti';
import { GradientStickerText } from './GradientStickerText';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { useOwnerOrder } from './useOwnerOrder';

const { DROP_OFF_FAILED, DROP_OFF_HEADLINE, DROP_OFF_PACKAGE, DROP_OFF_TEXT, DROP_OFF_VALIDITY, PAY_WORD } =
  REVIEW_TEXTS;

/** So long the offer stands. */
const TIME = 60_000;
/**
 * Used both for the button's style and for the end value of the fill. The two must stay the same,
 * or the bar would stop short of the button's edge or pass it too early.
 */
const WIDTH = 312;

const rupees = (amount: number): string => formatPrice(amount, { noNotation: true });

/** Lies over the upper edge of the card. */
const Headline = () => {
  // The headline takes its figure from the voucher in the store, whereas the saving in the card is
  // the difference of two priced orders.
  const { voucherData } = useSellerSelector(HomeSelectors.getFlashDiscountData);
  return (
    <View style={styles.headline}>
      <View style={styles.confetti}>
        <Confetti />
      </View>
      <GradientStickerText text={DROP_OFF_HEADLINE(getDisInAptUnits(getOptOutDis(voucherData)))} />
    </View>
  );
};

/**
 * Hides the modal without the BY_ITSELF mark, so this close is reported as a dismissal.
 */
const CloseButton = () => (
  <PressArea accessibilityLabel="Close" hitSlop={12} onPress={() => hideModal()} style={styles.close}>
    <X color={ROLES.light.text} size={16} />
  </PressArea>
);

interface DropOffDiscountProps {
  /** The order without the discount. */
  wish: OrderWish;
  /** Its payment has just failed. */
  hasFailed?: boolean;
  /** With what is to be paid then. */
  onAccept: (amtWithDisc: number) => void;
  onFinishAnimation: () => void;
}

/** The last word to an owner who is about to go: the same order for less, if they pay before the button is full. */
const DropOffDiscount = ({ wish, hasFailed = false, onAccept, onFinishAnimation }: DropOffDiscountProps) => {
  // Both orders spread the same wish and override only optOutDiscount, so the difference of their
  // totals is what this discount saves. With totals of 1000 and 900 the card would say 100 and
  // strike out 1000 on the button.
  const { price: before, plan } = useOwnerOrder({ ...wish, optOutDiscount: 0 });
  const { price: after } = useOwnerOrder({ ...wish, optOutDiscount: 1 });
  const CtaWidth = useSharedValue(0);
  // Lets the timer call the latest onFinishAnimation without making it a dependency of the effect.
  // The opener creates a new arrow function each time it renders the card, and as a dependency
  // that would start the minute again.
  const finish = useEffectEvent(onFinishAnimation);
  // Starts the clock once per mount, since the shared value stays the same object between renders.
  useEffect(() => {
    // It is a clock, not an ornament.
    const look = { duration: TIME, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
    // The animation only paints. The offer is ended by the timer below, which takes the same TIME
    // so that the full button and the end coincide.
    CtaWidth.set(withTiming(scale(WIDTH), look));
    const timer = setTimeout(() => finish(), TIME);
    // A card that is closed early must not call finish later, when it could hide whatever modal is
    // open by then.
    return () => clearTimeout(timer);
  }, [CtaWidth]);
  // Runs as a worklet, so the width follows the shared value without a React render for each
  // frame.
  const fill = useAnimatedStyle(() => ({ width: CtaWidth.get() }));

  return (
    <View style={styles.card} testID="dropOffDiscount">
      {hasFailed && <RoleText style={styles.centred}>{DROP_OFF_FAILED}</RoleText>}
      <View style={styles.offer}>
        <BadgePercent color={ROLES.light.accent} size={14} />
        <RoleText>{DROP_OFF_TEXT(rupees(before.total - after.total))}</RoleText>
        <RoleText kind="note" style={styles.validity}>
          {DROP_OFF_VALIDITY}
        </RoleText>
      </View>
      <RoleText kind="note" style={styles.centred} tone="quiet">
        {DROP_OFF_PACKAGE(getPackageTitleName(plan.name))}
      </RoleText>
      <View style={styles.line} />
      <PressArea onPress={() => onAccept(after.total)} style={styles.button} testID="dropOffPay">
        <Animated.View style={[styles.fill, fill]} />
        <RoleText style={styles.pay}>
          {`${PAY_WORD} `}
          <RoleText style={styles.old}>{rupees(before.total)}</RoleText>
          {` ${rupees(after.total)}`}
        </RoleText>
      </PressArea>
    </View>
  );
};

interface DropOffOptions extends Pick<DropOffDiscountProps, 'wish' | 'hasFailed'> {
  /** Once the card is gone. */
  onAccept: DropOffDiscountProps['onAccept'];
  /** However it has gone. `isDismissed`: its reader doesn’t want it. */
  onClose: (isDismissed: boolean) => void;
}

/** Marks a card that closes by itself: nobody has turned it down. */
const BY_ITSELF = { hide_gateway_event_close: true } as const;

export const openDropOffDiscount = ({ wish, hasFailed, onAccept, onClose }: DropOffOptions): void =>
  showModal({
    disableSafeArea: true,
    headerComponent: () => <CloseButton />,
    isHeaderOwerFlow: true,
    modalHeaderComponent: () => <Headline />,
    // After acceptance or the end of the time the mark is true and isDismissed becomes false. A
    // close without the mark leaves the field undefined, which gives true.
    onModalClose: (_byUser, { hide_gateway_event_close: isByItself }) => onClose(!isByItself),
    // The accepted total is passed on in whenGone and not at the press itself, so the caller goes
    // on to the payment only after this modal has left.
    renderedComponent: () => (
      <DropOffDiscount
        hasFailed={hasFailed}
        onAccept={(total) => hideModal({ ...BY_ITSELF, whenGone: () => onAccept(total) })}
        onFinishAnimation={() => hideModal(BY_ITSELF)}
        wish={wish}
      />
    ),
  });

/**
 * The headline takes no touches, so it doesn't cover the close button for presses, and the card's
 * top padding leaves room for it. The fill is positioned absolutely and rendered before the price,
 * which therefore stays readable on top of it.
 */
const styles = StyleSheet.create({
  headline: {
    position: 'absolute',
    top: -36,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
  confetti: { position: 'absolute', top: -24 },
  close: {
    alignSelf: 'flex-end',
    margin: 12,
    padding: 6,
    borderRadius: 14,
    backgroundColor: COLORS.grey23,
  },
  card: { alignItems: 'center', rowGap: 12, paddingTop: 56, paddingHorizontal: 16, paddingBottom: 32 },
  centred: { textAlign: 'center' },
  offer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 8 },
  validity: {
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    color: COLORS.white,
    backgroundColor: COLORS.black51,
  },
  line: { alignSelf: 'stretch', height: 1, backgroundColor: ROLES.light.line },
  button: {
    width: scale(WIDTH),
    maxWidth: '100%',
    height: scale(48),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: COLORS.grey19,
  },
  fill: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: COLORS.green5 },
  pay: { ...TEXT_STYLES.button, color: COLORS.white },
  old: { ...TEXT_STYLES.button, color: COLORS.white, textDecorationLine: 'line-through' },
});
