/*
 * Draws the three answers a video request can end in: unavailable, already in progress, or
 * submitted. Each exported view only picks icon, title and texts and passes the rest on to
 * `ShortsAnswerView`, which lays them out above one button. Nothing is kept here; what the button
 * does is up to the caller through `onGotItClick`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { COMMON_ICONS } from '@tavreno/common/ui/images/COMMON_ICONS';
import { KitImage, type KitImageSource } from '@tavreno/common/ui/images/KitImage';
import { RoleText } from '@tavreno/common/ui/text/RoleText';
import { ROLES } from '@tavreno/common/ui/theme/roles';
import { trackEvent } from '../../shared/analytics';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';

interface AnswerProps {
  onGotItClick: () => void;
  /** As high as it is: by default it fills its place. */
  fromOwnerShortsModal?: boolean;
}

const {
  GOT_IT,
  DC_VIDEO_UNAVAILABLE,
  IMAGE_BASED_VIDEO_UNAVAILABLE,
  CONTACT_SALES_REP_FOR_MORE_REQUESTS,
  VIDEO_REQUEST_IN_PROGRESS,
  VIDEO_REQUEST_IN_PROGRESS_DESC,
  VIDEO_REQUEST_IN_PROGRESS_DESC_2,
  VIDEO_REQUEST_SUBMITTED,
  VIDEO_REQUEST_RECEIVED,
  VIDEO_AVAILABLE_SHORTLY,
} = SELLER_CONSTANTS;

/**
 * The live region lets a screen reader announce the answer when it replaces the form. Each text is
 * also its own React key, so the texts of one answer have to differ.
 */
const ShortsAnswerView = ({
  icon,
  title,
  texts,
  onGotItClick,
  fromOwnerShortsModal = false,
}: AnswerProps & { icon: KitImageSource; title: string; texts: readonly string[] }) => (
  <View accessibilityLiveRegion="polite" style={[styles.page, !fromOwnerShortsModal && styles.fill]}>
    <KitImage resizeMode="contain" source={icon} style={styles.icon} />
    <RoleText kind="heading" style={styles.title}>
      {title}
    </RoleText>
    {texts.map((text) => (
      <RoleText key={text} style={styles.text} tone="quiet">
        {text}
      </RoleText>
    ))}
    <AppButton
      backgroundColor={ROLES.light.tint}
      containerStyle={styles.button}
      onPress={onGotItClick}
      testID="shortsGotIt"
      title={GOT_IT}
      titleColor={ROLES.light.accent}
    />
  </View>
);

/** A video on the spot, where somebody comes to film. All others are made of photos. */
export const DC_VIDEO_OPTION = 1;

/**
 * Option 1 gets the title for visits and any other number the one for photo videos. `||` makes an
 * empty `errorMsg` fall back to the advice to contact sales, just like an absent one.
 */
export const ShortsRequestUnavailableView = ({
  selectedOption,
  errorMsg,
  ...rest
}: AnswerProps & { selectedOption: number; errorMsg?: string }) => (
  <ShortsAnswerView
    {...rest}
    icon={COMMON_ICONS.redCircleExclamationMark}
    texts={[errorMsg || CONTACT_SALES_REP_FOR_MORE_REQUESTS]}
    title={selectedOption === DC_VIDEO_OPTION ? DC_VIDEO_UNAVAILABLE : IMAGE_BASED_VIDEO_UNAVAILABLE}
  />
);

/**
 * Its wording is fixed, unlike that of the submitted view.
 */
export const ShortsRequestInProgressView = (props: AnswerProps) => (
  <ShortsAnswerView
    {...props}
    icon={COMMON_ICONS.yellowLoadingIcon}
    texts={[VIDEO_REQUEST_IN_PROGRESS_DESC, VIDEO_REQUEST_IN_PROGRESS_DESC_2]}
    title={VIDEO_REQUEST_IN_PROGRESS}
  />
);

/**
 * The defaults fill in only for `undefined`; an empty string that is passed in stays empty.
 */
export const ShortsRequestSubmittedView = ({
  title = VIDEO_REQUEST_SUBMITTED,
  subTitle = VIDEO_REQUEST_RECEIVED,
  infoText = VIDEO_AVAILABLE_SHORTLY,
  ...rest
}: AnswerProps & { title?: string; subTitle?: string; infoText?: string }) => {
  // The empty dependency list counts the view once per mount, however often it renders again with
  // new texts.
  useEffect(() => trackEvent(EC.OWNER_CREATE_SHORTS_SUCCESS, EA.SEEN), []);
  return (
    <ShortsAnswerView
      {...rest}
      icon={COMMON_ICONS.verifiedGreenTick}
      texts={[subTitle, infoText]}
      title={title}
    />
  );
};

/**
 * `fill` is added unless `fromOwnerShortsModal` is set; it stretches the view and centres its
 * content vertically.
 */
const styles = StyleSheet.create({
  page: { rowGap: 16, padding: 16 },
  fill: { flexGrow: 1, justifyContent: 'center' },
  icon: { alignSelf: 'center', width: 39, height: 39 },
  title: { fontSize: 18, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { height: 48, borderRadius: 8 },
});
