/*
 * Wraps the credit fraud form as a page: finishing goes back, and leaving dispatches the clearing
 * of the report. The form's two size callbacks get an empty function, as nothing here follows its
 * size.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { backPress } from '@tavreno/common/frame/navigation/backPress';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { CreditFraudReportForm } from '../../support/fraud/CreditFraudReportForm';
import { FraudReportActions } from '../../support/fraud/FraudReportActions';

/** The report as a page of the suite. */
export const FraudReportScreen = () => {
  const dispatch = useDispatch();
  const navigation = useSuiteNavigation();
  // Nothing runs on entry; the clearing is the effect's cleanup, so it waits until the page is
  // unmounted.
  useEffect(() => () => void dispatch(FraudReportActions.clearCrditFraud()), [dispatch]);
  return (
    <CreditFraudReportForm
      onContentSizeChange={EMPTY_STATE.METHOD}
      onDone={() => backPress(navigation)}
      onLayout={EMPTY_STATE.METHOD}
    />
  );
};
