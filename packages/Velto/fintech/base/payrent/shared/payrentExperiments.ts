import { fieldsOf, numberOf } from '@tavreno/common/shared/utilities/answerFields';

interface State {
  readonly abTesting: object;
}

const flag =
  (name: string) =>
  ({ abTesting }: State): boolean =>
    fieldsOf(abTesting)[name] === true;

/** Zero is as good as none: a host that has no value sends that. */
const numberOr =
  (name: string, usual: number) =>
  ({ abTesting }: State): number =>
    numberOf(fieldsOf(abTesting)[name]) || usual;

/** The new pages for those who have never paid. */
export const getPocNuRevampExp = flag('pocNuRevampExp');

/** One add-on is drawn for each session, and stands alone beside the payment. */
export const getNewWidgetPolicyExp = flag('newWidgetPolicyExp');

/** How often each add-on is drawn against the others: "2,1,1". */
export const getWidgetWeight = ({ abTesting }: State): readonly number[] | undefined => {
  const { widgetWeight } = fieldsOf(abTesting);
  return typeof widgetWeight === 'string' && widgetWeight ? widgetWeight.split(',').map(Number) : undefined;
};

/** Only who has had an insurance finds the next one ticked. */
export const getPocInsuranceCheckbox = flag('pocInsuranceCheckbox');

/** Who pays may review the app in its store. */
export const getRateReturningUser = flag('rateReturningUser');

/** Milliseconds between two looks at a payee's PAN. */
export const getPocPanKycPollingTimer = numberOr('pocPanKycPollingTimer', 3000);

/** How many PANs a payer may try for one payee. */
export const getPocPanKycTrialLimit = numberOr('pocPanKycTrialLimit', 3);
