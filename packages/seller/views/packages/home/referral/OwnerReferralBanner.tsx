/*
 * Shows the referral banner with the content that the config in the store holds, and opens the
 * referral form at a press. hasReferralBanner answers from the same content whether there is
 * something to show; the component doesn't ask that itself, and only fills in for a missing cta or
 * picture.
 */
import { StyleSheet } from 'react-native';
import { fieldsOf, textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { trackEvent } from '../../../shared/analytics';
import { ConfigSelectors } from '../../../shared/configReducer';
import { EA, EC } from '../../../shared/sellerEvents';
import type { SellerState } from '../../../shared/state/SellerState';
import { useSellerSelector } from '../../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../../shared/useSellerNavigation';
import { OfferBanner } from '../OfferBanner';
import { useBannerSeen } from '../useBannerSeen';
import { REFERRAL_TEXTS } from './REFERRAL_TEXTS';

const { getOwnerReferralData } = ConfigSelectors;

/**
 * It asks for some content, not for certain fields: with a title alone it is true, and the button
 * then reads 'Recommend'.
 */
export const hasReferralBanner = (state: SellerState): boolean =>
  !isEmpty(getOwnerReferralData(state).bannerContent);

/** Invites an owner to recommend the app, in the back end’s words. */
export const OwnerReferralBanner = () => {
  const { bannerContent } = useSellerSelector(getOwnerReferralData);
  const { navigate } = useSellerNavigation();
  // Without a label the record of having been seen goes by the category alone.
  useBannerSeen(EC.REFERRAL_BANNER);
  const { imageUrl, title, highlightedTitle, subTitle, cta } = fieldsOf(bannerContent);
  const open = (): void => {
    navigate('REFERRAL_FORM_SCREEN');
    trackEvent(EC.REFERRAL_BANNER, EA.CLICK);
  };
  // An empty picture address is passed on as undefined. The title has two parts, of which only the
  // first gets a font of its own: 'Invite' and 'a friend' read 'Invite a friend', with the space
  // added here.
  return (
    <OfferBanner
      action={textOf(cta) || REFERRAL_TEXTS.SEND}
      color={COLORS.white}
      onPress={open}
      picture={textOf(imageUrl) || undefined}
      testID="referralBanner"
      text={textOf(subTitle)}
      title={
        <>
          <BaseText look={styles.title}>{`${textOf(title)} `}</BaseText>
          {textOf(highlightedTitle)}
        </>
      }
    />
  );
};

const styles = StyleSheet.create({ title: { fontFamily: FONTS.appFont } });
