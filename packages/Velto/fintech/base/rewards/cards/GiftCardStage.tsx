/*
 * Runs the window in which a closed card is broken open, from pulling the coin to leaving.
 * Releasing the coin sends the claim, and the store's answer then moves the stage from waiting to
 * breaking or to an error. Breaking swaps the closed card for the broken one, starts the clock for
 * leaving and chooses the line beneath by result. Every way out goes through the exit hook, which
 * also supplies the styles and the place for the opened card. The coin's pull travels in a shared
 * value, so the card and the floor follow it without a render.
 */
import X from 'lucide-react-native/icons/x';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  FadeIn,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch } from 'react-redux';
import { RENT_PAY_EVENT_CATEGORIES } from '@tavreno/common/frame/analytics/RENT_PAY_EVENT_CATEGORIES';
import { giftCardStrings } from '@tavreno/common/shared/strings/giftCardStrings';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { ModalWindow } from '@tavreno/common/ui/sheets/ModalWindow';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CouponActions } from '../coupons/CouponActions';
import { CouponSelector } from '../coupons/CouponSelector';
import { GIFT_CARD_TYPES, isExpired, isUnclaimed, isValidAmountToClaim } from '../rewardCards';
import { BreakingCard, CARD_SIZE } from './BreakingCard';
import { CoinPull } from './CoinPull';
import { Confetti } from './Confetti';
import { OpenedFace } from './GiftCard';
import { cardTypeOf } from './giftCardTexts';
import type { Frame } from './measureSoon';
import { REWARD_CARD_IMAGES } from './REWARD_CARD_IMAGES';
import { StageFloor } from './StageFloor';
import { useStageExit } from './useStageExit';

// Points
const RELEASE_POSITION = 90;
/**
 * Room above the card at full size. It shrinks by the same factor as the card and the gap below
 * it.
 */
const TOP = 40;
/** From the card to the line below it. */
const GAP = 32;
/** That line, and the room of the coin with what it says. */
const BENEATH = 280;
/** Between the card and the edges of a narrow screen. */
const SIDES = 32;

/** Milliseconds from the break until the payer has read what the card held. */
const SHOWN = { jackpot: 8500, win: 6500, miss: 3600 };

export interface GiftCardStageProps {
  orderId: number | string;
  couponId: number | string;
  /**
   * Only sent along with the claim; nothing drawn here depends on it.
   */
  rewardType?: string;
  /**
   * This and the next flag shape the opened face that is laid over the page on leaving, not the
   * stage itself.
   */
  isSquare?: boolean;
  isOnCardsPage?: boolean;
  /** The payee has the money of the payment. */
  isPaidOut?: boolean;
  /** The page's category in analytics. */
  source: string;
  /** Where the card's place on the page is then, in the window. */
  measurePlace: () => Promise<Frame | undefined>;
  /**
   * Not called here but handed to the exit hook.
   */
  onClosed: () => void;
}

/** What becomes of the money is said once the payer has seen how much it is. */
const AFTER_AMOUNT = FadeIn.delay(3000).duration(400);

/**
 * One swing of the shaking card, short enough that a series of them looks like trembling.
 */
const lean = (to: number) => withTiming(to, { duration: 45 });

const { GIFT_CARD_AMOUNT_SEEN, GIFT_CARD_SCREEN_OPENED } = RENT_PAY_EVENT_CATEGORIES;
const { animatedBreakCardScreen, jackpotCard } = giftCardStrings;

/**
 * The window in which a closed card is broken open. Whether the card is open says the state: a claim that went on after
 * the window was left counts here too.
 */
