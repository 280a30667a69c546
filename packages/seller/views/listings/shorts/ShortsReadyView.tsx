/*
 * Offers a finished video for sharing and for watching. Both use the same link, built from the
 * listing's id and service: sharing passes it to the platform with the title and price, and
 * watching opens it in a web page modal over the sheet.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { share } from '@tavreno/common/platform/share';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { getPrice, getTitle } from '../card/listingNames';
import type { ShortsRoutes } from './shortsRoutes';
import { shortsCreatedLink } from './shortsVideo';
import { WebPageModal } from './WebPageModal';

/** A video that is finished can be watched and shared. */
export const ShortsReadyView = ({
  listing,
  service,
}: Pick<ShortsRoutes['LISTING_SHORTS_SHEET'], 'listing' | 'service'>) => {
  // The modal is mounted only while this is true, so each opening starts the page afresh.
  const [isOpen, setOpen] = useState(false);
  const url = shortsCreatedLink({ listingId: listing.id, service, viewShortsAvailable: true });
  // With no cover the picture is left out, rather than leaving a gap 160 high.
  const cover = textOf(listing.cover_image_url);
  const title = getTitle(listing);
  // Empty parts are dropped before joining, so a listing without a price sends just its title,
  // with no comma after it. The result of share is not awaited.
  const send = (): void =>
    void share({ title, message: [title, getPrice(listing, service)].filter(Boolean).join(', '), url });
  return (
    <View style={styles.view}>
      {cover !== '' && <KitImage source={cover} style={styles.cover} />}
      <RoleText>Your video is ready. Send it to whoever may be interested.</RoleText>
      <PrimaryButton onPress={send} testID="shareShorts" title={SELLER_CONSTANTS.SHARE} />
      <AppButton
        backgroundColor={ROLES.light.tint}
        containerStyle={styles.button}
        onPress={() => setOpen(true)}
        testID="watchShorts"
        title="Watch it"
        titleColor={ROLES.light.accent}
      />
      {isOpen && <WebPageModal onClose={() => setOpen(false)} url={url} />}
    </View>
  );
};

const styles = StyleSheet.create({
  view: { rowGap: 16, padding: 16 },
  cover: { height: 160, borderRadius: 12 },
  button: { height: 48, borderRadius: 8 },
});
