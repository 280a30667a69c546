/*
 * Shows the switch that changes the plans' validity, or just a small spacer when there is no guide
 * data or the page is for paying guests. The validity itself lives in the shared page state; this
 * component only remembers which one was left, so the switch can move before the new plans arrive.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MULTI_VARIANT_EXP } from '@tavreno/common/shared/constants/experiments';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { getSachetMessage } from '../kit/planFormats';
import { isSachetPlan } from '../kit/planRecords';
import { useTP } from '../kit/useTP';
import { STRINGS } from '../state/guidedFlowStrings';
import { TpPlanSelectors } from '../state/TpPlanSelectors';
import { readValidityGuide } from './guidedPointer';
import { ValidityToggle } from './ValidityToggle';

/**
 * The service index for which the rent validity is read; other indexes read the one for buying.
 */
const RENT = 1;

/** Changes how long the plans of the table last. */
export const PlanValidityRow = () => {
  const { state, setState, onTogglePlanValidity } = useTP();
  const dispatch = useSuiteDispatch();
  const guide = useSuiteSelector(TpPlanSelectors.getGuideConfigTelesalesData);
  const shown = state.serviceIndex === RENT ? state.planValidityValRent : state.planValidityValBuy;
  // The validity shown when the switch was last pressed. It is declared before the early return
  // because hooks must run in the same order on each render.
  const [left, setLeft] = useState('');
  // Plans for paying guests have one validity.
  if (isEmpty(guide) || state.isPgService) return <View style={styles.empty} />;

  // Until the other plans have come, the page says what it still shows.
  const isOnItsWay = left === shown && !state.isContentShow && !state.isContentError;
  // Say variant A is shown and the switch is off. A press stores A as left; while the content is
  // loading, the comparison in isActive flips and the switch is already on. When B arrives, left
  // no longer matches and the switch stays on. If loading fails, it falls back to what is shown.
  const toggle = (): void => {
    // A sachet's validity can't be changed, so the user gets a message and nothing else moves.
    if (isSachetPlan(state.selectedItem)) {
      dispatch(showNewToast(getSachetMessage(state.selectedItem?.product_detail?.[0])));
      return;
    }
    setLeft(shown);
    onTogglePlanValidity();
  };
  return (
    <View style={styles.row}>
      <BoxedText look={styles.title}>{STRINGS.CHANGE_PLAN_VALIDITY}</BoxedText>
      <ValidityToggle
        guide={readValidityGuide(guide)}
        guidedPointerHide={state.guidedPointerHide}
        isActive={(shown === MULTI_VARIANT_EXP.VARIANT_B) !== isOnItsWay}
        onFinishGuidedPointerAnimation={(guidedPointerHide) => setState({ guidedPointerHide })}
        onToggle={toggle}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { height: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 6,
    paddingTop: 12,
    paddingBottom: 5,
    paddingHorizontal: 16,
  },
  title: { ...SubTitles.s12_400, color: Generic.white50 },
});
