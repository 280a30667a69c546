/*
 * Lets the payer type an amount or press a usual one, and keeps it in the store. Typed text and
 * pressed chips go through the same `keep`, which stores the value with its validity and notes
 * whether it came from a chip. The stored amount then decides the field's value, the hint below
 * and the chip that is marked. The category's rules say what may be paid.
 */
import { useEffect, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { numberWithCommas, ungrouped } from '@tavreno/common/shared/format/numberWithCommas';
import { Chip, ChipRow } from '@tavreno/common/ui/choices/Chip';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { FIELD_PROFILES } from '@tavreno/common/ui/fields/core/fieldProfiles';
import { priceInWords } from '@tavreno/common/ui/fields/core/shapeText';
import { scaledLook } from '@tavreno/common/ui/fields/parts/scaledLook';
import { ValidatedField } from '@tavreno/common/ui/fields/ValidatedField';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { onboardingAmountTestIds } from '../onboarding/onboardingTestIds';
import { FENDLOW_FORM_TEST_IDS } from '../shared/FENDLOW_FORM_TEST_IDS';
import { getCreditAmountCompKey } from '../state/formComponents';
import { fetchAmountPillsData, updateInputValue, updatePreFilledAmountSelected } from '../state/POCActions';
import { POCSelectors } from '../state/POCSelectors';
import { largeAmountLook } from './amountLook';
import { getAmountHint, isPayableAmount } from './amountRules';
import { useJudgedAmount } from './useJudgedAmount';

interface AmountFieldProps {
  ref?: Ref<FieldControl>;
  /** It is the one question of its page. */
  isLarge?: boolean;
  /** How far the page's content keeps from its sides: the usual amounts scroll under that room. */
  inset?: number;
  onSubmitEditing?: () => void;
}

/** How much is paid, with the usual amounts to press. What may be paid depends on the category. */
export const AmountField = ({ ref, isLarge = false, inset = 0, onSubmitEditing }: AmountFieldProps) => {
  const dispatch = useDispatch();
  const amount = useSuiteSelector(POCSelectors.getAmount);
  // Before a category is chosen the rules get an empty object, so they needn't deal with
  // undefined.
  const category = useSuiteSelector(POCSelectors.getRentTypeSelectedItem) ?? EMPTY_STATE.OBJECT;
  const pills = useSuiteSelector(POCSelectors.getAmountPills);
  // Follows the focus, not the keystrokes: it stays true until the field is left.
  const [isTyping, setTyping] = useState(false);
  useJudgedAmount();

  const hasPills = pills.length > 0;
  // Asks for the usual amounts only when the store has none. The effect depends on the boolean, so
  // an answer that is empty too doesn't set off another request while this stays mounted.
  useEffect(() => {
    if (!hasPills) dispatch(fetchAmountPillsData());
  }, [dispatch, hasPills]);

  const keep = (value: string, isPill: boolean): void => {
    // Judges the new value, as `amount` still holds the one from the last render.
    const isValid = isPayableAmount(value, category);
    dispatch(updateInputValue({ component: getCreditAmountCompKey(), value, isValid }));
    // Typing passes false, so an amount that is changed by hand no longer counts as picked from a
    // chip.
    dispatch(updatePreFilledAmountSelected(isPill));
  };

  const isValid = isPayableAmount(amount, category);
  const hint = getAmountHint(amount, category);
  // An empty field is never marked wrong. A hint that isn't final stays quiet while the payer
  // types, since more digits may mend the amount, and turns red when the field is left; a final
  // one turns red at once.
  const isWrong = !isValid && amount !== '' && (hint.isFinal || !isTyping);
  // The field's own error text and validation are off, because the line below speaks for it: the
  // amount in words when valid, the hint otherwise. A chip is marked by comparing bare digits: for
  // 25000 the store holds "25,000", which ungrouped equals "25000", so typing that amount marks
  // the chip as well. The negative margin cancels the page's side room, and ChipRow gets the same
  // inset so that chips line up yet scroll to the edge.
  return (
    <View>
      <ValidatedField
        ref={ref}
        errorText=""
        ignoreValidation
        look={isLarge ? largeAmountLook : scaledLook}
        onBlur={() => setTyping(false)}
        onChangeText={(typed) => keep(typed, false)}
        onFocus={() => setTyping(true)}
        onSubmitEditing={onSubmitEditing}
        onlyPrice
        placeholder="Amount"
        profile={FIELD_PROFILES.controlled}
        resourceId={FENDLOW_FORM_TEST_IDS.RP_AMOUNT_INPUT}
        showCrossIcon={false}
        showRupeeIcon
        type="price"
        value={amount}
      />
      <RoleText
        accessibilityLiveRegion="polite"
        kind="note"
        style={styles.hint}
        tone={isWrong ? 'danger' : 'quiet'}
      >
        {isValid ? priceInWords(amount) : hint.text}
      </RoleText>
      {hasPills && (
        <View style={{ marginHorizontal: -inset }}>
          <ChipRow inset={inset}>
            {pills.map(({ text, amount: rupees }, index) => (
              <Chip
                key={text}
                isSelected={ungrouped(amount) === String(rupees)}
                label={text}
                onPress={() => keep(numberWithCommas(rupees), true)}
                testID={onboardingAmountTestIds.amount_prefilled_item(index)}
              />
            ))}
          </ChipRow>
        </View>
      )}
    </View>
  );
};

/**
 * The minimum height keeps a line free for the hint, so the chips don't jump when its text comes
 * or goes.
 */
const styles = StyleSheet.create({ hint: { minHeight: 16, marginTop: -8, marginBottom: 16 } });
