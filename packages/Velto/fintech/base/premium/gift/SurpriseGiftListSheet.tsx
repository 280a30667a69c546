/*
 * Lists the gifts from the store and lets the reader take one. A press on a card does not claim at
 * once: it remembers the offer and closes the sheet, and the closing then dispatches the one
 * action that carries the choice. A sheet closed without a choice takes the same path with nothing
 * chosen.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { WINDOW_WIDTH } from '@tavreno/common/ui/theme/dimensions';
import { Generic } from '@tavreno/common/ui/theme/tokens/Generic';
import { SubTitles, Titles } from '@tavreno/common/ui/theme/tokens/typography';
import { useSuiteDispatch } from '../../shared/state/useSuiteDispatch';
import { useSuiteSelector } from '../../shared/state/useSuiteSelector';
import { handleSurpriseCloseAction } from '../premiumPlanActions';
import type { SurpriseOffer } from '../state/buyerTypes';
import type { Id } from '../state/planTypes';
import { GIFT_IMAGES } from './GIFT_IMAGES';
import { giftStrings as texts } from './giftStrings';
import { SurpriseSheet, type SurpriseSheetProps } from './SurpriseSheet';
import { TpOfferCard } from './TpOfferCard';

export interface GiftListParam {
  /** The order that the gift comes with. */
  readonly entityId: Id;
  /**
   * Not used here beyond passing it on with the claim. The sheet that confirms the gift reads it
   * to decide where its button leads.
   */
  readonly from: string;
}

/** The gifts of an order. Who chooses one claims it as the sheet closes. */
export const SurpriseGiftListSheet = ({
  param: { entityId, from },
  ...frame
}: SurpriseSheetProps<GiftListParam>) => {
  const dispatch = useSuiteDispatch();
  const offers = useSuiteSelector(({ tenantMonitization }) => tenantMonitization.surpriseList);
  // A ref, as nothing on the screen depends on it, and `claim` has to see a choice made in the
  // same press that closes the sheet. A state would still hold the old value in a function from
  // the last render.
  const chosen = useRef<SurpriseOffer>(null);

  // Runs when the reader closes the sheet, whichever way they do it. With no choice `item` is
  // null, and so is `selectedItemConfig`: the action still goes out, but without a request body.
  // With one, `body` names the order and the offer, and `param` is what the confirming sheet
  // needs.
  const claim = (): void => {
    const { current: item } = chosen;
    dispatch(
      handleSurpriseCloseAction({
        selectedItemConfig: item && { body: { orderId: entityId, offerId: item.id }, param: { item, from } },
      }),
    );
  };

  return (
    <SurpriseSheet
      {...frame}
      head={
        <View style={styles.head}>
          <BaseText look={styles.title}>{texts.listTitle}</BaseText>
          <BaseText accessibilityRole="header" look={styles.text}>
            {texts.listText}
          </BaseText>
        </View>
      }
      onClosed={claim}
      part={0.75}
      testID="tpGiftList"
    >
      {(close) => (
        <View style={styles.list}>
          {offers.map((item, index) => (
            <TpOfferCard
              key={index}
              height={CARD_HEIGHT}
              item={item}
              onPress={() => {
                // Must come before `close`, whose closing leads to `claim`.
                chosen.current = item;
                close();
              }}
              width={WINDOW_WIDTH - 40}
            />
          ))}
          <KitImage resizeMode="contain" source={GIFT_IMAGES.giftRow} style={styles.foot} />
        </View>
      )}
    </SurpriseSheet>
  );
};

/**
 * Stands below the component that uses it, which works because it is read during a render, after
 * the module has loaded.
 */
const CARD_HEIGHT = 100;

const styles = StyleSheet.create({
  head: { gap: 5, paddingHorizontal: 20, paddingBottom: 25 },
  title: { ...SubTitles.s14_400, fontSize: 15, lineHeight: 20, color: Generic.white70, textAlign: 'center' },
  text: { ...Titles.t16_500, color: COLORS.white, textAlign: 'center' },
  list: { flexGrow: 1, alignItems: 'center', gap: 15 },
  foot: { width: '100%', height: 150, marginTop: 'auto' },
});
