/*
 * Asks for one to five points in the panel and sends the choice. The chosen number lives in the
 * dialog’s own state until the button passes it to submit, which logs it, tells the native side
 * and closes the panel. Only the best rating also leads to the store: to its page on Android,
 * elsewhere to the native rating module if there is one.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { nativeModule } from '@tavreno/common/platform/nativeModule';
import { NewBridgeModule } from '@tavreno/common/platform/NewBridgeModule';
import { openUrl } from '@tavreno/common/platform/openUrl';
import { isAndroid } from '@tavreno/common/platform/platform';
import { PLAYSTORE_LINK_TO_APP } from '@tavreno/common/shared/constants/appLinks';
import { AppButton } from '@tavreno/common/ui/buttons/AppButton';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { SimpleText, textTypes } from '@tavreno/common/ui/text/SimpleText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { trackEvent } from '../../../shared/analytics';
import { hideModal } from '../../../shared/modalBox';
import { DUMMY_POPUP, dummyRatings, RATING_ACTION, RATING_CATEGORY, RATING_LABEL } from './RATING';

/**
 * Both the right end of the scale and the one rating that opens the store, so it has to equal the
 * last of dummyRatings.
 */
const BEST = 5;

/** Where the store takes a rating: on its own page, or over the app. */
const showRatingsDialog = (): void => {
  // A phone without a store has nowhere to go.
  if (isAndroid()) openUrl(PLAYSTORE_LINK_TO_APP).catch(() => {});
  else nativeModule<{ request(): void }>('InAppRatings')?.request();
};

/**
 * Logs the rating before anything else happens, and closes the panel last. A 4 gives one event,
 * the native call and the closing; a 5 gives a second event and the store as well.
 */
const submit = (rating: number): void => {
  trackEvent(RATING_CATEGORY.DUMMY_POPUP, RATING_ACTION.SUBMITTED, { ...RATING_LABEL, rating });
  if (rating === BEST) {
    trackEvent(RATING_CATEGORY.NPS_USER, RATING_ACTION.NPS_SATISFIED_USER);
    showRatingsDialog();
  }
  // Called for every rating that is sent, not only for the best.
  NewBridgeModule.onRatingSubmitButtonClicked();
  hideModal();
};

/** Only who is content is asked to say so in the store. */
export const RatingDialog = () => {
  // Zero means that nothing is chosen yet. It lies below the scale, so no cell is filled and the
  // button stays away until the first press.
  const [rating, setRating] = useState(0);
  return (
    <View>
      <View style={styles.header}>
        <SimpleText fontType="medium" text={DUMMY_POPUP.HEADING} type={textTypes.larger} />
        <SimpleText style={styles.subheading} text={DUMMY_POPUP.SUBHEADING} type={textTypes.regular} />
      </View>
      <View accessibilityRole="radiogroup" style={styles.scale}>
        {dummyRatings.map((value) => {
          // Fills the scale up to the choice: with 3, the cells 1, 2 and 3 are coloured. For a
          // screen reader only the 3 is checked, as in any group of radio buttons.
          const isReached = value <= rating;
          return (
            <PressArea
              key={value}
              accessibilityLabel={`${value} of ${BEST}`}
              accessibilityRole="radio"
              accessibilityState={{ checked: value === rating }}
              onPress={() => setRating(value)}
              style={[
                styles.cell,
                value === 1 && styles.first,
                value === BEST && styles.last,
                isReached && styles.reached,
              ]}
            >
              <BaseText look={[styles.value, isReached && styles.reachedValue]}>{value}</BaseText>
            </PressArea>
          );
        })}
      </View>
      {rating > 0 && (
        <AppButton containerStyle={styles.submit} onPress={() => submit(rating)} titleStyle={styles.title} />
      )}
    </View>
  );
};

/**
 * The scale leaves 48 beneath it, which is all the room there is before a choice. The button’s
 * margin of -24 draws it up into that, so 24 stay between the two and 24 below the button.
 */
const styles = StyleSheet.create({
  header: { padding: 24, paddingTop: 40, paddingBottom: 16, backgroundColor: COLORS.paleGrey },
  subheading: { marginTop: 9, color: COLORS.grey3 },
  scale: { flexDirection: 'row', columnGap: 1, marginHorizontal: 24, marginTop: 32, marginBottom: 48 },
  cell: { flex: 1, alignItems: 'center', paddingVertical: 13, backgroundColor: COLORS.paleGrey },
  first: { borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  last: { borderTopRightRadius: 8, borderBottomRightRadius: 8 },
  reached: { backgroundColor: COLORS.purpleGrey },
  value: { fontFamily: FONTS.appFontMedium, fontSize: 16, color: COLORS.black2 },
  reachedValue: { color: COLORS.white },
  // Into the room under the scale.
  submit: { marginHorizontal: 24, marginBottom: 24, marginTop: -24 },
  title: { fontFamily: FONTS.appFontMedium, fontSize: 14, lineHeight: 17, color: COLORS.white },
});
