/*
 * Shows what a plan covers in a scrolling page above a footer that the caller supplies.
 * `PlanSheet` gets the plans from `usePlans`, finds its own by id and hands it both to `PlanPage`
 * and to `renderFooter`. Until it is found, a loader or a retry notice takes the page's place. The
 * `look` props travel down unchanged and decide the header, the pictures and whether an offer's
 * words replace the plan's.
 */
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { useDeviceInsets } from '@tavreno/common/ui/sheets/useDeviceInsets';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { useRoles } from '@tavreno/common/ui/theme/DarkLook';
import { VELTO_COLORS } from '@tavreno/common/ui/theme/VELTO_COLORS';
import { useSuiteSelector } from '../shared/state/useSuiteSelector';
import { getDarkPatternCyber, getDarkPatternRent, type InsurancePlan } from './insurancePlans';
import { InsuranceSelectors } from './InsuranceSelectors';
import { InsuranceAddonHeader } from './landing/InsuranceAddonHeader';
import { getBackColors } from './landing/planLooks';
import { InsuranceBenefitsCard, PlanDetails, PlanSmallPrint } from './PlanDetails';
import { usePlans } from './usePlans';

interface PlanLook {
  /**
   * Chooses the pictures and the offer's texts; the plan itself is found by `planId`.
   */
  type: string;
  /** It is offered between the form and the page that pays. */
  fromDarkPattern?: boolean;
  /** On the page of the protections. */
  isISP?: boolean;
}

/** What a plan promises. The offer before a payment has words of its own. */
const InsuranceDetailsTitle = ({ type, plan, fromDarkPattern }: PlanLook & { plan: InsurancePlan }) => {
  const { detailsPage, validText } = plan;
  // A type other than CYBER_INSURANCE reads the rent offer.
  const offer = useSuiteSelector(type === 'CYBER_INSURANCE' ? getDarkPatternCyber : getDarkPatternRent);
  // The hook stands first so that it runs on each render; behind `fromDarkPattern &&` it could be
  // skipped, which breaks React's order of hooks.
  const isOffer = useSuiteSelector(InsuranceSelectors.getInsuranceCheckBox) && fromDarkPattern;
  // An offer without a title falls back to the plan's own texts. Those may be missing too, and
  // then no title is drawn.
  const texts = isOffer && offer.title ? offer : detailsPage;
  return (
    <View style={styles.title}>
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
  );
};

const PlanPage = ({ plan, ...look }: PlanLook & { plan: InsurancePlan }) => {
  const { benefits, details, bottomText, insurancePlanId } = plan;
  // `imageBackGround` is drawn in both looks, `image` only where `isISP` hasn't put the add-on
  // header in its place.
  const { image, imageBackGround } = getBackColors(look.type);
  return (
    <>
      {look.isISP && <InsuranceAddonHeader insurancePlanId={insurancePlanId} isISP type={look.type} />}
      <View style={styles.title}>
        <KitImage resizeMode="stretch" source={imageBackGround} style={styles.light} />
        {!look.isISP && <KitImage source={image} style={styles.picture} />}
        <InsuranceDetailsTitle {...look} plan={plan} />
      </View>
      {benefits.length > 0 && <InsuranceBenefitsCard benefits={benefits} />}
      {details.map((section) => (
        <PlanDetails key={section.name} section={section} />
      ))}
      {bottomText && <PlanSmallPrint text={bottomText} />}
    </>
  );
};

interface PlanSheetProps extends PlanLook {
  planId: number;
  /** What can be done with it. */
  renderFooter: (plan: InsurancePlan | undefined) => ReactNode;
  onMount?: () => void;
  /** Once the sheet is gone, whoever closed it. */
  onUnMount?: () => void;
}

/** What a protection covers, for a sheet of paying rent. */
export const PlanSheet = ({ planId, renderFooter, onMount, onUnMount, ...look }: PlanSheetProps) => {
  // Added to the footer's padding to keep the buttons clear of the screen's lower edge: an inset
  // of 34 gives 50.
  const { bottom } = useDeviceInsets();
  const { line } = useRoles();
  const { plans, hasFailed, tryAgain } = usePlans(planId);
  // Undefined as long as the list lacks the id. A plan that is found is shown even when
  // `hasFailed` is set.
  const plan = plans.find(({ insurancePlanId }) => insurancePlanId === planId);
  // Effect events see the callbacks of the latest render, so the effect can keep its empty list
  // without calling stale ones.
  const enter = useEffectEvent(() => onMount?.());
  const leave = useEffectEvent(() => onUnMount?.());
  // Tied to the sheet's life: new callbacks or another `planId` neither repeat `enter` nor trigger
  // `leave`.
  useEffect(() => {
    enter();
    return () => leave();
  }, []);
  // Called on every render, with undefined until the plan is there. It is a plain call, so hooks
  // inside it would count as this component's own. A falsy result takes away the whole footer,
  // border and padding included.
  const footer = renderFooter(plan);
  return (
    <View style={styles.sheet} testID="protectionDetails">
      <ScrollView contentContainerStyle={styles.page} style={styles.scroll}>
        {plan && <PlanPage {...look} plan={plan} />}
        {!plan && hasFailed && <TryAgain onPress={tryAgain} text="What it covers didn’t load" />}
        {!plan && !hasFailed && (
          <Loading style={styles.loading}>
            <ActivityIndicator color={VELTO_COLORS.white} />
          </Loading>
        )}
      </ScrollView>
      {footer && (
        <View style={[styles.footer, { borderColor: line, paddingBottom: 16 + bottom }]}>{footer}</View>
      )}
    </View>
  );
};

/**
 * `light` is laid out absolutely and drawn first, so it lies behind the picture and the title
 * without taking space.
 */
const styles = StyleSheet.create({
  // The sheet has a greatest height: what there is to read gives way to the buttons.
  sheet: { flexShrink: 1 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  page: { gap: 24, paddingHorizontal: 24, paddingBottom: 24 },
  title: { alignItems: 'center', gap: 8 },
  light: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  picture: { width: 72, height: 72 },
  centred: { textAlign: 'center' },
  loading: { height: 160, justifyContent: 'center' },
  footer: { gap: 12, paddingHorizontal: 24, paddingTop: 12, borderTopWidth: 1 },
});
