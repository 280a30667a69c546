import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { APP_CONSTANTS } from '../../../shared/constants/APP_CONSTANTS';
import { SERVICE_TYPE } from '../../../shared/constants/vocabulary';
import { textOf } from '../../../shared/utilities/answerFields';
import { MaybePressArea } from '../../../ui/buttons/MaybePressArea';
import { KitImage } from '../../../ui/images/KitImage';
import { BaseText } from '../../../ui/text/BaseText';
import { RoleText } from '../../../ui/text/RoleText';
import { COLORS } from '../../../ui/theme/COLORS';
import { useRoles } from '../../../ui/theme/DarkLook';
import { FONTS } from '../../../ui/theme/FONTS';
import { isRent } from '../listingFields';
import {
  getFurnishingType,
  getProjectSizes,
  getPropertyArea,
  getPropertyTag,
  getStreetInfo,
} from '../listingTexts';
import { getPropertyKey, type ListingHit } from '../parseListResponse';
import { showAuctionViews } from '../showAuctionViews';
import { CARD_IMAGES } from './CARD_IMAGES';
import { CardPictures, type CardPicture } from './CardPictures';
import { render3DTag, renderAdTag, renderSeenTag, renderVerifiedTag } from './cardTags';
import { getCardPrice, getPrimaryText } from './cardTexts';
import { RequestImageSlot } from './RequestImageSlot';

export interface SeekerPropertyCardProps {
  item: ListingHit;
  /** Opens the page of the home, where there is one. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Shows pictures only: neither price nor address. */
  isLockCard?: boolean;
  /** What has become of the home, as "CONTACTED"; `source` is where the card stands. */
  status?: string;
  source?: string;
  /** In place of its title. */
  primaryText?: string;
  /** Unless it is said, the home tells. One in an auction says that instead. */
  isVerified?: boolean;
  /** Over the picture, such as a heart to save the home. */
  corner?: ReactNode;
  /** Takes the place of the pictures of a home that has none. */
  noPicture?: ReactNode;
  /** Lies behind its texts. */
  backdrop?: ReactNode;
  /** Below what can be pressed: buttons of its own. */
  actions?: ReactNode;
  /** The foot, such as its seller. */
  children?: ReactNode;
  testID?: string;
}

const factsOf = (item: ListingHit): readonly string[] => {
  if (isRent(item)) return [getPropertyArea(item), getFurnishingType(item), getPropertyTag(item)];
  if (item.roomTypes.length) return item.roomTypes;
  return [getProjectSizes(item), getPropertyArea(item), item.formatted_per_sqft_rate, getPropertyTag(item)];
};

/** A home in a list: its pictures, its price, where it is and what it offers. */
export const SeekerPropertyCard = ({
  item,
  onPress,
  style,
  isLockCard = false,
  status = '',
  source = 'list',
  primaryText = getPrimaryText(item),
  isVerified,
  corner,
  noPicture,
  backdrop,
  actions,
  children,
  testID,
}: SeekerPropertyCardProps) => {
  const { card } = useRoles();
  const { type, has_offer: hasOffer, offer_text: offer } = item;
  const gallery = item.gallery_images.filter(({ src }) => src);
  const cover = [{ src: item.coverImageUrl }].filter(({ src }) => src);
  const pictures = (gallery.length ? gallery : cover).map(({ src, isFloorPlan }: CardPicture) => ({
    src,
    isFloorPlan,
  }));
  const facts = factsOf(item).filter(Boolean).join(' · ');
  const isAuction = isVerified === undefined && showAuctionViews(item.is_auction_flat, type);
  const address = getStreetInfo(item, isRent(item) ? SERVICE_TYPE.RENT_LC : type);

  const renderDetails = () => (
    <View style={styles.details}>
      {hasOffer === true && textOf(offer) !== '' && (
        <BaseText look={styles.offer} numberOfLines={1}>
          {textOf(offer)}
        </BaseText>
      )}
      <RoleText kind="heading" style={styles.price}>
        {getCardPrice(item)}
      </RoleText>
      <RoleText numberOfLines={1} style={styles.primary}>
        {primaryText}
      </RoleText>
      {address !== '' && (
        <RoleText numberOfLines={1} tone="quiet">
          {address}
        </RoleText>
      )}
      {facts !== '' && (
        <RoleText kind="note" numberOfLines={2} tone="quiet">
          {facts}
        </RoleText>
      )}
    </View>
  );

  return (
    <View style={[styles.card, { backgroundColor: card }, style]} testID={testID}>
      {isLockCard && <KitImage resizeMode="cover" source={CARD_IMAGES.propertyCard} style={styles.ground} />}
      {!pictures.length && noPicture}
      <MaybePressArea activeOpacity={1} onPress={onPress} testID={testID && `${testID}Open`}>
        {pictures.length > 0 && (
          // A list gives the place of a card to another home, which begins with its own first picture.
          <CardPictures
            key={getPropertyKey(type, item.id, item.isProjectListing, item.projectListingId)}
            pictures={pictures}
          />
        )}
        {!pictures.length && !noPicture && <RequestImageSlot />}
        <View>
          {backdrop}
          {!isLockCard && renderDetails()}
          {children}
        </View>
      </MaybePressArea>
      <View style={styles.tags}>
        {renderSeenTag(true, source, status)}
        {isAuction
          ? renderSeenTag(true, 'list', APP_CONSTANTS.AUCTION)
          : renderVerifiedTag(
              isVerified ?? item.is_verified === true,
              undefined,
              isLockCard ? undefined : item,
            )}
        {item.hasVirtualTour && render3DTag()}
        {renderAdTag(item)}
      </View>
      {corner && <View style={styles.corner}>{corner}</View>}
      {actions}
    </View>
  );
};

const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  details: { gap: 2, paddingHorizontal: 16, paddingTop: 12, paddingBottom: 4 },
  offer: {
    alignSelf: 'flex-start',
    marginBottom: 6,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.purple3,
    fontFamily: FONTS.appFontMedium,
    fontSize: 12,
    lineHeight: 16,
    color: COLORS.purple,
  },
  price: { fontSize: 18, lineHeight: 24 },
  primary: { fontFamily: FONTS.appFontMedium },
  tags: {
    position: 'absolute',
    top: 10,
    right: 10,
    left: 10,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    pointerEvents: 'box-none',
  },
  corner: { position: 'absolute', top: 8, right: 8 },
});
