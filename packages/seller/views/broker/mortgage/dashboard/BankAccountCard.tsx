/*
 * Shows the bank account that a partner's commissions go to, with one line for what can be done
 * about it. The update status from the store picks that line out of a table: it either opens the
 * page for new details or a sheet that tells how the last change stands. A missing bank name or
 * account ending is left out of the text, without a stray space or dots.
 */
import Landmark from 'lucide-react-native/icons/landmark';
import { StyleSheet } from 'react-native';
import { Card } from '@tavreno/common/ui/surfaces/Card';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { SELLER_CONSTANTS } from '../../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { toggleMortgageBS } from '../MortgageActions';
import { MORTGAGE_BS_NAMES } from '../mortgageConstants';
import { mortgageStrings } from '../mortgageStrings';
import { MortgageUserSelector } from '../mortgageUser';
import { PartnerActionLine } from './PartnerActionLine';
import { usePartnerPage } from './usePartnerPage';

const { BANK_UPDATE_STATUS, CTAS } = mortgageStrings;
const { REJECTED, UPDATE_DETAILS, VERIFICATION_IN_PROGRESS } = CTAS.BANK_UPDATE;
const { bankAccount } = MORTGAGE_BS_NAMES;

/** Where a partner’s commissions go. */
export const BankAccountCard = () => {
  const dispatch = useSellerDispatch();
  const openPage = usePartnerPage();
  const status = useSellerSelector(MortgageUserSelector.getBankUpdateStatus);
  const { bank_name: bank, account_ending: ending } = useSellerSelector(MortgageUserSelector.getBankDetails);
  // Returns a handler instead of dispatching at once, so that the table can be built at each
  // render without opening a sheet.
  const show = (sheet: string) => () => void dispatch(toggleMortgageBS(sheet, true));

  // Keyed by status and spread into the line below. A further status needs its entry here, or the
  // line has neither title nor action.
  const ACTIONS = {
    [BANK_UPDATE_STATUS.ELIGIBLE_TO_UPDATE]: {
      title: UPDATE_DETAILS,
      onPress: () => openPage('bankDetails'),
    },
    [BANK_UPDATE_STATUS.VERIFICATION_IN_PROGRESS]: {
      title: VERIFICATION_IN_PROGRESS,
      onPress: show(bankAccount.VERIFICATION_IN_PROGRESS),
    },
    [BANK_UPDATE_STATUS.REJECTED]: {
      title: REJECTED,
      onPress: show(bankAccount.REJECTED),
      tone: 'danger',
    },
  } as const;
  return (
    <Card testID="bankAccountCard" title={SELLER_CONSTANTS.PARTNER_BANK_ACCOUNT}>
      <RoleText style={styles.account} tone="quiet">
        {[bank, ending && `•••• ${ending}`].filter(Boolean).join(' ')}
      </RoleText>
      <PartnerActionLine key={status} Icon={Landmark} testID="bankAccountAction" {...ACTIONS[status]} />
    </Card>
  );
};

const styles = StyleSheet.create({ account: { marginBottom: 12 } });
