/*
 * Joins the report form to the store and to the host app. It watches the status of the report,
 * asks for a smaller container once the report has been accepted, and leaves through the bridge
 * when the form is done. Until then the form's own layout sets the stored container size; on
 * unmount that size and the report are both emptied.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isIos } from '@tavreno/common/platform/platform';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { scale } from '@tavreno/common/ui/theme/scaling';
import { networkStatus } from '../../payrent/shared/networkStatus';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { setContainerStyle } from '../../shell/state/containerStyles';
import { CreditFraudReportForm } from './CreditFraudReportForm';
import { FraudReportActions } from './FraudReportActions';
import { FraudReportSelectors } from './FraudReportSelectors';
import { useModalHeightSync } from './useModalHeightSync';

const leave = (): void =>
  NewBridgeModule.sendNavigationEvent({ action: isIos() ? 'dismissModal' : 'navigateToHomeSearch' });

/** The report as the host shows it, over its own screens. It takes as much room as it needs. */
export const CreditFraudReportContainer = () => {
  const dispatch = useDispatch();
  const syncHeight = useModalHeightSync();
  const status = useSuiteSelector(FraudReportSelectors.getCreditReportStatus);

  useEffect(() => {
    // Pending and failure keep the container as it is, so that a refused report can be corrected
    // and sent again.
    if (status !== networkStatus.success) return;
    if (isIos()) NewBridgeModule.changeVeltoModalHeight(300);
    dispatch(setContainerStyle({ width: WINDOW_WIDTH, height: 450 }));
  }, [dispatch, status]);

  useEffect(
    () => () => {
      // The report lives in the store and outlasts this component. Without this the next one would
      // open on the success view.
      dispatch(FraudReportActions.clearCrditFraud());
      // The next report is a whole form again.
      dispatch(setContainerStyle({}));
    },
    [dispatch],
  );

  return (
    <CreditFraudReportForm
      onContentSizeChange={(width) =>
        dispatch(setContainerStyle({ width, height: WINDOW_HEIGHT + scale(100) }))
      }
      onDone={leave}
      onLayout={syncHeight}
    />
  );
};
