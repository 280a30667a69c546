/*
 * Draws a card that leads to the questions sheet at the TP_FAQ_V2 route. It passes nothing along.
 */
import { PREMIUM_PLAN_IMAGES } from '../../kit/PREMIUM_PLAN_IMAGES';
import { usePageV2Navigation } from '../flow/usePageV2Navigation';
import { STRINGS as texts } from '../../state/guidedFlowStrings';
import { EA } from '../state/pageV2Events';

import { TpV2CardElement } from './TpV2CardElement';
import { useShopEvents } from './useShopEvents';

/** Leads to what is often asked. */
export const TpFaqView = () => {
  const navigation = usePageV2Navigation();
  const { hitCta } = useShopEvents();
  return (
    <TpV2CardElement
      leftIcon={PREMIUM_PLAN_IMAGES.faq}
      onPress={() => {
        // The event is sent before the navigation starts, so it is reported from the page and not
        // from the sheet.
        hitCta(EA.FAQ_CTA);
        navigation.navigate('TP_FAQ_V2');
      }}
      testID="tpV2Faq"
      title={texts.FREQUENTLY_ASKED_QUESTION}
    />
  );
};
