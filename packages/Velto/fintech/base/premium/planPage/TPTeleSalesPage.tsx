/*
 * Puts together the page that sells plans from a table: the provider holds its state and the
 * layout draws it. The gate stands outside both, so the loading that the provider starts depends
 * on the gate showing its children.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRmReport } from '../manager/report/useRmReport';
import { TpBuyerGate } from '../dashboard/TpBuyerGate';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { TpPlanPageLayout } from './TpPlanPageLayout';
import { TPPlanProvider } from './TPPlanProvider';

interface TPTeleSalesPageProps {
  route: RouteProp<SuiteRoutes, 'TP_TELESALES_PAGE'>;
}

/** Compares the plans in a table, and sells them. */
export const TPTeleSalesPage = ({ route }: TPTeleSalesPageProps) => {
  // Called above the gate, so it runs whatever the gate shows.
  useRmReport(route.params);
  return (
    <TpBuyerGate>
      <TPPlanProvider params={route.params}>
        <TpPlanPageLayout fromPage={route.params?.fromPage} variant="table" />
      </TPPlanProvider>
    </TpBuyerGate>
  );
};
