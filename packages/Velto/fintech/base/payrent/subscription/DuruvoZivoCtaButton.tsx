/*
 * Draws one button in two looks: the primary one names the price and may carry a badge with the
 * monthly charge, the secondary one is underlined text for putting the choice off. The price comes
 * from the store and not from props, so a caller passes just a handler, a look and small print,
 * all of them optional.
 */
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { DuruvoZivoSelectors } from './DuruvoZivoSelectors';
import { subscriptionTexts } from './subscriptionTexts';

/**
 * Each value equals its key, so a caller can pass the plain string 'secondary' and still match the
 * comparison with types.primary.
 */
export const types = { primary: 'primary', secondary: 'secondary' } as const;

interface DuruvoZivoCtaButtonProps {
  onPress?: () => void;
  type?: keyof typeof types;
  /** What the press does, in small print. */
  totalPaySubText?: string;
}

/** Subscribes, or leaves it for later. */
export const DuruvoZivoCtaButton = ({
  onPress = EMPTY_STATE.METHOD,
  type = types.primary,
  totalPaySubText = '',
}: DuruvoZivoCtaButtonProps) => {
  // Both fields may be missing. A missing price would read as ₹0, which SubscriptionPlan avoids by
  // drawing the primary button only when the price is above 0.
  const { displayPrice, validityInMonths } = useSuiteSelector(DuruvoZivoSelectors.getPocSubscriptionDetails);
  const isPrimary = type === types.primary;
  // An empty string means that there is no monthly charge to show, and the badge is then left out.
  const monthly = subscriptionTexts.getMonthlyCharge(displayPrice, validityInMonths);
  return (
    <PressArea
      activeOpacity={0.7}
      debounceTime={500}
      onPress={onPress}
      style={[styles.button, isPrimary && styles.primary]}
      testID={isPrimary ? 'subscribe' : 'remind_later'}
    >
      <View style={styles.row}>
        <SimpleText
          fontType={isPrimary ? 'medium' : 'normal'}
          style={isPrimary ? styles.white : styles.later}
          text={
            isPrimary
              ? subscriptionTexts.subscribedFor(`₹${numberWithCommas(displayPrice ?? 0)}`)
              : subscriptionTexts.remindLater
          }
          type={isPrimary ? textTypes.large : textTypes.small}
        />
        {isPrimary && monthly !== '' && (
          <View style={styles.badge}>
            <SimpleText fontType="medium" style={styles.white} text={monthly} type={textTypes.smaller} />
          </View>
        )}
      </View>
      {totalPaySubText !== '' && (
        <SimpleText style={styles.sub} text={totalPaySubText} type={textTypes.smaller} />
      )}
    </PressArea>
  );
};

/**
 * The later entry of a style array wins, so primary raises the minimum height from 44 to 52.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', minHeight: 44, gap: 2, paddingHorizontal: 12 },
  primary: { minHeight: 52, borderRadius: 10, backgroundColor: COLORS.purple },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  white: { color: COLORS.white },
  later: { color: COLORS.white, opacity: 0.8, textDecorationLine: 'underline' },
  badge: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 8, backgroundColor: '#ffffff33' },
  sub: { color: COLORS.white, opacity: 0.5, textAlign: 'center' },
});
