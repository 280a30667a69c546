/*
 * Draws the card that offers one protection with the payment, or nothing while the store offers
 * none. The offer, its price, its texts and its tick are read from the store through selectors,
 * and the component holds no copy of the tick. Pressing an unticked offer dispatches the choice at
 * once; pressing a ticked one opens the retention sheet, whose click action dispatches the
 * removal. A second press area opens the details in a modal.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { getFormattedPrice, removeComaFromAmount } from '@tavreno/common/shared/format/amountText';
import { otherServicesStrings } from '@tavreno/common/shared/strings/otherServicesStrings';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { CheckBox } from '@tavreno/common/ui/choices/CheckBox';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { showPocModal } from '../payrent/modal/showPocModal';
import { EC as PAY_EC, EA as PAY_EA } from '../payrent/shared/payRentEvents';
import { POCSelectors } from '../payrent/state/POCSelectors';
import { trackEvent } from '../shared/analytics';
import type { SuiteState } from '../shared/state/SuiteState';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { retentionKeys } from './checkboxRetention';
import { CheckboxRetentionSheet, type CheckboxRetentionHandle } from './CheckboxRetentionSheet';
import { InsuranceAddonDetailsSheet } from './InsuranceAddonDetailsSheet';
import { chooseProtection, getOfferedProtection, getProtectionPrice, getTakenProtection } from './protection';
import { PROTECTION_IMAGES } from './PROTECTION_IMAGES';
import { getProtectionSubtitle, getProtectionTitle, protectionNames } from './protectionTexts';

/** The protection that can be bought with the payment in the form. Who takes its tick away is asked once more. */
export const ProtectionAddOn = () => {
  const { dispatch, getState } = useStore<SuiteState>();
  const { card, line } = useRoles();
  const retention = useRef<CheckboxRetentionHandle>(null);
  const protection = useSuiteSelector(getOfferedProtection);
  const isTaken = useSuiteSelector((state) => getTakenProtection(state) !== undefined);
  // This selector runs even when nothing is offered, so it has to cope with a missing protection
  // itself; the price is then 0.
  const price = useSuiteSelector((state) => (protection && getProtectionPrice(state, protection)) ?? 0);
  const title = useSuiteSelector((state) => protection && getProtectionTitle(state, protection));
  const subtitle = useSuiteSelector((state) => protection && getProtectionSubtitle(state, protection));
  // Stands after the last hook, because React needs the same hooks in the same order at each
  // render. Below it the protection is known to exist, also inside the handlers.
  if (!protection) return null;

  const choose = (takes: boolean): void => void dispatch(chooseProtection(protection, takes));
  const press = (): void => {
    if (!isTaken) return choose(true);
    // The amount is read from the store at the press, so the card needs no subscription to what is
    // typed. It has to be free of commas before Number sees it, since '12,000' would become NaN.
    // Until the sheet below has filled the ref, a press does nothing and the tick stays.
    return retention.current?.open({
      type: retentionKeys[protection],
      amount: Number(removeComaFromAmount(POCSelectors.getAmount(getState()))),
      policyPrice: price,
      // The tick goes when this runs, not when the sheet opens.
      clickAction: () => choose(false),
    });
  };
  // The event is tracked for the rent protection alone; the details open for either.
  const readMore = (): void => {
    if (protection === 'RENT_PROTECT') trackEvent(PAY_EC.POC_FLOW, PAY_EA.RENT_PROTECT_MORE_DET_CTA);
    showPocModal({ renderedComponent: () => <InsuranceAddonDetailsSheet type={protection} /> });
  };
  return (
    <View style={[styles.card, { backgroundColor: card, borderColor: line }]}>
      <PressArea
        accessibilityLabel={`${title}, ${getFormattedPrice(price, true, false)}`}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isTaken }}
        onPress={press}
        style={styles.offer}
        testID="protectionAddOn"
      >
        <KitImage source={PROTECTION_IMAGES[protection]} style={styles.picture} />
        <View style={styles.texts}>
          <RoleText kind="heading">{title}</RoleText>
          <RoleText kind="note" tone="quiet">
            {subtitle}
          </RoleText>
        </View>
        <CheckBox isActive={isTaken} size={20} />
      </PressArea>
      <View style={styles.line}>
        <RoleText>{`${protectionNames[protection]} · ${getFormattedPrice(price, true, false)}`}</RoleText>
        <PressArea hitSlop={12} onPress={readMore}>
          <RoleText tone="accent">{otherServicesStrings.moreDetails}</RoleText>
        </PressArea>
      </View>
      <CheckboxRetentionSheet ref={retention} />
    </View>
  );
};

/**
 * The margin of 52 is the picture's 40 plus the gap of 12, which puts the price line under the
 * texts.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 16 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 40, height: 40 },
  texts: { flex: 1, gap: 2 },
  line: { flexDirection: 'row', justifyContent: 'space-between', marginLeft: 52 },
});
