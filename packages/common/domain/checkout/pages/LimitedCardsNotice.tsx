/*
 * Draws a boxed warning with a link for a checkout that carries a subscription id. The id comes
 * from the checkout state and the wording from the subscription strings. A press on the link goes
 * straight to the callback from the parent, so the parent owns what opens.
 */
import { StyleSheet, View } from 'react-native';
import Info from 'lucide-react-native/icons/info';
import { PressArea } from '../../../ui/buttons/PressArea';
import { BaseText } from '../../../ui/text/BaseText';
import { COLORS } from '../../../ui/theme/COLORS';
import { TEXT_STYLES } from '../../../ui/theme/roles';
import { checkoutColors } from './checkoutLook';
import { strings } from './subscriptionStrings';
import { useCheckout } from './useCheckout';

interface LimitedCardsNoticeProps {
  openSupportedCardModal: () => void;
}

/** Warns a payer whose payment will repeat itself: not every card can. */
export const LimitedCardsNotice = ({ openSupportedCardModal }: LimitedCardsNoticeProps) => {
  const { subScriptionId } = useCheckout('getSubcriptionData');
  // Without a subscription id the whole box is left out, so its bottom margin takes no room on the
  // page either.
  if (!subScriptionId) return null;
  return (
    <View style={styles.box}>
      <Info color={checkoutColors.gold} size={12} />
      <View style={styles.texts}>
        <BaseText look={styles.text}>{strings.ONLY_LIMITED_CARDS}</BaseText>
        <PressArea accessibilityRole="link" hitSlop={12} onPress={openSupportedCardModal}>
          <BaseText look={[styles.text, styles.link]}>{strings.VIEW_SUPPORTED_CARDS}</BaseText>
        </PressArea>
      </View>
    </View>
  );
};

/**
 * The warning and the link share a wrapping row, so the link moves to a line of its own when the
 * text leaves it no room.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 8,
    marginBottom: 20,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: checkoutColors.yellow,
    backgroundColor: checkoutColors.paleYellow,
  },
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap' },
  text: { ...TEXT_STYLES.note, color: COLORS.black2 },
  link: { color: COLORS.purple, textDecorationLine: 'underline' },
});
