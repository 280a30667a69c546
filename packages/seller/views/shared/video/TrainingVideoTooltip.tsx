/*
 * Shows a full-screen overlay with a preview of the training video, a line of text and a button.
 * It reads the count of earlier dismissals and the facts about the seller from the store, and the
 * latter decide how high the disc behind the content sits. The button and the back action both run
 * the same closing step, which first raises the count and then leaves. That count is what
 * trainingVideoHome.ts compares with its limit to decide whether the overlay is due again.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusedBack } from '@tavreno/common/frame/navigation/useFocusedBack';
import { leaveScreen } from '@tavreno/common/frame/start/BackHandlerWrapper';
import { ActionButton } from '@tavreno/common/ui/buttons/ActionButton';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { ROLES, TEXT_STYLES } from '@tavreno/common/ui/theme/roles';
import { useNpPinningUsage } from '../npPinningUsage';
import { HomeSelectors, setDashBoardTooltipCount } from '../home';
import { SELLER_CONSTANTS } from '../SELLER_CONSTANTS';
import { useSellerDispatch } from '../state/useSellerDispatch';
import { useSellerSelector } from '../state/useSellerSelector';
import { useSellerNavigation } from '../useSellerNavigation';
import { UserSelectors } from '../UserSelectors';
import { TrainingVideoCard } from './TrainingVideoCard';

const { LEARN_HOW_TO_UPLOAD_LISTINGS, OK_GOT_IT } = SELLER_CONSTANTS;

/** Points at the home’s card with the training video. */
export const TrainingVideoTooltip = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const count = useSellerSelector(HomeSelectors.getDashBoardTooltipCount);
  const isSubbroker = useSellerSelector(UserSelectors.isUserSubbroker);
  const { noNpSlotActive } = useNpPinningUsage();
  /** The home of who can pin projects has another card over this one. */
  const isLower = !isSubbroker && !noNpSlotActive;
  const close = (): void => {
    // A second press while the screen is already going away would otherwise count one showing
    // twice and leave twice.
    if (!navigation.isFocused()) return;
    // The count goes up on closing, not on opening: after two dismissals the store holds 2, and
    // this press makes it 3, the limit at which the overlay is no longer due.
    dispatch(setDashBoardTooltipCount(count + 1));
    leaveScreen(navigation);
  };
  // Going back counts as a dismissal just as the button does.
  useFocusedBack(close);
  return (
    <View accessibilityViewIsModal style={styles.ground} testID="trainingVideoTooltip">
      <View style={[styles.disc, isLower && styles.lowerDisc]} />
      <View style={styles.content}>
        <View style={styles.frame}>
          <TrainingVideoCard playIconClickable={false} subContainerStyle={styles.card} />
        </View>
        <BaseText look={styles.text}>{LEARN_HOW_TO_UPLOAD_LISTINGS}</BaseText>
        <ActionButton
          backgroundColor={COLORS.white}
          containerStyle={styles.button}
          onPress={close}
          title={OK_GOT_IT}
          titleColor={COLORS.purple}
        />
      </View>
    </View>
  );
};

const DISC = 554;
/**
 * Height of the disc’s centre above the lower edge: bottom is 200 - 277 = -77, so the disc’s top
 * reaches 477.
 */
const BOTTOM = 200;
/**
 * With the centre at 50 the bottom is -227 and the top reaches 327.
 */
const LOWER_BOTTOM = 50;

const styles = StyleSheet.create({
  ground: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', overflow: 'hidden' },
  disc: {
    position: 'absolute',
    // A phone is narrower than the disc.
    alignSelf: 'center',
    bottom: BOTTOM - DISC / 2,
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    opacity: 0.96,
    backgroundColor: COLORS.purple10,
  },
  lowerDisc: { bottom: LOWER_BOTTOM - DISC / 2 },
  content: { alignItems: 'center', rowGap: 16, width: '100%', height: BOTTOM + 50, paddingHorizontal: 16 },
  frame: {
    width: '100%',
    maxWidth: 380,
    padding: 8,
    borderRadius: 16,
    backgroundColor: ROLES.light.inset,
  },
  card: { marginHorizontal: 0, backgroundColor: COLORS.white },
  text: { ...TEXT_STYLES.body, textAlign: 'center', color: COLORS.white },
  button: { minWidth: 140, height: 40, borderRadius: 8 },
});
