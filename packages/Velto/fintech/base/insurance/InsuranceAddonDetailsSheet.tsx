import { StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { hideModal } from '../payrent/modal/showPocModal';
import { trackEvent } from '../shared/analytics';
import type { SuiteState } from '../shared/state/SuiteState';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { EA, EC, EL } from './insuranceEvents';
import { insurancePlanIdMapper } from './insuranceTypes';
import { InsurancePlanCtas } from './landing/InsurancePlanCtas';
import { PlanSheet } from './PlanSheet';
import { chooseProtection, getProtectionPrice, getTakenProtection, type Protection } from './protection';
import { protectionNames } from './protectionTexts';

interface InsuranceSheetFooterProps {
  onSelectPrimaryCta: () => void;
  onBuyOnce: () => void;
}

/** Of an offer that stands between the payer and the payment: both ways lead on. */
const InsuranceSheetFooter = ({ onSelectPrimaryCta, onBuyOnce }: InsuranceSheetFooterProps) => (
  <View style={styles.buttons}>
    <PrimaryButton
      onPress={() => {
        onBuyOnce();
        // Reports know the two by each other's names.
        trackEvent(EC.INSURANCE_SHEET, EA.CLOSED, { click: EL.NOT_SUBSCRIBE });
      }}
      title="Subscribe now"
    />
    <PressArea
      onPress={() => {
        onSelectPrimaryCta();
        trackEvent(EC.INSURANCE_SHEET, EA.CLOSED, { click: EL.SUBSCRIBE });
      }}
      style={styles.link}
    >
      <RoleText tone="quiet">Continue Without Insurance{'  >'}</RoleText>
    </PressArea>
  </View>
);

/** Takes the protection with the payment in the form, or leaves it. */
const ChoiceButton = ({ type, onChosen }: { type: Protection; onChosen: () => void }) => {
  const { dispatch } = useStore<SuiteState>();
  const isTaken = useSuiteSelector((state) => getTakenProtection(state) === type);
  const choose = (): void => {
    dispatch(chooseProtection(type, !isTaken));
    onChosen();
  };
  return (
    <PrimaryButton onPress={choose} title={isTaken ? 'Remove from this payment' : 'Add to this payment'} />
  );
};

const PriceLine = ({ name, price }: { name: string; price: number }) => (
  <View style={styles.price}>
    <RoleText>{name}</RoleText>
    <RoleText kind="heading">{getFormattedPrice(price, true, false)}</RoleText>
  </View>
);

interface AddonSheetProps {
  type: Protection;
  isISP?: false;
  /** It is offered between the form and the page that pays: then the two ways on are the caller's. */
  fromDarkPattern?: boolean;
  onBuyOnce?: () => void;
  moveForwardWithoutInsurance?: () => void;
  /** Once the sheet is gone, whoever closed it. */
  onUnMount?: () => void;
}

const AddonSheet = ({
  type,
  fromDarkPattern = false,
  onBuyOnce = hideModal,
  moveForwardWithoutInsurance = hideModal,
  onUnMount,
}: AddonSheetProps) => {
  const price = useSuiteSelector((state) => getProtectionPrice(state, type)) ?? 0;
  return (
    <PlanSheet
      fromDarkPattern={fromDarkPattern}
      onUnMount={onUnMount}
      planId={insurancePlanIdMapper[type]}
      renderFooter={() => (
        <>
          <PriceLine name={protectionNames[type]} price={price} />
          {fromDarkPattern ? (
            <InsuranceSheetFooter onBuyOnce={onBuyOnce} onSelectPrimaryCta={moveForwardWithoutInsurance} />
          ) : (
            <ChoiceButton onChosen={hideModal} type={type} />
          )}
        </>
      )}
      type={type}
    />
  );
};

interface SaleSheetProps {
  /** The plan is sold by itself, on the page of the protections. */
  isISP: true;
  type: string;
  planId: number;
  onBuyOnce: () => void;
  /** The plan that renews itself is wanted. */
  handleRenewPlanSelection: () => void;
  onMount?: () => void;
  onUnMount?: () => void;
}

const SaleSheet = ({ onBuyOnce, handleRenewPlanSelection, ...rest }: SaleSheetProps) => (
  <PlanSheet
    {...rest}
    renderFooter={(plan) =>
      plan &&
      plan.offerPrice > 0 && (
        <>
          <PriceLine name={plan.tileTitleText} price={plan.offerPrice} />
          {plan.ctaData ? (
            <InsurancePlanCtas
              data={plan.ctaData}
              insurancePlanId={plan.insurancePlanId}
              onBuyOnce={onBuyOnce}
              onSelectPrimaryCta={handleRenewPlanSelection}
            />
          ) : (
            <PrimaryButton onPress={onBuyOnce} testID="insurance_buy_once" title="Buy now" />
          )}
        </>
      )
    }
  />
);

/** What a protection covers and costs, with the choice to take it. It stands in the sheet of paying rent. */
export const InsuranceAddonDetailsSheet = (props: AddonSheetProps | SaleSheetProps) =>
  props.isISP ? <SaleSheet {...props} /> : <AddonSheet {...props} />;

const styles = StyleSheet.create({
  price: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  buttons: { gap: 4 },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
