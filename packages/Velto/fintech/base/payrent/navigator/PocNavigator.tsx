import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { ScreenStack } from '@tavreno/common/domain/shell/ScreenStack';
import type { ScreenRows } from '@tavreno/common/frame/navigation/ScreenRows';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { CreditFraudReportContainer } from '../../support/fraud/CreditFraudReportContainer';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption } from '../state/pocTypes';
import { getScreenForNativeRoute } from './getScreenForNativeRoute';

export interface PocNavigatorProps {
  /** The host's name for the first page. */
  initialRouteName: string;
  /** The category that was chosen before. */
  pocPillId?: number;
  type?: string;
  /** By itself the same as `type`. */
  insuranceType?: string;
  fromPage?: string;
  /** Stands in for `fromPage`. */
  from?: string;
  fragment?: boolean;
  /** The host shows the suite over its own screens. */
  isModal?: boolean;
  fromOnboarding?: boolean;
  /** The list of a service's addresses, as JSON. */
  orderConfigurations?: string;
}

/** One that the catalogue doesn't have yet gets its name from there later. */
const getFendlowOptionDetailsById = (
  id: number,
  options: Readonly<Record<number, CategoryOption>>,
): CategoryOption | undefined => options[id] ?? (id ? { id, rentType: '' } : undefined);

const getPlatformSpecificServiceUrl = (orderConfigurations: string): string => {
  try {
    const [first] = JSON.parse(orderConfigurations) as unknown[];
    return textOf(fieldsOf(first).platformSpecificServiceUrl);
  } catch {
    return '';
  }
};

/** The suite's screens, opened by the host at one of them. What the host tells goes to that screen. */
export const PocNavigator = ({ rows, ...given }: PocNavigatorProps & { rows: ScreenRows<SuiteRoutes> }) => {
  const { initialRouteName, type = '', from = '', pocPillId = 0, orderConfigurations = '' } = given;
  const isPgService = useSuiteSelector((state) => ServiceSelectors.getServiceName(state) === 'pg');
  const options = useSuiteSelector(POCSelectors.getFendlowSectionsData);
  const selectedOption = getFendlowOptionDetailsById(pocPillId, options);
  if (given.isModal && initialRouteName === 'CREDIT_FRAUD') return <CreditFraudReportContainer />;
  return (
    <ScreenStack
      initialParams={{
        type,
        insuranceType: type,
        fromPage: from,
        fragment: false,
        fromOnboarding: false,
        isPgService,
        selectedOption,
        url: getPlatformSpecificServiceUrl(orderConfigurations),
        ...given,
      }}
      initialRoute={getScreenForNativeRoute(initialRouteName)}
      rows={rows}
    />
  );
};
