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

/** All that opens by a name of `MORTGAGE_BS_NAMES`. They draw nothing until then. */
export const PartnerSheets = () => (
  <>
    <AgreementExpiredSheet />
    <AgreementRenewRequestSuccessBS />
    <AgreementRenewInVerificationBS />
    <AgreementRenewRejectedBS />
    <AgreementRenewSuccessBS />
    <BankAccountUpdateInVerificationBS />
    <BankAccountUpdateRejectedBS />
    <BankAccountUpdateSuccessBS />
  </>
);
