/*
 * Asks a visitor who is leaving a page opened for one package whether to look at the other plans.
 * Its texts, picture and coupon come from the store. If there are none, it leaves the shop at once
 * and draws nothing. Otherwise both buttons go through answer, which reports the choice, closes
 * the sheet and hands over the next step: a new shop page, or leaving.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import type { DraggableBottomSheetHandle } from '@tavreno/common/ui/sheets/DraggableBottomSheet';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { BoxedText } from '@tavreno/common/ui/text/BoxedText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { trackEvent } from '../../../shared/analytics';
import type { SuiteRoutes } from '../../../shared/SuiteRoutes';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { useLeaveShop } from './useLeaveShop';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import { EA, EC, EL } from '../state/pageV2Events';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { ShopSheet } from './ShopSheet';

/** Shows who leaves the package of a link that there are others. */
export const TpPackageDropOffNudge = () => {
  // The parent navigator, because TAVRENO_PREMIUM is a route of the suite and not of the page's
  // own stack. It may be undefined, and then the replace below does nothing.
  const shop = usePageV2Navigation().getParent<StackNavigationProp<SuiteRoutes>>();
  const leave = useLeaveShop();
  const sheet = useRef<DraggableBottomSheetHandle>(null);
  const nudge = useSuiteSelector(tpV2Selectors.getTpV2PackageSpecificDropOffConfig);
  // Computed once and used twice: the effect decides by it whether to leave, and the render
  // whether to draw.
  const isNone = isEmpty(nudge);
  // Leaving is navigation, a side effect that must not happen during rendering, so it waits for
  // the effect. As an effect event it reads current values, though the effect runs once per mount.
  const begin = useEffectEvent(() => {
    trackEvent(EC.TP_EXPLORE_PKG_NUDGE, EA.OPENED);
    if (isNone) leave();
  });
  useEffect(() => begin(), []);
  // The effect above still runs when nothing is drawn, and that is how the shop is left without a
  // nudge.
  if (isNone) return null;

  // Takes the label for the event and the step that should follow the closing.
  const answer = (cta_type: string, whenGone: () => void): void => {
    // Once the sheet no longer reports itself open, a further press neither sends a second event
    // nor starts a second navigation. It also covers a ref that is not set.
    if (!sheet.current?.isOpen()) return;
    trackEvent(EC.TP_EXPLORE_PKG_NUDGE, EA.CTA_CLICKED, { cta_type });
    // The next step is handed over as a callback instead of being run here, so that it is tied to
    // the closing of the sheet.
    sheet.current.closeModal(whenGone);
  };
  // Exploring replaces the current shop route with a new one that carries the nudge's coupon, so
  // going back does not return to the page of the single package. The other button passes leave
  // itself as the next step.
  return (
    <ShopSheet ref={sheet}>
      <KitImage resizeMode="contain" source={textOf(nudge.image)} style={styles.picture} />
      <BaseText accessibilityRole="header" look={styles.title}>
        {textOf(nudge.title)}
      </BaseText>
      <BaseText look={styles.text}>{textOf(nudge.subTitle)}</BaseText>
      <PressArea
        activeOpacity={0.9}
        onPress={() =>
          answer(EL.EXPLORE_PKG, () => shop?.replace('TAVRENO_PREMIUM', { coupon: textOf(nudge.coupon) }))
        }
        style={[styles.button, styles.explore]}
        testID="tpV2ExplorePlans"
      >
        <BoxedText look={styles.buttonText}>{textOf(nudge.ctaText1)}</BoxedText>
      </PressArea>
      <PressArea
        activeOpacity={0.9}
        onPress={() => answer(EL.CLOSE, leave)}
        style={[styles.button, styles.leave]}
        testID="tpV2LeaveShop"
      >
        <BoxedText look={styles.buttonText}>{textOf(nudge.ctaText2)}</BoxedText>
      </PressArea>
    </ShopSheet>
  );
};

/**
 * The buttons have a minimum height and not a fixed one, because their labels come from the store
 * and may wrap to a second line.
 */
const styles = StyleSheet.create({
  picture: { width: 250, height: 107, alignSelf: 'center', marginBottom: 10 },
  title: { ...Titles.t16_500, marginVertical: 10, color: COLORS.white, textAlign: 'center' },
  text: { ...SubTitles.s12_400, marginBottom: 20, color: Generic.white60, textAlign: 'center' },
  button: { minHeight: 48, alignItems: 'center', justifyContent: 'center', padding: 8, borderRadius: 10 },
  explore: { marginBottom: 10, backgroundColor: COLORS.magentaRed },
  leave: { borderWidth: 1, borderColor: Generic.white50, backgroundColor: Generic.white10 },
  buttonText: { ...Titles.t14_500, lineHeight: 17, color: COLORS.white, textAlign: 'center' },
});
