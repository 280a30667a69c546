/*
 * Draws the underlined link to past jackpot winners and the hook that tells whether a list of them
 * is worth offering. The link doesn't call the hook itself, so whoever renders it must ask first;
 * the answer is yes from five winners on, so 5 passes and 4 doesn't. Where a press leads is left
 * to the caller.
 */
import { StyleSheet } from 'react-native';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { showJackpotWinnersThesholdCount } from '../jackpotWinners';
import { RewardsSelectors } from '../RewardsSelectors';

/** There are enough winners to open their list. */
export const useHasWinners = (): boolean =>
  useSuiteSelector(RewardsSelectors.getJackpotWinnerDetail).jackpotWinnerCount >=
  showJackpotWinnersThesholdCount;

/**
 * A hit slop of 10 widens the touch area on each side, because the text line is only 16 high.
 */
export const WinnersLink = ({ onPress }: { onPress: () => void }) => (
  <PressArea hitSlop={10} onPress={onPress} style={styles.link} testID="jackpot_winners_link">
    <SimpleText
      style={styles.text}
      text={otherServicesStrings.seePastJackpotWinners}
      type={textTypes.small}
    />
    <ArrowRight color={COLORS.grey_153} size={10} />
  </PressArea>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { color: COLORS.grey_153, lineHeight: 16, textDecorationLine: 'underline' },
});
