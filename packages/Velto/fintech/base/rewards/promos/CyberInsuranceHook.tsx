/*
 * Shows a card that advertises cyber insurance and opens the insurance landing page from its
 * button. Being seen on focus and being pressed are both reported through one helper, so the two
 * events share page and label. The component goes through `hideInPocApp` before it is exported, so
 * users of it get the wrapped one.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { trackEventAction } from '@tavreno/common/frame/analytics/trackEventAction';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { LinearGradientView } from '@tavreno/common/ui/surfaces/LinearGradientView';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { scale } from '@tavreno/common/ui/theme/wholeScaling';
import { EL } from '../../insurance/insuranceEvents';
import { INSURANCE_TYPE } from '../../insurance/insuranceTypes';
import { PROTECTION_IMAGES } from '../../insurance/PROTECTION_IMAGES';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { EC } from '../rewardsEvents';
import { useOnFocus } from '../useOnFocus';
import { hideInPocApp } from './hideInPocApp';
import { EA } from './promoEvents';
import { PromoButton } from './PromoButton';

/**
 * The title ends with a space because the price follows it in the same line of text.
 */
const OFFER = {
  title: 'Claim upto ',
  price: '₹1,00,000',
  subTitle: '& protection from Digital Frauds',
  ctaText: 'Know More',
} as const;

const LABEL = { type: EL.CYBER_SAFE };
/**
 * The second colour is also the card's background, so the gradient fades into it.
 */
const COLOURS = [COLORS.purple10, COLORS.black37];

/** Offers the insurance against fraud. */
export const CyberInsuranceHook = hideInPocApp(() => {
  const navigation = useSuiteNavigation();
  const dispatch = useDispatch();
  // `void` drops what `dispatch` returns, so callers get nothing to wait for.
  const track = (event: string): void => void dispatch(trackEventAction(EC.POC_REWARDS_PAGE, event, LABEL));
  useOnFocus(() => track(EA.INSURANCE_SEEN));
  const open = (): void => {
    track(EA.INSURANCE_CLICKED);
    // `type` chooses the product on the landing page and `from` names the place the user came
    // from.
    navigation.navigate('InsuranceLandingPage', {
      type: INSURANCE_TYPE.CYBER_INSURANCE,
      from: 'REWARDS_VIEW',
    });
  };
  // The gradient runs level from x -0.7 to 0.5. At the card's left edge it is already 0.7 / 1.2,
  // about 58%, of the way, and from the middle on the second colour is plain.
  return (
    <LinearGradientView colors={COLOURS} end={{ x: 0.5, y: 1 }} start={{ x: -0.7, y: 1 }} style={styles.card}>
      <KitImage source={PROTECTION_IMAGES.CYBER_INSURANCE} style={styles.icon} />
      <View style={styles.words}>
        <SimpleText style={styles.white} text={OFFER.title} type={textTypes.small}>
          <SimpleText fontType="medium" style={styles.white} text={OFFER.price} type={textTypes.regular} />
        </SimpleText>
        <SimpleText style={styles.faint} text={OFFER.subTitle} type={textTypes.smaller} />
      </View>
      <PromoButton onPress={open} testID="cyber_insurance_hook" title={OFFER.ctaText} />
    </LinearGradientView>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: scale(24),
    marginBottom: 16,
    paddingHorizontal: scale(14),
    paddingVertical: scale(8),
    borderRadius: 12,
    backgroundColor: COLORS.black37,
  },
  icon: { width: 24, height: 24, marginRight: 16 },
  words: { flex: 1, marginRight: 8 },
  white: { color: COLORS.white },
  faint: { color: COLORS.white_06 },
});
