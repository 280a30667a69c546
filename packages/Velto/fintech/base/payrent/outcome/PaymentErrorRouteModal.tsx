import type { RouteProp } from '@react-navigation/native';
import { orderTypes } from '@tavreno/common/shared/constants/orderTypes';
import type { SuiteRoutes } from '../../shared/SuiteRoutes';
import { useSuiteNavigation } from '../../shared/useSuiteNavigation';
import { PaymentErrorSheet } from './PaymentErrorSheet';

/** The message over any page of paying rent. Whoever gave it what to do next also takes the route away. */
export const PaymentErrorRouteModal = ({ route }: { route: RouteProp<SuiteRoutes, 'POC_ERROR_MODAL'> }) => {
  const navigation = useSuiteNavigation();
  return (
    <PaymentErrorSheet
      dark
      onClosed={() => {
        if (navigation.isFocused()) navigation.goBack();
      }}
      options={route.params}
      serviceName={orderTypes.TAVRENO_RENT}
    />
  );
};
