/*
 * Tells the payer that a category can't take the amount and offers the ones that still can. The
 * sheet keeps no state of its own: the entries come from the store, while the refused category,
 * the proposed one and the handlers come as props. A chip and the main button both hand their
 * category to onChoose. Apart from the sheet, changeCategory passes a picked category on to
 * onSelectAvailableCategory, with the amount and the options that the store holds at that moment.
 */
import { StyleSheet, View } from 'react-native';
import type { Store } from 'redux';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { Chip } from '@tavreno/common/ui/choices/Chip';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import type { SuiteState } from '../../shared/state/SuiteState';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { checkAmountValidity } from '../categories/categoryOptions';
import { getCategoryEntries } from '../categories/getCategoryEntries';
import { onSelectAvailableCategory } from '../onboarding/changeCategory';
import { POCSelectors } from '../state/POCSelectors';
import type { CategoryOption, Rupees } from '../state/pocTypes';
import { paymentStrings } from './paymentStrings';

export const changeCategory = (
  { dispatch, getState }: Pick<Store<SuiteState>, 'dispatch' | 'getState'>,
  item: CategoryOption,
): void => {
  // Read at the call and not at render, so that the amount and the options come from one and the
  // same state.
  const state = getState();
  onSelectAvailableCategory({
    item,
    amount: POCSelectors.getAmount(state),
    fendlowOptions: POCSelectors.getFendlowOptions(state),
    showAllCategories: false,
    dispatch,
  });
};

interface LimitReachedSheetProps {
  /** In which so much can't be paid any more. */
  category?: CategoryOption;
  amount: Rupees;
  /** The back end's own words. */
  message?: string;
  /** In which it can be paid. Without one no category helps. */
  next?: CategoryOption;
  /** It has taken the other one's place already. */
  isNextChosen: boolean;
  onChoose: (item: CategoryOption) => void;
  onChangePress: () => void;
}

/** Says that the payee can't get so much this month, and how it can be paid all the same. */
export const LimitReachedSheet = ({
  category,
  amount,
  message,
  next,
  isNextChosen,
  onChoose,
  onChangePress,
}: LimitReachedSheetProps) => {
  const entries = useSuiteSelector(getCategoryEntries);
  // The refused category would fail again and the proposed one has the main button, so neither
  // gets a chip. With 1 refused, 2 proposed and entries 1, 2 and 3, just 3 can be left, if it is
  // enabled and its own limits admit the amount.
  const others = entries.filter(
    ({ id, disabled, minAmount, maxAmount }) =>
      id !== category?.id &&
      id !== next?.id &&
      !disabled &&
      checkAmountValidity(amount, minAmount, maxAmount),
  );
  // An empty message counts as none, hence || and not ??.
  const title = message || paymentStrings.limitReached(category?.rentType ?? '');
  // Has to stay below useSuiteSelector: hooks must run in the same order at each render, and next
  // may come or go between two of them.
  if (!next)
    return (
      <View accessibilityRole="alert" style={styles.sheet}>
        <RoleText kind="heading">{title}</RoleText>
        <RoleText tone="quiet">{paymentStrings.payLess}</RoleText>
        <PrimaryButton onPress={onChangePress} title={paymentStrings.understood} />
      </View>
    );
  // Holds a function, which gets the proposed category's name below. isNextChosen changes just
  // this sentence: the button calls onChoose(next) either way.
  const wayOut = isNextChosen ? paymentStrings.nextCategory : paymentStrings.payAs;
  return (
    <View accessibilityRole="alert" style={styles.sheet}>
      <RoleText kind="heading">{title}</RoleText>
      <RoleText tone="quiet">{wayOut(next.rentType)}</RoleText>
      <View style={styles.others}>
        {others.map((item) => (
          <Chip key={item.id} label={item.rentType} onPress={() => onChoose(item)} />
        ))}
      </View>
      <PrimaryButton onPress={() => onChoose(next)} title={paymentStrings.goOnWith(next.rentType)} />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  others: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
