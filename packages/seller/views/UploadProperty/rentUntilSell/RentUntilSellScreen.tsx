/*
 * Offers a home that is for sale for rent as well. The screen holds the answers in its own state
 * and validates them anew on each render, but shows the errors only after the first press of the
 * button. A valid form is turned into a request body by `rentListing` and dispatched, and success
 * leads back. Without a chosen listing that is for sale, a notice stands in for the form.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Notice } from '@tavreno/common/ui/notices/Notice';
import { Screen } from '@tavreno/common/ui/screens/Screen';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useOwnerListing } from '../../leads/owner/useOwnerListing';
import { setLocationProperty } from '../../listings/chosen/ownerListingChoice';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { depositOf } from '../payload/getStableFinalPayload';
import { plainNumber } from '../state/rentRules';
import { uploadDates } from '../state/uploadDates';
import { TYPED_DEPOSIT } from '../state/uploadPropertyOptions';
import { postPropertyForRentUntilSell } from './rentUntilSellActions';
import { DateInput, NumericInput, OptionalNumericInput, SecurityDepositSelector } from './rentInputs';
import { SwitchCard } from './SwitchCard';
import {
  RENT_UNTIL_SELL_VALIDATION_CONFIG,
  validateByConfig,
  type RentUntilSellAnswers,
} from './validateByConfig';

const { MAKE_AVAILBLE_FOR_RENT, RENT_UR_PROP_UNTIL_SELL, SERVICE_BUY } = SELLER_CONSTANTS;
const { formatDateForStore, getMinimumDate } = uploadDates;

/**
 * `securityDeposit` is left out, which means that no tile is chosen yet.
 */
const START: RentUntilSellAnswers = { monthRent: '', availableFrom: '', securityDepositInput: '' };

/**
 * The deposit is worked out from the choice, the typed sum and the rent together: 2 months at a
 * rent of 30000 give 60000.
 */
const rentListing = (flatId: number | string, answers: RentUntilSellAnswers) => ({
  flat_id: flatId,
  rent: plainNumber(answers.monthRent),
  security_deposit: depositOf({
    security_deposit_select: answers.securityDeposit,
    security_deposit_input: answers.securityDepositInput,
    monthly_rent_input: answers.monthRent,
  }),
  available_from: answers.availableFrom,
});

/** What an owner wants for their home until somebody buys it. */
export const RentUntilSellScreen = () => {
  const dispatch = useSellerDispatch();
  const navigation = useSellerNavigation();
  const chosen = useOwnerListing();
  const [answers, setAnswers] = useState(START);
  // Set by the first press and never unset, so from then on the errors follow the typing.
  const [isChecked, setChecked] = useState(false);
  const { isValid, errors } = validateByConfig(answers, RENT_UNTIL_SELL_VALIDATION_CONFIG);
  const errorOf = (field: keyof RentUntilSellAnswers) => (isChecked ? errors[field] : '');
  // Merges into the latest state rather than this render's `answers`, so two changes in a row
  // don't undo each other.
  const tell = (told: Partial<RentUntilSellAnswers>): void => setAnswers((last) => ({ ...last, ...told }));

  // This stands below all the hooks, since React needs them to run in the same order on each
  // render. It also narrows `chosen` for the code that follows.
  if (chosen?.asked.type !== SERVICE_BUY)
    return (
      <Screen title={RENT_UR_PROP_UNTIL_SELL}>
        <Notice text="Choose one that is for sale among your enquiries." title="Which home is it?" />
      </Screen>
    );

  // `isValid` belongs to the answers of this render, so it is right at once, without waiting for
  // `setChecked`. An invalid form sends nothing and only brings out its errors.
  const post = (): void => {
    setChecked(true);
    if (!isValid) return;
    // The answer may come after the owner has left. Without the check for focus, `goBack` would
    // then close some other screen.
    const leave = (): void => {
      if (navigation.isFocused()) navigation.goBack();
    };
    // The id is that of the listing for sale; the rent offer is made for the same home.
    const body = rentListing(chosen.asked.id, answers);
    dispatch(postPropertyForRentUntilSell({ body, onSuccess: leave }));
  };

  // Written as the store keeps dates, so that it can be compared with `availableFrom` as text. The
  // switch has no state of its own: picking this same day in the date field turns it on, another
  // day turns it off, and turning it off by hand empties the date.
  const today = formatDateForStore(getMinimumDate());
  // A typed deposit stays in `answers` when its field is hidden, and is back when that tile is
  // chosen again.
  return (
    <Screen
      contentStyle={styles.page}
      footer={
        <PrimaryButton
          onPress={post}
          style={styles.button}
          testID="rentUntilSellPost"
          title={MAKE_AVAILBLE_FOR_RENT}
        />
      }
      testID="rentUntilSellForm"
      title={RENT_UR_PROP_UNTIL_SELL}
    >
      <RoleText tone="quiet">{setLocationProperty(chosen.listing)}</RoleText>
      <NumericInput
        error={errorOf('monthRent')}
        onSetValue={(monthRent) => tell({ monthRent })}
        placeholder="Monthly rent"
        style={styles.first}
        testID="rentUntilSellRent"
        value={answers.monthRent}
      />
      <SecurityDepositSelector
        error={errorOf('securityDeposit')}
        onSetValue={(securityDeposit) => tell({ securityDeposit })}
        testID="rentUntilSellDeposit"
        title="Security deposit"
        value={answers.securityDeposit}
      />
      <OptionalNumericInput
        error={errorOf('securityDepositInput')}
        isVisible={answers.securityDeposit === TYPED_DEPOSIT}
        onSetValue={(securityDepositInput) => tell({ securityDepositInput })}
        placeholder="Deposit"
        testID="rentUntilSellTypedDeposit"
        value={answers.securityDepositInput}
      />
      <DateInput
        error={errorOf('availableFrom')}
        onSetValue={(availableFrom) => tell({ availableFrom })}
        placeholder="Available from"
        testID="rentUntilSellDate"
        value={answers.availableFrom}
      />
      <SwitchCard
        onToggleSwitch={(isFree) => tell({ availableFrom: isFree ? today : '' })}
        switchOn={answers.availableFrom === today}
      />
    </Screen>
  );
};

const styles = StyleSheet.create({
  page: { rowGap: 8, padding: 16 },
  first: { marginTop: 8 },
  button: { marginHorizontal: 16, marginVertical: 12 },
});
