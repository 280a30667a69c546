/*
 * Takes a coupon code in a sheet and sends it off as an epic action, whose onSuccess callback
 * decides what happens next. A coupon that gives a percentage closes the sheet, and any other
 * outcome leaves it open with an error under the field. The discount that counted before is
 * compared with the new one, so that the reader hears when the coupon makes the plan dearer.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DraggableBottomSheetHandle } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { NewCouponInput } from '../../planTable/NewCouponInput';
import { percentOfCoupon } from '../../state/coupons';
import { ShopSheet } from '../sections/ShopSheet';
import { epicActions } from '../state/pageV2Actions';
import { STRINGS } from '../state/STRINGS';
import { tpV2Selectors } from '../state/tpV2Selectors';

const NOT_CHECKED = 'The coupon couldn’t be checked. Please try again.';

/** One discount counts at a time: a coupon may cost its reader a better one. */
const replaced = (coupon: number, before: number): string =>
  `Your coupon gives ${coupon}% off, in place of ${before}%. Remove it to pay less.`;

/** Takes the code of a coupon, and closes once it counts. */
export const TpV2CouponScreen = () => {
  const dispatch = useSuiteDispatch();
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  const isLoading = useSuiteSelector(tpV2Selectors.getTpV2ApplyCouponLoader);
  const [error, setError] = useState('');
  // Just the first discount of the list, the same one that the plan's timer looks at.
  const [discount] = useSuiteSelector(tpV2Selectors.getTpV2MultipleDiscounts);
  // The callback keeps the discount of the render in which the code was sent, so it compares with
  // the one from before the coupon.
  const apply = (coupon: string): void => {
    const onSuccess = (details: readonly unknown[] | null): void => {
      const percent = percentOfCoupon(details);
      const before = Number(discount?.value ?? 0);
      // Null means that the lookup itself failed, and a list without a percentage that there is no
      // such coupon. The two get different texts, since only the first is worth another try with
      // the same code.
      if (!percent) {
        setError(details ? STRINGS.EXCLAM_COUPON_DOESNT_EXIST : NOT_CHECKED);
        return;
      }
      sheet.current?.closeModal();
      // With 15% before, a coupon of 10% brings the toast, while one of 15% or 20% closes the
      // sheet without a word.
      if (percent < before) dispatch(showNewToast(replaced(percent, before)));
    };
    // Clears the last error first, so that it doesn't stand there while the next code is looked
    // up.
    setError('');
    // Without a code, the one that was typed before would be looked up.
    if (coupon.trim()) dispatch(epicActions.applyTpV2Coupon({ coupon, onSuccess }));
    else onSuccess([]);
  };
  return (
    <View style={styles.window}>
      <ShopSheet ref={sheet} adjustHeightBasedOnKeyboard>
        <BaseText accessibilityRole="header" look={styles.title}>
          {STRINGS.APPLY_COUPON}
        </BaseText>
        <NewCouponInput
          isError={error !== ''}
          isLoader={isLoading}
          onChange={() => setError('')}
          onClick={apply}
        />
        <BaseText accessibilityLiveRegion="polite" look={styles.error}>
          {error}
        </BaseText>
      </ShopSheet>
    </View>
  );
};

const styles = StyleSheet.create({
  // A browser that brings the field into sight moves this, and not the page beneath.
  window: { flex: 1, overflow: 'hidden' },
  title: { ...Titles.t16_500, marginBottom: 20, color: Generic.white80 },
  error: { ...SubTitles.s12_400, minHeight: 16, marginTop: 8, color: Generic.error },
});
