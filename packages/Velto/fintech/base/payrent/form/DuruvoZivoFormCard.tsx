/*
 * Draws a promotional card for a subscription inside the payment form, with a checkbox and a link
 * to more details. Whether the box is ticked belongs to the parent, which passes checked and
 * changes it in onPressCheckbox; the card only displays it. The store supplies the price and the
 * savings for the offer text, and says whether the card should appear at all. The link opens the
 * subscription modal and leaves the tick as it is.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { setAlpha } from '@tavreno/common/ui/theme/setAlpha';
import { knowMoreWithArrow, subscribedAndSave } from '../../rewards/promos/duruvoZivoStrings';
import { PROMO_IMAGES } from '../../rewards/promos/PROMO_IMAGES';
import { trackEvent } from '../../shared/analytics';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { EA, EC } from '../shared/payRentEvents';
import { DuruvoZivoActions } from '../subscription/DuruvoZivoActions';
import { DuruvoZivoSelectors } from '../subscription/DuruvoZivoSelectors';
import { SUBSCRIPTION_IMAGES } from '../subscription/SUBSCRIPTION_IMAGES';

/**
 * React Native borders take one flat colour, so this gradient fills an outer box and shows only in
 * the 1 wide padding around the card.
 */
const BORDER = [setAlpha(COLORS.lightGrey41, 45), setAlpha(COLORS.grey20, 16.5)];
/**
 * Drawn from the right edge to the left at half height, with the first colour placed at 23.5% of
 * the way, so the change happens over the rest.
 */
const GROUND = [ROLES.dark.inset, ROLES.dark.page];

interface DuruvoZivoFormCardProps {
  /**
   * A controlled value: a press alone ticks nothing until the parent passes the new one. The
   * testID of the box follows it as well, ending in checked or unchecked, so a test has to look
   * for the other id after a press.
   */
  checked?: boolean;
  onPressCheckbox?: () => void;
}

/** Offers the subscription, with a box to tick. Nobody is offered what they have. */
export const DuruvoZivoFormCard = ({
  checked = false,
  onPressCheckbox = EMPTY_STATE.METHOD,
}: DuruvoZivoFormCardProps) => {
  const dispatch = useDispatch();
  const isHeld = useSuiteSelector(DuruvoZivoSelectors.getSubscribedOrInProgress);
  const { displayPrice, maxSavingsOnSinglePurchase } = useSuiteSelector(
    DuruvoZivoSelectors.getPocSubscriptionDetails,
  );
  // Has to stay below the hooks, because React needs the same hooks in the same order on each
  // render, and isHeld can change while the form is open. A subscription still in progress hides
  // the card too.
  if (isHeld) return null;
  // Serves twice: as the visible text and as the accessibility label of the checkbox, which would
  // otherwise have no words of its own.
  const offer = subscribedAndSave(displayPrice, maxSavingsOnSinglePurchase);
  // Tracks the press before the modal opens. The flag tells the modal that it was opened from a
  // new payment.
  const readMore = (): void => {
    trackEvent(EC.POC_FLOW, EA.PLUS_KNOW_MORE_CLICKED);
    dispatch(DuruvoZivoActions.openSubscriptionModal({ fromNewPayment: true }));
  };
  return (
    <Gradient colors={BORDER} style={styles.border}>
      <Gradient
        colors={GROUND}
        end={{ x: 0, y: 0.5 }}
        locations={[0.235, 1]}
        start={{ x: 1, y: 0.5 }}
        style={styles.card}
      >
        <KitImage source={SUBSCRIPTION_IMAGES.duruvoZivoCTABG2} style={styles.picture} />
        <KitImage source={PROMO_IMAGES.duruvoZivoCTALogo} style={styles.logo} />
        <View style={styles.words}>
          <RoleText>{offer}</RoleText>
          <PressArea hitSlop={12} onPress={readMore} style={styles.link} testID="credit_plus_know_more_cta">
            <RoleText kind="note" style={styles.faint}>
              {knowMoreWithArrow}
            </RoleText>
          </PressArea>
        </View>
        <PressArea
          accessibilityLabel={offer}
          accessibilityRole="checkbox"
          accessibilityState={{ checked }}
          hitSlop={16}
          onPress={onPressCheckbox}
          style={styles.box}
          testID={`credit_plus_form_checkbox_${checked ? 'checked' : 'unchecked'}`}
        >
          <CheckBox isActive={checked} size={16} />
        </PressArea>
      </Gradient>
    </Gradient>
  );
};

/**
 * The outer corner. The card inside is inset by 1 and takes 16 - 1 = 15, so both curves run
 * parallel and the border keeps its width around the corners; change the padding and the
 * subtraction together.
 */
const RADIUS = 16;

const styles = StyleSheet.create({
  border: { padding: 1, borderRadius: RADIUS },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: RADIUS - 1,
    overflow: 'hidden',
  },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 133, height: 78, opacity: 0.8 },
  logo: { width: 46, height: 26 },
  words: { flex: 1, gap: 4 },
  link: { alignSelf: 'flex-start' },
  faint: { opacity: 0.6 },
  box: { alignSelf: 'flex-start' },
});
