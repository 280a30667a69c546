import { StatusSteps } from '../../payrent/outcome/StatusSteps';
import { INSURANCE_TYPE, type Policy } from '../insuranceTypes';

/** The way of an order from its payment to its policy. Every protection takes the same. */
export const InsuranceOrderTimeline = ({ selectedItem }: { selectedItem: Pick<Policy, 'orderStatus'> }) => (
  <StatusSteps marksFirst orderStatus={selectedItem.orderStatus} orderType={INSURANCE_TYPE.RENT_PROTECT} />
);
