/*
 * Offers the add-on in a sheet just before the checkout. The button on the card writes the choice
 * to the store, and the store's value decides which action stands below: continue with the add-on,
 * or skip it. Both actions lead to the same goOn call, so the choice itself travels through the
 * store and not through the call.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { MediumImpactBtn } from '@tavreno/common/ui/dark/MediumImpactBtn';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Captions, SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { HightImpactBtn } from '../../kit/HightImpactBtn';
import { useTpV2OnBuyingHook } from '../flow/useTpV2OnBuyingHook';
import { storeActions } from '../state/pageV2Actions';
import { STRINGS } from '../state/STRINGS';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { contentsOfAddOn, nameOfAddOn, priceOfAddOn } from './addOnTexts';
import { ShopSheet } from './ShopSheet';
import { TpAddonBtn } from './TpAddonBtn';
import { TpProductBg } from './TpProductBg';
import { useShopEvents } from './useShopEvents';

/**
 * Goes to the same hit as the numbers in TpAddOnCardView (5, 6 and 8), so it must differ from
 * them.
 */
const SHEET_SEEN = 7;

interface TpAddonCardProps {
  /**
   * Derived from the selector, so the card's type follows when the selector's result changes.
   */
  data: ReturnType<typeof tpV2Selectors.getTpV2PromiseBundling>;
  isAddOnAdded: boolean;
  onAddOn: () => void;
}

/**
 * Draws the add-on with its name, its price and its contents as bullets. It has no state or store
 * access of its own: the sheet passes in the choice and the handler, and the background is marked
 * active once the add-on is added.
 */
const TpAddonCard = ({ data, isAddOnAdded, onAddOn }: TpAddonCardProps) => (
  <TpProductBg isActive={isAddOnAdded}>
    <View style={styles.card}>
      <View style={styles.top}>
        <KitImage resizeMode="contain" source={textOf(data.icon)} style={styles.icon} />
        <View style={styles.texts}>
          <BaseText look={styles.name}>{nameOfAddOn(data)}</BaseText>
          {contentsOfAddOn(data).map(({ id, header }, index) => (
            <BaseText key={String(id ?? index)} look={styles.content}>{`•  ${textOf(header)}`}</BaseText>
          ))}
        </View>
        <BaseText look={styles.name}>{priceOfAddOn(data, ' ')}</BaseText>
      </View>
      <TpAddonBtn isAddOnAdded={isAddOnAdded} onPress={onAddOn} style={styles.button} />
    </View>
  </TpProductBg>
);

/** Offers something with the plan, on the way to the checkout. */
export const TpAddonsModal = () => {
  const dispatch = useSuiteDispatch();
  const buy = useTpV2OnBuyingHook();
  const { hit } = useShopEvents();
  const addOn = useSuiteSelector(tpV2Selectors.getTpV2PromiseBundling);
  const isAddOnAdded = useSuiteSelector(tpV2Selectors.checkTpV2AddOnSelected);
  // Sent once per mount, since the effect has no dependencies; the effect event still sees the
  // current hit.
  const trackSeen = useEffectEvent(() => hit(SHEET_SEEN));
  useEffect(() => trackSeen(), []);
  // Shared by both buttons. The sheet asks to be replaced by the next screen, so that going back
  // from there does not lead to the offer again.
  const goOn = (): void => buy({ isReplaceCurrentScreen: true, disableExperimentCheck: true });

  // Without an add-on the card is left out but the actions remain, so the buyer can still go on.
  // Adding or removing leaves the sheet open and merely swaps the button below.
  return (
    <ShopSheet>
      <BaseText accessibilityRole="header" look={styles.title}>
        {STRINGS.ADD_ON}
      </BaseText>
      {!isEmpty(addOn) && (
        <TpAddonCard
          data={addOn}
          isAddOnAdded={isAddOnAdded}
          onAddOn={() => void dispatch(storeActions.setTpV2AddOn(!isAddOnAdded))}
        />
      )}
      <View style={styles.actions}>
        {isAddOnAdded ? (
          <>
            <View style={styles.strip}>
              <BaseText look={styles.stripText}>{`1 Add-On ${priceOfAddOn(addOn, ' ')}`}</BaseText>
            </View>
            <HightImpactBtn
              long
              onPress={goOn}
              testID="tpV2AddOnsContinue"
              theme="fuchsia"
              title={STRINGS.CONTINUE_TO_CHECKOUT}
            />
          </>
        ) : (
          <MediumImpactBtn
            onPress={goOn}
            style={styles.long}
            theme="fuchsia"
            title={STRINGS.SKIP_AND_CONTINUE}
          />
        )}
      </View>
    </ShopSheet>
  );
};

/**
 * How far the checkout button lies over the strip above it. It has to be defined before the
 * styles, which read it as the module loads.
 */
const OVERLAP = 12;

/**
 * The strip's negative margin pulls the button up by 12, and its bottom padding grows by the same
 * 12 to make up for it: of the 20 below the text, 8 stay visible, as much as there is above.
 * Change both through OVERLAP, or the text will no longer sit in the middle.
 */
const styles = StyleSheet.create({
  title: { ...Titles.t16_500, marginBottom: 20, color: Generic.white80, textAlign: 'center' },
  card: { gap: 12, padding: 16 },
  top: { flexDirection: 'row', gap: 12 },
  icon: { width: 32, height: 32 },
  texts: { flex: 1, gap: 6 },
  name: { ...Titles.t14_500, color: Generic.white100 },
  content: { ...SubTitles.s12_400, color: Generic.white80 },
  button: { alignSelf: 'flex-end' },
  actions: { marginTop: 24 },
  strip: {
    marginBottom: -OVERLAP,
    paddingTop: 8,
    paddingBottom: 8 + OVERLAP,
    borderRadius: 8,
    backgroundColor: Generic.bgNotSelected,
  },
  stripText: { ...Captions.c10_400, color: Generic.white80, textAlign: 'center' },
  long: { width: '100%' },
});
