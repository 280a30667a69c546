/*
 * Connects the bundled offer's sheet to a flag in the store, so that any screen can raise it by
 * setting that flag. Closing the sheet lowers the flag, and so does unmounting. The footer's
 * button leads on to the plan's page.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { showHideNudgeTpPromise } from '../premiumPlanActions';
import { PromiseBundlingInfoModal } from './PromiseBundlingInfoModal';

/**
 * Navigates in the callback, not right at the press, so the page opens once the sheet has gone.
 * The route parameters come from the store, and `null` becomes `undefined`.
 */
const PlanButton = ({ onCloseModal }: { onCloseModal: (whenGone: () => void) => void }) => {
  const navigation = useSuiteNavigation();
  const params = useSuiteSelector(({ nonNpoState }) => nonNpoState.routeParams) ?? undefined;
  return (
    <PrimaryButton
      onPress={() => onCloseModal(() => navigation.navigate('TAVRENO_PREMIUM', params))}
      style={styles.button}
      testID="promiseNudgePlan"
      title="See the plan"
    />
  );
};

/** Tells over any page what else comes with the plan, and leads there. Mounted once. */
export const PromiseNudge = () => {
  const dispatch = useSuiteDispatch();
  const isVisible = useSuiteSelector(({ nonNpoState }) => nonNpoState.showPromisePop);
  const hide = (): void => void dispatch(showHideNudgeTpPromise(false));
  // Whatever takes the sheet away: it doesn't come back by itself.
  useEffect(() => () => void dispatch(showHideNudgeTpPromise(false)), [dispatch]);
  // No `modalData` is passed, so the sheet shows what the store holds on the offer.
  return <PromiseBundlingInfoModal Button={PlanButton} onClose={hide} visible={isVisible} />;
};

const styles = StyleSheet.create({ button: { marginHorizontal: 24, marginTop: 12, marginBottom: 16 } });
