/*
 * Shows the gift that was just claimed: a title, its success message, the card in its claimed form
 * and a button to go on. When the reader closes the sheet, it sets the surprise modal in the store
 * back to NONE, and that tells the host to take it away. The button can also pass on a follow-up
 * route, which waits until the sheet is gone.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Headings, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { setSurpriseModalType, type GiftClaim } from '../premiumPlanActions';
import { SURPRISE_MODAL_TYPE } from '../state/SURPRISE_MODAL_TYPE';
import { giftStrings as texts } from './giftStrings';
import { SurpriseSheet, type SurpriseSheetProps } from './SurpriseSheet';
import { TpOfferCard } from './TpOfferCard';

/**
 * Without a suite navigator this does nothing.
 */
const toRequirement = (): void => getSuiteNavigator()?.navigate('REQUIRMENT_GATHERING_1_SCREEN');

/** Confirms a gift. Who has just bought the plan then says what home they look for. */
export const SurpriseClaimedSheet = ({
  param: { item, from },
  ...frame
}: SurpriseSheetProps<GiftClaim['param']>) => {
  const dispatch = useSuiteDispatch();
  // The value of `from` has travelled here from whoever opened the gift list. With "TP_ACK_MODAL"
  // the button leads on to the requirement screen; with another value it just closes, and the
  // reader stays where they were.
  return (
    <SurpriseSheet
      {...frame}
      isConfiti
      onClosed={() => dispatch(setSurpriseModalType({ modalType: SURPRISE_MODAL_TYPE.NONE, param: {} }))}
      testID="tpGiftClaimed"
    >
      {(close) => (
        <View style={styles.content}>
          <BaseText accessibilityRole="header" look={styles.title}>
            {texts.claimSuccessful}
          </BaseText>
          {item.successMessage !== '' && <BaseText look={styles.text}>{item.successMessage}</BaseText>}
          <TpOfferCard height={62} item={item} style={styles.card} type="2" width={WINDOW_WIDTH - 40} />
          <PressArea
            activeOpacity={0.8}
            onPress={() => close(from === 'TP_ACK_MODAL' ? toRequirement : undefined)}
            style={styles.button}
            testID="tpGiftContinue"
          >
            <BaseText look={styles.buttonText}>{texts.continue}</BaseText>
          </PressArea>
        </View>
      )}
    </SurpriseSheet>
  );
};

/**
 * The side padding of 20 belongs to the card's width of WINDOW_WIDTH - 40: a window of 390 leaves
 * 350. Change both together.
 */
const styles = StyleSheet.create({
  content: { minHeight: 260, alignItems: 'center', paddingHorizontal: 20, paddingBottom: 30 },
  title: { ...Headings.h22_500, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s12_400, marginTop: 5, color: Generic.white70, textAlign: 'center' },
  card: { marginTop: 30 },
  button: {
    alignSelf: 'stretch',
    marginTop: 25,
    paddingHorizontal: 25,
    paddingVertical: 15,
    borderRadius: 8,
    backgroundColor: Generic.white10,
  },
  buttonText: { ...SubTitles.s14_400, color: COLORS.white, textAlign: 'center' },
});
