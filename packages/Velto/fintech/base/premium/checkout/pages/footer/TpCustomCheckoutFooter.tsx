import type { Ref } from 'react';
import { View } from 'react-native';
import { FooterBtn, type FooterBtnHandle } from '@tavreno/common/domain/checkout/pages/FooterBtn';
import { TpFooterOffers } from './TpFooterOffers';
import { TpRazorPayInfoRow } from './TpRazorPayInfoRow';

interface TpCustomCheckoutFooterProps {
  isOfferShown?: boolean;
  onPress: () => void;
  onChipClick: () => void;
  /** In place of the price. */
  buttonTitle?: string;
  onRazorPayInfo: () => void;
  isLoading?: boolean;
  ref?: Ref<FooterBtnHandle>;
}

/** What the plan costs, on the button that pays it; with the offers of the gateway, and its name. */
export const TpCustomCheckoutFooter = ({
  isOfferShown = false,
  onChipClick,
  buttonTitle,
  onRazorPayInfo,
  ...button
}: TpCustomCheckoutFooterProps) => (
  <View>
    {isOfferShown && <TpFooterOffers onChipClick={onChipClick} />}
    <FooterBtn {...button} title={buttonTitle}>
      <TpRazorPayInfoRow onRazorPayClick={onRazorPayInfo} />
    </FooterBtn>
  </View>
);
