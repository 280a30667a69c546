/*
 * Offers an add-on as a row with a checkbox and an info button, or falls back to a line about how
 * many people bought the selected plan. The state and both toggles come from `useTP`; the cell
 * keeps nothing itself, so a press shows once the page's state has changed. Presses are tracked
 * before the toggle is called.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { numberWithCommas } from '@tavreno/common/shared/format/numberWithCommas';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { trackEvent } from '../../shared/analytics';
import { useTP } from '../kit/useTP';
import { bundleVariant, checkbox } from '../state/addonVocabulary';
import type { TpProduct } from '../state/planTypes';
import { planTableEvents as events } from './planTableEvents';
import { SocialProofing } from './SocialProofing';

/**
 * Both presses of the cell go out under the same event and bundle, and differ only in `action`.
 */
const track = (action: string): void =>
  trackEvent(events.TAVRENO_PREMIUM_BUNDLING, action, { bundle: bundleVariant.CURATED });

/** The back end sends a sentence, or the number alone. */
export const getBuyersText = (product: TpProduct | null): string => {
  // Only the first detail counts. Without a product, or without details, `bought` is undefined and
  // falls through to `textOf`.
  const { plans_bought: bought } = product?.product_detail?.[0] ?? {};
  // 12 or "12" becomes "12 people chose this plan". A whole sentence turns into NaN, which is not
  // above 0, so it is passed on as it came.
  return Number(bought) > 0 ? `${numberWithCommas(bought)} people chose this plan` : textOf(bought);
};

/** Takes into the purchase what is sold with the plans. Where nothing is, it tells how many chose the plan. */
export const TpPromiseBundlingCell = () => {
  const { state, onTogglePromiseAddOn, onTogglePromiseInfoModal } = useTP();
  const { isPromiseAddOn, isPgService, skipExperiment, promiseData, selectedItem } = state;
  // Any one of the three is enough to withhold the add-on, even when `promiseData` is there.
  if (isEmpty(promiseData) || skipExperiment || isPgService) {
    const text = getBuyersText(selectedItem);
    // An empty text draws nothing, so no bare frame is left behind.
    return text ? <SocialProofing title={text} /> : null;
  }

  // Also names both press areas for screen readers, because neither the icon nor the box has a
  // text of its own.
  const header = textOf(promiseData.header);
  return (
    <View style={styles.row}>
      <KitImage resizeMode="stretch" source={textOf(promiseData.icon)} style={styles.icon} />
      <View style={styles.texts}>
        <BaseText look={styles.header}>{header}</BaseText>
        <PressArea
          accessibilityLabel={`About: ${header}`}
          hitSlop={12}
          onPress={() => {
            track(events.INFO_CLICKED);
            onTogglePromiseInfoModal();
          }}
          testID="tpPromiseInfo"
        >
          <CircleAlert color={COLORS.white} size={14} />
        </PressArea>
      </View>
      <PressArea
        accessibilityLabel={header}
        accessibilityState={{ checked: isPromiseAddOn }}
        hitSlop={14}
        onPress={() => {
          // `isPromiseAddOn` is still the value from before the press, so a ticked box reports
          // UNCHECKED: the event names what the press brings about.
          track(isPromiseAddOn ? checkbox.UNCHECKED : checkbox.CHECKED);
          onTogglePromiseAddOn();
        }}
        role="checkbox"
        testID="tpPromiseAddOn"
      >
        <CheckBox isActive={isPromiseAddOn} size={18} style={[styles.box, isPromiseAddOn && styles.ticked]} />
      </PressArea>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 10 },
  icon: { width: 28, height: 28 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  header: { ...SubTitles.s12_400, flexShrink: 1, color: COLORS.white },
  box: { borderColor: COLORS.rajah },
  ticked: { backgroundColor: COLORS.rajah },
});
