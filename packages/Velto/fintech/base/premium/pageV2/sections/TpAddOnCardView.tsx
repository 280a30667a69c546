/*
 * Shows the add-on from the store in one line with its price, next to a button that adds or
 * removes it, and a link to a sheet with its contents. Whether it is added is kept in the store
 * and not here, so this card and the add-on sheet on the way to the checkout stay in step. Without
 * an add-on nothing is drawn.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { HighlightedText } from '@tavreno/common/ui/text/HighlightedText';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { Captions, SubTitles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../../shared/state/useSuiteSelector';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import { storeActions } from '../state/pageV2Actions';
import { STRINGS } from '../state/STRINGS';
import { tpV2Selectors } from '../state/tpV2Selectors';
import { nameOfAddOn, priceOfAddOn } from './addOnTexts';
import { sectionStyles } from './sectionStyles';
import { TpAddonBtn } from './TpAddonBtn';
import { useShopEvents } from './useShopEvents';

/**
 * These numbers are handed to hit, which TpAddonsModal calls as well with a number of its own, so
 * keep them distinct.
 */
const ADDED = 5;
const REMOVED = 6;
const SEEN = 8;

/** What can be had with the plan. */
export const TpAddOnCardView = () => {
  const dispatch = useSuiteDispatch();
  const navigation = usePageV2Navigation();
  const { hit } = useShopEvents();
  const addOn = useSuiteSelector(tpV2Selectors.getTpV2PromiseBundling);
  const isAddOnAdded = useSuiteSelector(tpV2Selectors.checkTpV2AddOnSelected);
  // The effect event sees the current hit while the effect itself has no dependencies, so this is
  // sent once per mount and not again on later renders.
  const trackSeen = useEffectEvent(() => hit(SEEN));
  useEffect(() => trackSeen(), []);
  // Must stay below the hooks: React needs the same hooks to be called on every render, also when
  // the add-on arrives later.
  if (isEmpty(addOn)) return null;

  const price = priceOfAddOn(addOn);
  // An empty price leaves this empty as well, so the "at just" words do not stand without an
  // amount.
  const dimmed = price && `${STRINGS.AT_JUST} ${price}`;
  // The line is put together from name and dimmed, and the same dimmed string is given as the word
  // to highlight, so the two must match exactly for the price part to take its paler colour. An
  // empty name leaves the whole line empty.
  const name = nameOfAddOn(addOn);
  const toggle = (): void => {
    // Both calls read the value from before the press: when the add-on is not yet added, this
    // sends 5 and the store is set to true; when it is added, this sends 6 and the store is set to
    // false.
    hit(isAddOnAdded ? REMOVED : ADDED);
    dispatch(storeActions.setTpV2AddOn(!isAddOnAdded));
  };
  return (
    <View style={sectionStyles.section}>
      <BaseText accessibilityRole="header" look={sectionStyles.heading}>
        {STRINGS.HELPFUL_ADD_ONS}
      </BaseText>
      <View style={styles.card}>
        <View style={styles.row}>
          <HighlightedText
            highlightStyle={styles.dimmed}
            style={styles.line}
            text={name && `${name} ${dimmed}`}
            wordsToHighlight={[dimmed]}
          />
          <TpAddonBtn isAddOnAdded={isAddOnAdded} isSmall onPress={toggle} />
        </View>
        <PressArea
          hitSlop={10}
          onPress={() => navigation.navigate('TP_ADDON_MORE_DETAILS')}
          style={styles.more}
          testID="tpV2AddOnMore"
        >
          <BaseText look={styles.moreText}>
            <BaseText look={styles.underlined}>{STRINGS.KNOW_MORE}</BaseText>
            {` ${STRINGS.GREATER_SIGN}`}
          </BaseText>
        </PressArea>
      </View>
    </View>
  );
};

/**
 * The line takes the width that the button leaves free, so a long name wraps instead of pushing
 * the button out of the card.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: Generic.bgMedImpact },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { ...SubTitles.s12_400, flex: 1, color: Generic.white100 },
  dimmed: { color: Generic.white60 },
  more: { alignSelf: 'flex-start' },
  moreText: { ...Captions.c10_400, color: Generic.white80 },
  underlined: { textDecorationLine: 'underline' },
});
