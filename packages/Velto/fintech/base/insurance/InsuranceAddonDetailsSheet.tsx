import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Dispatch } from '@tavreno/common/frame/state/epics';
import { getFormattedPrice } from '@tavreno/common/shared/format/amountText';
import { createPromiseDispatch } from '@tavreno/common/shared/utilities/createPromiseDispatch';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { getHeight } from '@tavreno/common/ui/theme/dimensions';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { hideModal } from '../payrent/modal/showPocModal';
import { trackEvent } from '../shared/analytics';
import type { SuiteState } from '../shared/state/SuiteState';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { InsuranceActions } from './InsuranceActions';
import { EA, EC, EL } from './insuranceEvents';
import {
  getDarkPatternCyber,
  getDarkPatternRent,
  getSpecificInsurancePlan,
  type InsurancePlan,
} from './insurancePlans';
import { InsuranceSelectors } from './InsuranceSelectors';
import { insurancePlanIdMapper } from './insuranceTypes';
import { InsuranceBenefitsCard, PlanDetails, PlanSmallPrint } from './PlanDetails';
import { chooseProtection, getProtectionPrice, getTakenProtection, type Protection } from './protection';
import { PROTECTION_IMAGES } from './PROTECTION_IMAGES';
import { protectionNames } from './protectionTexts';

/** The plan, which is asked for when nobody has done so yet. */
const usePlan = (type: Protection) => {
  const dispatch = useStore().dispatch as unknown as Dispatch;
  const plan = useSuiteSelector(getSpecificInsurancePlan(insurancePlanIdMapper[type]));
  const [hasFailed, setFailed] = useState(false);
  const isMissing = !plan;
  useEffect(() => {
    if (!isMissing || hasFailed) return undefined;
    let isOpen = true;
    const fail = (): void => {
      if (isOpen) setFailed(true);
    };
    // An answer without this plan is no help either.
    createPromiseDispatch(InsuranceActions.fetchInsuranceConfigData, dispatch).then(fail, fail);
    return () => {
      isOpen = false;
    };
  }, [dispatch, isMissing, hasFailed]);
  return { plan, hasFailed, tryAgain: () => setFailed(false) };
};

interface PlanPageProps {
  type: Protection;
  plan: InsurancePlan;
  fromDarkPattern: boolean;
}

const PlanPage = ({ type, plan, fromDarkPattern }: PlanPageProps) => {
  const { detailsPage, benefits, details, bottomText, validText } = plan;
  const offer = useSuiteSelector(type === 'CYBER_INSURANCE' ? getDarkPatternCyber : getDarkPatternRent);
  const isOffer = useSuiteSelector(InsuranceSelectors.getInsuranceCheckBox) && fromDarkPattern;
  const texts = isOffer && offer.title ? offer : detailsPage;
  return (
    <>
      <View style={styles.header}>
        <KitImage source={PROTECTION_IMAGES[type]} style={styles.picture} />
        {texts && (
          <RoleText kind="title" style={styles.centred}>
            {texts.title}
          </RoleText>
        )}
        {detailsPage?.subtitle ? (
          <RoleText style={styles.centred} tone="quiet">
            {texts?.subtitle}
          </RoleText>
        ) : null}
        {validText !== '' && (
          <RoleText kind="note" style={styles.centred} tone="quiet">
            {validText}
          </RoleText>
        )}
      </View>
      {benefits.length > 0 && <InsuranceBenefitsCard benefits={benefits} />}
      {details.map((section) => (
        <PlanDetails key={section.name} section={section} />
      ))}
      {bottomText && <PlanSmallPrint text={bottomText} />}
    </>
  );
};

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

interface InsuranceAddonDetailsSheetProps {
  type: Protection;
  /** It is offered between the form and the page that pays: then the two ways on are the caller's. */
  fromDarkPattern?: boolean;
  onBuyOnce?: () => void;
  moveForwardWithoutInsurance?: () => void;
  /** Once the sheet is gone, whoever closed it. */
  onUnMount?: () => void;
}

/** What a protection covers and costs, with the choice to take it. It stands in the sheet of paying rent. */
export const InsuranceAddonDetailsSheet = ({
  type,
  fromDarkPattern = false,
  onBuyOnce = hideModal,
  moveForwardWithoutInsurance = hideModal,
  onUnMount,
}: InsuranceAddonDetailsSheetProps) => {
  const { bottom } = useDeviceInsets();
  const { line } = useRoles();
  const { plan, hasFailed, tryAgain } = usePlan(type);
  const price = useSuiteSelector((state) => getProtectionPrice(state, type)) ?? 0;
  const leave = useEffectEvent(() => onUnMount?.());
  useEffect(() => () => leave(), []);
  return (
    <View testID="protectionDetails">
      <ScrollView contentContainerStyle={styles.page} style={{ maxHeight: 0.6 * getHeight() }}>
        {plan && <PlanPage fromDarkPattern={fromDarkPattern} plan={plan} type={type} />}
        {!plan && hasFailed && <TryAgain onPress={tryAgain} text="What it covers didn’t load" />}
        {!plan && !hasFailed && (
          <Loading style={styles.loading}>
            <ActivityIndicator color={VELTO_COLORS.white} />
          </Loading>
        )}
      </ScrollView>
      <View style={[styles.footer, { borderColor: line, paddingBottom: 16 + bottom }]}>
        <View style={styles.price}>
          <RoleText>{protectionNames[type]}</RoleText>
          <RoleText kind="heading">{getFormattedPrice(price, true, false)}</RoleText>
        </View>
        {fromDarkPattern ? (
          <InsuranceSheetFooter onBuyOnce={onBuyOnce} onSelectPrimaryCta={moveForwardWithoutInsurance} />
        ) : (
          <ChoiceButton onChosen={hideModal} type={type} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { gap: 24, paddingHorizontal: 24, paddingBottom: 24 },
  header: { alignItems: 'center', gap: 8 },
  picture: { width: 72, height: 72 },
  centred: { textAlign: 'center' },
  loading: { height: 160, justifyContent: 'center' },
  footer: { gap: 12, paddingHorizontal: 24, paddingTop: 12, borderTopWidth: 1 },
  price: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  buttons: { gap: 4 },
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
