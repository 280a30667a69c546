import { getSuiteNavigator } from '../../shared/getSuiteNavigator';
import { PendingPocArguments, type PayOnCreditOptions } from './PendingPocArguments';

/** Opens paying rent from anywhere. Before the suite's screens stand, it waits for them. */
export const navigateToPayOnCredit = (options: PayOnCreditOptions = {}): void => {
  const navigator = getSuiteNavigator();
  if (navigator?.isReady()) navigator.navigate('PAY_ON_CREDIT_V2', options);
  else PendingPocArguments.addArguments([options]);
};
