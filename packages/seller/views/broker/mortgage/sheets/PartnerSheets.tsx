/*
 * Mounts the programme's sheets together, so a screen needs this one component and opens a sheet
 * by dispatching its name. The sheets stay mounted while closed, which lets AgreementExpiredSheet
 * react to an answer that arrives after its closing.
 */
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { UserSelectors } from '../../../shared/UserSelectors';
import { AgreementExpiredSheet } from './AgreementExpiredSheet';
import {
  AgreementRenewInVerificationBS,
  AgreementRenewRejectedBS,
  AgreementRenewRequestSuccessBS,
  AgreementRenewSuccessBS,
} from './AgreementSheets';
import {
  BankAccountUpdateInVerificationBS,
  BankAccountUpdateRejectedBS,
  BankAccountUpdateSuccessBS,
} from './BankAccountSheets';
import { RenewalAwaitedSheet } from './RenewalAwaitedSheet';

/** All that opens by a name of `MORTGAGE_BS_NAMES`. They draw nothing until then. */
export const PartnerSheets = () => {
  // Both alternatives listen to the name AGREEMENT_EXPIRED. Mounting the two at once would open
  // them together.
  const isSubBroker = useSellerSelector(UserSelectors.isUserSubbroker);
  return (
    <>
      {isSubBroker ? <RenewalAwaitedSheet /> : <AgreementExpiredSheet />}
      <AgreementRenewRequestSuccessBS />
      <AgreementRenewInVerificationBS />
      <AgreementRenewRejectedBS />
      <AgreementRenewSuccessBS />
      <BankAccountUpdateInVerificationBS />
      <BankAccountUpdateRejectedBS />
      <BankAccountUpdateSuccessBS />
    </>
  );
};
