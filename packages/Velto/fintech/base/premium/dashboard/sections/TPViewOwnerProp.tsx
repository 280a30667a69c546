/*
 * Offers a card that leads to homes listed by owners, in the search of the host app. Two values
 * from the store decide whether it is offered, and the platform then decides whether it is drawn.
 * A press is tracked and handed over the native bridge, not to the suite's own navigation. When
 * there is no card, the section is still rendered, but without padding.
 */
import House from 'lucide-react-native/icons/house';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ServiceSelectors } from '@tavreno/common/domain/search/ServiceSelectors';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { isIos } from '@tavreno/common/platform/platform';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { SERVICE_TYPE } from '@tavreno/common/shared/constants/vocabulary';
import { Gradient } from '@tavreno/common/ui/surfaces/Gradient';
import { GradientView } from '@tavreno/common/ui/surfaces/GradientView';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { trackEvent } from '../../../shared/analytics';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { TpPlanSelectors } from '../../state/TpPlanSelectors';
import { dashboardEvents as events } from '../dashboardEvents';
import { GRAD_COLORS, GRAD_COORDS } from '../dashboardGradients';
import { componentStrings, type DashboardSectionProps } from '../dashboardNames';
import { DashboardSection } from '../DashboardSection';
import { TpGradientButton } from '../kit/TpGradientButton';

/**
 * Colours and direction of the thin gradient that shows as the card's border.
 */
const BORDER = { colors: GRAD_COLORS.GRAD_7, start: GRAD_COORDS.COORD_13, end: GRAD_COORDS.COORD_14 };

/**
 * The click is tracked before the event goes to the host, which may take the user away from this
 * screen. The action alone tells the host where to go; no filter values are passed.
 */
const explore = (): void => {
  trackEvent(events.OWNER_PROPERTIES, events.CLICK, { label: events.VIEW_OWNER_PROPERTIES });
  NewBridgeModule.sendNavigationEvent({ action: APP_CONSTANTS.NAVIGATE_WITH_OWNER_FILTER });
};

/**
 * The outer gradient shows only as a 1-point frame around the inner one. Behind the house, the
 * outline is placed absolutely, 3 points down and to the right: it takes up no room, and since it
 * comes first, the tile is painted over it.
 */
const OwnerCard = () => (
  <GradientView gradientProps={BORDER} style={styles.frame}>
    <Gradient
      colors={GRAD_COLORS.GRAD_8}
      end={GRAD_COORDS.COORD_16}
      start={GRAD_COORDS.COORD_15}
      style={styles.inside}
    >
      <View style={styles.texts}>
        <BaseText accessibilityRole="header" look={styles.title}>
          {APP_CONSTANTS.VIEW_OWNER_PROPERTIES}
        </BaseText>
        <BaseText look={styles.text}>{APP_CONSTANTS.EXPLORE_SUB_TEXT}</BaseText>
        <TpGradientButton
          isGradient
          onPress={explore}
          style={styles.button}
          testID="tpOwnerHomes"
          title={APP_CONSTANTS.EXPLORE_TEXT}
        />
      </View>
      <View>
        <View style={[styles.picture, styles.outline]} />
        <Gradient colors={GRAD_COLORS.GRAD_2} style={styles.picture}>
          <House color={COLORS.white} size={30} />
        </Gradient>
      </View>
    </Gradient>
  </GradientView>
);

/** Leads to the search of the host, among the homes of owners. */
export const TPViewOwnerProp = (_props: DashboardSectionProps) => {
  const isHidden = useSuiteSelector(TpPlanSelectors.getOwnerTpHookHideExp);
  const isPg = useSuiteSelector(ServiceSelectors.getServiceName) === SERVICE_TYPE.PG_LC;
  // The card isn't offered while the store hides it, nor when the chosen service is PG_LC.
  const isOffered = !isHidden && !isPg;
  // Depends on the offer alone, so other renders don't send the event again. If the card is first
  // hidden and then offered, the event goes out at that moment.
  useEffect(() => {
    if (isOffered) trackEvent(events.OWNER_PROPERTIES, events.SEEN, { label: events.VIEW_OWNER_PROPERTIES });
  }, [isOffered]);
  // The platform is checked apart from the offer, so the seen event above doesn't depend on it: on
  // iOS it is sent while no card is drawn.
  const isShown = isOffered && !isIos();
  // A style of false is ignored by React Native, so the hidden card leaves no empty band of 24
  // points.
  return (
    <DashboardSection id={componentStrings.TP_VIEW_OWNER_PROP} style={isShown && styles.section}>
      {isShown && <OwnerCard />}
    </DashboardSection>
  );
};
TPViewOwnerProp.displayName = componentStrings.TP_VIEW_OWNER_PROP;

/**
 * The inner radius is the outer one less the border, 16 - 1 = 15, which keeps the frame equally
 * thick around the corners.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: 12, paddingHorizontal: 20 },
  frame: { borderWidth: 1, borderRadius: 16 },
  inside: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16, borderRadius: 15 },
  texts: { flex: 1, gap: 6 },
  title: { ...Titles.t16_500, color: COLORS.white },
  text: { ...SubTitles.s12_400, color: Generic.white80 },
  button: { width: '90%', marginTop: 8 },
  picture: { width: 58, height: 58, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  outline: { position: 'absolute', top: 3, left: 3, borderWidth: 1, borderColor: COLORS.white40 },
});
