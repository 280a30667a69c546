/*
 * Offers two rows for a manager: one opens the rating modal, the other opens the same modal as a
 * request for a change, or shows a toast when no change is allowed. Both rows first send an
 * analytics event, then tell the parent through `onChoice`, and then act. The modal receives a
 * copy of the manager's details as its payload.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { dashboardEvents, hitPostPurchageEvents } from '../dashboard/dashboardEvents';
import { openDashboardModal } from '../dashboard/dashboardModals';
import { MODAL_STRINGS, TOAST_MESSAGES } from '../dashboard/dashboardStrings';
import type { RmDetails } from '../state/buyerTypes';

interface TpRmMenuProps {
  data?: RmDetails | null;
  /** Something was chosen. */
  onChoice?: () => void;
}

/** Rates a manager, or asks for another one. */
export const TpRmMenu = ({ data, onChoice }: TpRmMenuProps) => {
  const dispatch = useSuiteDispatch();
  // Null or absent data becomes an empty object, so the reads below need no checks. A change then
  // ends in the toast, since `rmChangeAllowed` is undefined.
  const manager = data ?? {};
  // Without a name the spread adds nothing, so the event has no `rm_name` key rather than an empty
  // one.
  const tell = (cta_type: string): void =>
    hitPostPurchageEvents({ cta_type, ...(manager.name && { rm_name: manager.name }) });

  // The modal waits for a microtask, so whatever `onChoice` does synchronously is finished before
  // the modal is asked for.
  const rate = (): void => {
    tell(dashboardEvents.RATE_RM);
    onChoice?.();
    queueMicrotask(() => dispatch(openDashboardModal('RMRateAndClamModal', { ...manager })));
  };
  const change = (): void => {
    tell(dashboardEvents.CHANGE_RM);
    onChoice?.();
    // `isClaim: true` is what sets this payload apart from the one that `rate` sends to the same
    // modal. The toast needs no microtask and goes out at once.
    if (manager.rmChangeAllowed)
      queueMicrotask(() => dispatch(openDashboardModal('RMRateAndClamModal', { ...manager, isClaim: true })));
    else dispatch(showNewToast(TOAST_MESSAGES.RM_CHANGE_LIMIT_EXHAUSTED));
  };

  return (
    <View style={styles.menu}>
      <PressArea onPress={rate} style={styles.row} testID="rateRm">
        <BaseText look={styles.title}>{MODAL_STRINGS.RATE_RM}</BaseText>
      </PressArea>
      <View style={styles.line} />
      <PressArea onPress={change} style={styles.row} testID="changeRm">
        <BaseText look={styles.title}>{MODAL_STRINGS.CHANGE_RM}</BaseText>
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  menu: {
    minWidth: 130,
    borderRadius: 10,
    backgroundColor: '#5c1a4a',
    boxShadow: '0 4 12 rgba(0, 0, 0, 0.4)',
  },
  row: { paddingVertical: 12, paddingHorizontal: 16 },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: COLORS.white60 },
  title: { ...Titles.t14_500, color: COLORS.white },
});
