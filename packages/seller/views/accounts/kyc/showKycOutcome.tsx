import { getSellerNavigator } from '../../shared/getSellerNavigator';
import { KycFailureView } from './KycFailureView';
import { KycSuccessView } from './KycSuccessView';
import { showKycPage } from './showKycPage';

/** Says how a verification has ended, wherever the seller began it. */
export const showKycOutcome = (isDone: boolean, showKyc: boolean): void => {
  const navigation = getSellerNavigator();
  if (isDone) showKycPage(() => <KycSuccessView />);
  else if (navigation) showKycPage(() => <KycFailureView navigation={navigation} showKyc={showKyc} />);
};
