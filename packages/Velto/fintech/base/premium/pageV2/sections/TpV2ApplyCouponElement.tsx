/*
 * Shows the coupon row of the shop, either as a way to the coupon screen or as an applied discount
 * with a remove button. The store's coupon percent alone decides which of the two is drawn.
 * Pressing the empty row logs the press and navigates, while removing clears the coupon in the
 * store, which brings the empty row back. Nothing is drawn for a visitor who has seen the
 * gamification screen.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import { MaybePressArea } from '@tavreno/common/ui/buttons/MaybePressArea';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic, TpPremiumColors } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import { resumeTpV2Timer, storeActions } from '../state/pageV2Actions';
import { EA } from '../state/pageV2Events';
import { STRINGS } from '../state/STRINGS';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { sectionStyles } from './sectionStyles';
import { TpProductBg } from './TpProductBg';
import { useShopEvents } from './useShopEvents';

interface TpCouponSectionProps {
  /** What the coupon gives. Empty when there is none. */
  couponText: string;
  /**
   * Runs only while couponText is empty; an applied coupon takes the press away from the row.
   */
  onPress: () => void;
  /**
   * Reached through the remove button, which exists only when a coupon is applied.
   */
  onRemove: () => void;
}

/**
 * An empty couponText switches everything at once: the row becomes pressable, the border loses its
 * active look, the title falls back to the apply prompt, and a chevron takes the remove button's
 * place.
 */
const TpCouponSection = ({ couponText, onPress, onRemove }: TpCouponSectionProps) => (
  <MaybePressArea
    activeOpacity={0.8}
    onPress={couponText ? undefined : onPress}
    style={sectionStyles.section}
    testID="tpV2Coupon"
  >
    <TpProductBg isActive={couponText !== ''}>
      <View style={styles.row}>
        <BadgePercent color={Generic.white100} size={16} />
        <BaseText look={styles.title}>
          {couponText || STRINGS.APPLY_COUPON}
          {couponText !== '' && <BaseText look={styles.applied}>{` ${STRINGS.COUPON_APPLIED}`}</BaseText>}
        </BaseText>
        {couponText ? (
          <PressArea hitSlop={12} onPress={onRemove} testID="tpV2RemoveCoupon">
            <BaseText look={styles.remove}>{STRINGS.REMOVE}</BaseText>
          </PressArea>
        ) : (
          <ChevronRight color={Generic.white100} size={16} />
        )}
      </View>
    </TpProductBg>
  </MaybePressArea>
);

/** Lowers the price by a code. Who has played for a discount gets no other. */
export const TpV2ApplyCouponElement = () => {
  const dispatch = useSuiteDispatch();
  const navigation = usePageV2Navigation();
  const { hitCta } = useShopEvents();
  const hasPlayed = useSuiteSelector(TpPlanSelectors.getGamificationScreenSeen);
  // A percent of 20 becomes the text "20%". Zero or a missing value becomes an empty string, which
  // the row treats as no coupon.
  const percent = useSuiteSelector(tpV2Selectors.getTpV2CouponPercent);
  // Comes after all the hooks, so their order stays the same whether or not the row is drawn.
  if (hasPlayed) return null;
  return (
    <TpCouponSection
      couponText={percent ? `${percent}%` : ''}
      onPress={() => {
        // The press is logged before the coupon screen opens.
        hitCta(EA.APPLY_COUPON_CTA);
        navigation.navigate('TP_COUPON_SCREEN');
      }}
      onRemove={() => {
        // The code and its details are separate pieces of state and are cleared together, so
        // neither outlives the other. The timer action goes last, when the store no longer holds
        // the coupon.
        dispatch(storeActions.setTpV2Coupon(''));
        dispatch(storeActions.setTpV2CouponDetails(null));
        dispatch(resumeTpV2Timer());
      }}
    />
  );
};

/**
 * The title takes the free width, which pushes the remove button or the chevron to the right edge.
 */
const styles = StyleSheet.create({
  row: { height: 46, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  title: { ...Titles.t14_500, flex: 1, color: Generic.white100 },
  applied: { ...SubTitles.s12_400, color: Generic.white60 },
  remove: { ...Titles.t14_500, color: TpPremiumColors.active },
});
