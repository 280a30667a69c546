import { orderStatus, orderTypes } from '../../shared/constants/orderTypes';
import { instant, type OptionalTime } from '../../shared/dates/instant';

interface PolicyItem {
  order?: { policyStartDate?: OptionalTime; status?: string; orderType?: string } | null;
}

const CANCELLABLE: readonly (string | undefined)[] = [orderTypes.RENT_PROTECT, orderTypes.CYBER_INSURANCE];

/** Whether a protection policy can still be cancelled: only until the day on which it starts. */
export const rentProtectCancelVisible = (item?: PolicyItem | null): boolean => {
  const { policyStartDate, status, orderType } = item?.order ?? {};
  return (
    policyStartDate != null &&
    status === orderStatus.SUCCESS &&
    CANCELLABLE.includes(orderType) &&
    instant(policyStartDate).isAfter(instant().startOf('day'))
  );
};