export const GiftCardStage = ({
  orderId,
  couponId,
  rewardType,
  isSquare = false,
  isOnCardsPage = false,
  isPaidOut = false,
  source,
  measurePlace,
  onClosed,
}: GiftCardStageProps) => {
  const dispatch = useDispatch();
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const card = useSuiteSelector((state) => CouponSelector.getCouponGiftCardDataForOrderId(state, couponId));
  const claim = useSuiteSelector((state) => CouponSelector.getClaimStatus(state, couponId));
  // Set by the first release and not cleared while the window lives. Without it a card that is
  // already open would break before the payer has touched the coin.
  const [wasReleased, setReleased] = useState(false);

  // Either sign is enough: the card's own status, or a claim that succeeded while the card's data
  // still says unclaimed.
  const isOpen = !isUnclaimed(card.status) || claim === 'success';
  // An error that was already in the state when the window opened stays unseen until the coin is
  // released. With claim 'error' and no release, this flag and the two below are all false, and
  // the card simply lies closed.
  const hasFailed = wasReleased && !isOpen && claim === 'error';
  // Covers whatever claim status is neither success nor error, so also the moment after the
  // dispatch when the state has not changed yet.
  const isWaiting = wasReleased && !isOpen && !hasFailed;
  // If the card was opened meanwhile, the release alone makes this true and the card breaks at
  // once, with no wait.
  const isBreaking = wasReleased && isOpen;

  const { amount = 0 } = card;
  const cardType = cardTypeOf(card);
  // The amount is tested before the type, so a jackpot card without a valid amount counts as a
  // miss: it gets no confetti and the shortest stay.
  const result = isValidAmountToClaim(amount)
    ? cardType === GIFT_CARD_TYPES.JACKPOT
      ? 'jackpot'
      : 'win'
    : 'miss';

  // On a small screen the card shrinks.
  const fit = Math.min(
    1,
    (width - SIDES) / CARD_SIZE.width,
    (height - top - BENEATH) / (TOP + CARD_SIZE.height + GAP),
  );
  // The centre of the card as drawn, in window coordinates. Both the margin above and the card
  // shrink by `fit`, while the safe area does not. If the card were 300 high and `top` 24, this
  // gives y = 24 + (40 + 150) = 214 at full size, and 24 + 95 = 119 at half size. Change it
  // together with the margin and the transform origin below.
  const middle = { x: width / 2, y: top + (TOP + CARD_SIZE.height / 2) * fit };
  const exit = useStageExit({ measurePlace, middle, onClosed });
  // Shared by the window's close request, the tap on the stage, the close button and the timer. It
  // tells the exit whether the card was broken at that moment.
  const leave = (): void => void exit.leave(isBreaking);

  useEffect(() => trackEvent(source, GIFT_CARD_SCREEN_OPENED), [source]);
  // Sent when the card breaks, and again should the amount or the source change while it is shown.
  useEffect(() => {
    if (isBreaking) trackEvent(source, GIFT_CARD_AMOUNT_SEEN, { amount });
  }, [source, isBreaking, amount]);

  // `leave` is a new function on each render. As an effect event the timer calls the latest one,
  // yet it is no dependency that would restart the timer with every render.
  const leaveInTime = useEffectEvent(leave);
  useEffect(() => {
    if (!isBreaking) return undefined;
    // If the amount reaches the store only after the break, `result` may change, from a miss to a
    // win for example. The old timer is then cleared and the full 6500 ms start anew.
    const timer = setTimeout(() => leaveInTime(), SHOWN[result]);
    return () => clearTimeout(timer);
  }, [isBreaking, result]);

  // The coin's distance as a share of the release position: 45 of 90 points give 0.5, which moves
  // the card down by 4 points and stretches it by 1.25 percent.
  const pull = useSharedValue(0);
  const angle = useSharedValue(0);
  useEffect(() => {
    // The swinging repeats without end, so it has to be replaced: setting `lean(0)` cancels it and
    // brings the card upright.
    angle.set(isWaiting ? withRepeat(withSequence(lean(1.4), lean(-1.4)), -1, true) : lean(0));
  }, [angle, isWaiting]);
  const closedCard = useAnimatedStyle(() => ({
    transform: [
      { translateY: pull.get() * 8 },
      { scaleY: 1 + pull.get() * 0.025 },
      { rotate: `${angle.get()}deg` },
    ],
  }));

  // After a failed claim the card is still closed, so releasing the coin again sends a new claim.
  // A card that is already open skips the claim and only breaks.
  const release = (): void => {
    if (!isOpen) dispatch(CouponActions.claimCouponCard({ orderId, couponId, rewardType }));
    setReleased(true);
  };

  /** No money comes of a card that was opened too late. */
  const late = isExpired(card.status) ? otherServicesStrings.cashbackExpired : undefined;
  // Waiting shares the text of the closed card. An expired card replaces both winning texts, while
  // a miss says nothing. The text is also the `key` of its view below, so a changed text mounts a
  // new view and its delayed fade in can run.
  const info = {
    closed: hasFailed
      ? otherServicesStrings.somethingWentWrongError
      : animatedBreakCardScreen.initialInfoText,
    jackpot: late ?? jackpotCard.afterBreakCardAnimationInfo,
    win: late ?? animatedBreakCardScreen.afterBreakCardAnimationInfo(isPaidOut),
    miss: '',
  }[isBreaking ? result : 'closed'];

  // Until the break the stage ignores taps and the close button is the way out; afterwards the
  // whole stage is one button. The opened face is a sibling of the stage, not a child, so the
  // stage's own exit style doesn't affect it, and it is mounted only once the exit has a place for
  // it.
  return (
    <ModalWindow animationType="fade" onClose={leave} statusBarTranslucent transparent>
      <Animated.View style={[styles.fill, exit.stage]} testID="gift_card_stage">
        <KitImage resizeMode="cover" source={REWARD_CARD_IMAGES.stage} style={styles.background} />
        {!isBreaking && <StageFloor pull={pull} />}
        <PressArea
          accessible={isBreaking}
          activeOpacity={1}
          disabled={!isBreaking}
          onPress={leave}
          style={StyleSheet.absoluteFill}
          testID="gift_card_stage_done"
        >
          <View style={[styles.column, { marginTop: top + TOP * fit }]}>
            <View
              style={{ height: CARD_SIZE.height * fit, transform: [{ scale: fit }], transformOrigin: 'top' }}
            >
              {isBreaking ? (
                <BreakingCard amount={amount} cardType={cardType} style={exit.brokenCard} />
              ) : (
                <Animated.View style={[CARD_SIZE, closedCard]}>
                  <KitImage source={REWARD_CARD_IMAGES.giftCardSq} style={styles.background} />
                </Animated.View>
              )}
            </View>
            <Animated.View
              accessibilityLiveRegion="polite"
              key={info}
              style={[styles.info, { marginTop: GAP * fit }, exit.info]}
            >
              <Animated.View entering={isBreaking ? AFTER_AMOUNT : undefined}>
                <SimpleText
                  style={styles.text}
                  text={info}
                  type={fit < 0.9 ? textTypes.small : textTypes.regular}
                />
              </Animated.View>
            </Animated.View>
          </View>
        </PressArea>
        {!isBreaking && (
          <CoinPull
            isHeld={isWaiting}
            onCoinMove={(distance) => pull.set(distance / RELEASE_POSITION)}
            onCoinRelease={release}
            releasePosition={RELEASE_POSITION}
          />
        )}
        {isBreaking && result !== 'miss' && !late && <Confetti isGolden={result === 'jackpot'} />}
        {!isBreaking && (
          <PressArea
            accessibilityLabel="Close"
            hitSlop={12}
            onPress={leave}
            style={[styles.close, { top: top + 8 }]}
            testID="gift_card_stage_close"
          >
            <X color={COLORS.white80} size={24} />
          </PressArea>
        )}
      </Animated.View>
      {exit.place && (
        <Animated.View
          pointerEvents="none"
          style={[
            styles.opened,
            { left: exit.place.x, top: exit.place.y, width: exit.place.width, height: exit.place.height },
            exit.openedCard,
          ]}
        >
          <OpenedFace
            amount={amount}
            cardType={cardType}
            couponId={couponId}
            isOnCardsPage={isOnCardsPage}
            isPaidOut={isPaidOut}
            isSquare={isSquare}
            orderId={orderId}
            status={card.status}
          />
        </Animated.View>
      )}
    </ModalWindow>
  );
};

/**
 * `opened` has no size of its own, since its frame comes from the measured place on the page.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.black00 },
  background: { width: '100%', height: '100%' },
  column: { alignItems: 'center' },
  info: { paddingHorizontal: 20 },
  text: { color: COLORS.white, textAlign: 'center' },
  close: { position: 'absolute', right: 16 },
  opened: { position: 'absolute' },
});
