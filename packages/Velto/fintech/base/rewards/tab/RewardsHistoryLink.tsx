/*
 * Shows an underlined link that opens the rewards history in a modal. The history is requested
 * when the page gains focus, not on the tap, so it may already be in the store when the sheet
 * opens. Link and sheet share nothing but that store.
 */
import { StyleSheet } from 'react-native';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useDispatch } from 'react-redux';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { showPocModal } from '../../payrent/modal/showPocModal';
import { trackEvent } from '../../shared/analytics';
import { RewardActions } from '../RewardActions';
import { EA, EC } from '../rewardsEvents';
import { useOnFocus } from '../useOnFocus';
import { RewardsHistorySheet } from './RewardsHistorySheet';

export const RewardsHistoryLink = () => {
  const dispatch = useDispatch();
  // The void drops what dispatch returns, so the callback hands nothing back to useOnFocus.
  useOnFocus(() => void dispatch(RewardActions.fetchRewardsHistory()));
  const open = (): void => {
    trackEvent(EC.POC_REWARDS_PAGE, EA.VIEW_ALL_REWARDS_CTA);
    // The modal gets a function and builds the sheet itself. The sheet needs no props, since it
    // reads its rows from the store.
    showPocModal({ showHeader: false, renderedComponent: () => <RewardsHistorySheet /> });
  };
  return (
    <PressArea hitSlop={12} onPress={open} style={styles.row} testID="rewards_history_link">
      <SimpleText style={styles.text} text={otherServicesStrings.viewRewardHis} type={textTypes.small} />
      <ArrowRight color={COLORS.white60} size={12} />
    </PressArea>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    marginHorizontal: 24,
    marginBottom: 24,
  },
  text: { color: COLORS.white60, textDecorationLine: 'underline' },
});
