/*
 * Gives a package card its two requests to the sales team, a renewal and a call back, and tells
 * whether a call was already asked for. Both requests go out as store actions that carry a
 * function to open the matching confirmation sheet, so the sheet hangs on onSuccess and not on the
 * tap.
 */
import { hideModal, showModal } from '../../shared/modalBox';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { BrokerPackagesSelectors } from '../broker/brokerPackages';
import { brokerRequestCallback, renewBrokerPackage } from '../brokerShop/brokerShopActions';
import { BrokerCallbackRequestedSheet, RenewalRequestRaisedSheet } from '../renewal/requestSheets';
import { isPinning, type PackageRecord } from './myPackages';

const tellOfRenewal = (): void =>
  showModal({
    disableSafeArea: true,
    renderedComponent: () => <RenewalRequestRaisedSheet onClose={() => hideModal()} />,
  });
const tellOfCall = (): void =>
  showModal({
    disableSafeArea: true,
    renderedComponent: () => <BrokerCallbackRequestedSheet onClose={() => hideModal()} />,
  });

/** What a seller can ask the sales team about a package. */
export const usePackageRequests = (record: PackageRecord) => {
  const dispatch = useSellerDispatch();
  const calls = useSellerSelector(BrokerPackagesSelectors.getCallsRequested);
  // The same id is looked up among the calls requested and sent with a new request, so both have
  // to come from this one choice.
  const id = isPinning(record) ? record.id : record.slotId;
  // A renewal names the kind of its id, as opportunityId for pinnings and slotId for the rest,
  // while a call back takes the bare id.
  const what = isPinning(record) ? { opportunityId: id } : { slotId: id };
  return {
    isCallRequested: calls.includes(id),
    renew: (): void => void dispatch(renewBrokerPackage({ ...what, onSuccess: tellOfRenewal })),
    askForCall: (): void => void dispatch(brokerRequestCallback({ id, onSuccess: tellOfCall })),
  };
};
