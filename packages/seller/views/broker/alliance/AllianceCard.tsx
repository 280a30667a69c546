/*
 * Draws a partner's banner from the two addresses in the state of the broker's home. The picture
 * is measured first, and its height then follows from the width of the window. A press opens the
 * link in a web view and reports the click.
 */
import { useEffect, useState } from 'react';
import { Image, useWindowDimensions, View } from 'react-native';
import { reportFault } from '@tavreno/common/frame/reports/nonFatalReports';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { Picture } from '@tavreno/common/ui/images/Picture';
import { trackEvent } from '../../shared/analytics';
import { Analytics } from '../../shared/sellerEvents';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { BrokerSelectors } from './brokerHome';

const { DASHBOARD_ALLIANCE_CARD } = Analytics.EVENT_CATEGORY;
const { ALLIANCE_CARD_CLICKED } = Analytics.EVENT_ACTION;

/**
 * Taken off the window's width: 408 leaves 360 for the picture.
 */
const MARGINS = 48;

/** How wide the picture is for its height. Nothing until it has come. */
const useShape = (uri: string): number | undefined => {
  // Kept with its address, so that a ratio measured for one picture isn't used for the next.
  const [shape, setShape] = useState<{ uri: string; ratio: number }>();
  useEffect(() => {
    if (!uri) return undefined;
    // The cleanup sets it, so a size that comes after the address has changed or the card has gone
    // is dropped.
    let isLate = false;
    Image.getSize(
      uri,
      (width, height) => {
        if (!isLate && width > 0 && height > 0) setShape({ uri, ratio: width / height });
      },
      (error) => reportFault('A partner’s picture', error),
    );
    return () => {
      isLate = true;
    };
  }, [uri]);
  return shape?.uri === uri ? shape.ratio : undefined;
};

/** A partner’s offer for brokers. */
export const AllianceCard = () => {
  const { navigate } = useSellerNavigation();
  const url = useSellerSelector(BrokerSelectors.getAllianceSlotRedirectionURL);
  const uri = useSellerSelector(BrokerSelectors.getAllianceSlotImgURL);
  const ratio = useShape(uri);
  const width = useWindowDimensions().width - MARGINS;
  if (!url && !uri) return null;
  // At a width of 360, a picture of 720 by 240 has the ratio 3 and becomes 120 high. Until the
  // ratio is known, a 1 by 1 picture holds the place.
  const size = ratio ? { width, height: width / ratio } : { width: 1, height: 1 };
  const open = (): void => {
    // A picture alone is enough to show the card; a press then does nothing.
    if (!url) return;
    navigate('SELLER_WEBVIEW_SCREEN', {
      url,
      useUrl: true,
      screenName: 'Seller Alliance Card',
      source: 'seller_alliance_card',
      gaData: {},
    });
    trackEvent(DASHBOARD_ALLIANCE_CARD, ALLIANCE_CARD_CLICKED, { cta: 'Seller Dashboard Alliance' });
  };
  return (
    <View style={{ alignItems: 'center' }}>
      <PressArea accessibilityLabel="An offer of our partner" onPress={open} testID="allianceCard">
        <Picture source={uri ? { uri } : undefined} style={[size, { borderRadius: 10 }]} />
      </PressArea>
    </View>
  );
};
