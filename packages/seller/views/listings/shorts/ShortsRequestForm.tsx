/*
 * Collects what is needed to ask for a short video. Owners see the photos it will be made of and
 * can add more, while the others choose between two kinds; both then pick a language and send. The
 * choices live in the request object that the parent passes in, so this form can be unmounted
 * without losing them. Only the sample's visibility is kept here.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage } from '@tavreno/common/ui/images/KitImage';
import { Loading } from '@tavreno/common/ui/loaders/Loading';
import { TryAgain } from '@tavreno/common/ui/notices/TryAgain';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import type { ListingRecord } from '../ListingRecord';
import { RepostImageGrid } from '../repost/RepostImageGrid';
import { ShortsKindPill } from './ShortsKindPill';
import { getCoverImageData, getSampleShortsVideoUrl, PHOTOS_FOR_VIDEO } from './shortsVideo';
import type { ShortsRequest } from './useShortsRequest';
import { WebPageModal } from './WebPageModal';

interface ShortsRequestFormProps {
  listing: ListingRecord;
  request: ShortsRequest;
  /**
   * The languages are a page of the sheet, so the parent has to switch to it.
   */
  onAskLanguage: () => void;
}

const { ADD_PHOTOS, RAISE_REQUEST_KEYS } = SELLER_CONSTANTS;

/**
 * Each key also looks up in request.left how many videos of that kind remain. At 0 the pill gets a
 * warning and can't be chosen or shown as selected, even if requestAction still names it.
 */
const KINDS = [
  {
    key: RAISE_REQUEST_KEYS.DC_VIDEO,
    picture: COMMON_ICONS.dataCollectorImageIcon,
    title: 'Filmed at your property',
    text: 'Somebody of our team comes and films it.',
  },
  {
    key: RAISE_REQUEST_KEYS.IMAGE_VIDEO,
    picture: COMMON_ICONS.imageBasedVideoIcon,
    title: 'Made of your photos',
    text: 'We turn the photos of your listing into a video.',
  },
] as const;

/** Brokers choose what kind of video they want. */
const Kinds = ({ request: { left, requestAction, setRequestAction } }: { request: ShortsRequest }) => (
  <View accessibilityRole="radiogroup" style={styles.kinds}>
    {KINDS.map(({ key, ...kind }) => (
      <ShortsKindPill
        {...kind}
        key={key}
        isSelected={key === requestAction && left[key] > 0}
        onPress={() => setRequestAction(key)}
        testID={`shorts${key}`}
        warning={left[key] > 0 ? undefined : 'Your package has none of these left.'}
      />
    ))}
  </View>
);

/** An owner's is made of photos: those that the listing lacks are added here. */
const OwnPhotos = ({ listing, request }: Pick<ShortsRequestFormProps, 'listing' | 'request'>) => {
  // The photos include the tile at the front, so four entries count as three added, and an empty
  // list as 0 rather than -1.
  const { photos, needsPhotos } = request;
  const cover = textOf(listing.cover_image_url);
  // A listing without a cover passes undefined rather than an empty address. If no picture comes
  // back, none is drawn.
  const { cover_image_url: picture } = getCoverImageData({
    selectedImgList: photos,
    coverImgUrlData: cover ? { url: cover } : undefined,
  });
  // The first tile is no photo.
  const added = Math.max(0, photos.length - 1);
  // The grid appears only while photos are needed; otherwise the text says that those of the
  // listing will do.
  return (
    <>
      {picture !== '' && <KitImage source={picture} style={styles.cover} />}
      <RoleText>
        {needsPhotos
          ? `We make the video of your photos. Please add ${PHOTOS_FOR_VIDEO}, of different rooms.`
          : 'We make the video of the photos of your listing.'}
      </RoleText>
      {needsPhotos && (
        <RepostImageGrid
          addLabel={`${ADD_PHOTOS} (${added} of ${PHOTOS_FOR_VIDEO})`}
          listing={listing}
          photos={photos}
        />
      )}
    </>
  );
};

/**
 * Has three states: a failed load with a retry, a load in progress, and the chosen language as a
 * button.
 */
const Language = ({
  request: { language, areLanguagesMissing, loadLanguages },
  onPress,
}: {
  request: ShortsRequest;
  onPress: () => void;
}) => {
  // Comes before the check for a language, since a failed load may leave none, and the spinner
  // would then never end.
  if (areLanguagesMissing) return <TryAgain onPress={loadLanguages} text="The languages didn’t load" />;
  // The placeholder shares the button's style, so the form keeps its layout when the language
  // arrives.
  if (!language)
    return (
      <Loading style={[styles.language, styles.loading]}>
        <ActivityIndicator color={ROLES.light.accent} />
      </Loading>
    );
  return (
    <PressArea
      accessibilityLabel={`Language: ${language.name}`}
      onPress={onPress}
      style={styles.language}
      testID="shortsLanguage"
    >
      <RoleText>{language.name}</RoleText>
      <ChevronDown color={ROLES.light.accent} size={18} />
    </PressArea>
  );
};

export const ShortsRequestForm = ({ listing, request, onAskLanguage }: ShortsRequestFormProps) => {
  // All of this comes from the request: isComplete enables the button, isBusy shows that it is
  // being sent, and a problem is read out as an alert above it.
  const { isOwner, isComplete, isBusy, problem, send } = request;
  const [isSampleOpen, setSampleOpen] = useState(false);
  return (
    <View style={styles.form}>
      {isOwner ? <OwnPhotos listing={listing} request={request} /> : <Kinds request={request} />}
      <PressArea hitSlop={10} onPress={() => setSampleOpen(true)} style={styles.sample} testID="shortsSample">
        <RoleText kind="note" style={styles.link} tone="accent">
          See what such a video looks like
        </RoleText>
      </PressArea>
      <Language onPress={onAskLanguage} request={request} />
      {problem !== '' && (
        <RoleText accessibilityLiveRegion="polite" accessibilityRole="alert" tone="danger">
          {problem}
        </RoleText>
      )}
      <PrimaryButton
        disabled={!isComplete}
        isBusy={isBusy}
        onPress={send}
        testID="requestShorts"
        title="Ask for the video"
      />
      {isSampleOpen && <WebPageModal onClose={() => setSampleOpen(false)} url={getSampleShortsVideoUrl()} />}
    </View>
  );
};

/**
 * A radius of 22 is half the minimum height of 44, which makes the ends of the language button
 * round. The loading style comes second in its array and so overrides the alignment and border
 * colour.
 */
const styles = StyleSheet.create({
  form: { rowGap: 16, padding: 16 },
  kinds: { rowGap: 16 },
  cover: { height: 140, borderRadius: 12 },
  sample: { alignSelf: 'flex-start' },
  link: { textDecorationLine: 'underline' },
  language: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: ROLES.light.accent,
  },
  loading: { justifyContent: 'center', borderColor: ROLES.light.line },
});
