/*
 * Small pieces for a listing's social media promotion: two buttons that differ only in their
 * title, and a two-line note for the time in between. All their text goes through renderText, and
 * the caller decides which piece to show and what a press does.
 */
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { PressArea } from '@tavreno/common/ui/buttons/PressArea';
import { BaseText } from '@tavreno/common/ui/text/BaseText';
import { COLORS } from '@tavreno/common/ui/theme/COLORS';
import { FONTS } from '@tavreno/common/ui/theme/FONTS';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';

/**
 * Three of these are plain texts; PLEASE_CHECK_AFTER is a function that builds its text from the
 * start time.
 */
const {
  SOCIAL_MEDIA_PROMOTIONS,
  VIEW_MEDIA_PROMOTIONS,
  SOCIAL_MEDIA_PROMOTIONS_PROGRESS,
  PLEASE_CHECK_AFTER,
} = SELLER_CONSTANTS;

/**
 * Called as a plain function, not mounted as a component, so it must not use hooks. The given
 * style comes after the base one and overrides it, and longer text is cut to one line.
 */
export const renderText = ({ text, style }: { text: string; style?: StyleProp<TextStyle> }) => (
  <BaseText look={[styles.text, style]} numberOfLines={1}>
    {text}
  </BaseText>
);

const OutlinedButton = ({ title, onClick }: { title: string; onClick: () => void }) => (
  <PressArea hitSlop={8} onPress={onClick} style={styles.button}>
    {renderText({ text: title, style: styles.title })}
  </PressArea>
);

/** Asks for a listing to be shown in social media … */
export const SocialMediaButton = ({ onClick }: { onClick: () => void }) => (
  <OutlinedButton onClick={onClick} title={SOCIAL_MEDIA_PROMOTIONS} />
);
/** … and shows where it is. */
export const ViewMediaButton = ({ onClick }: { onClick: () => void }) => (
  <OutlinedButton onClick={onClick} title={VIEW_MEDIA_PROMOTIONS} />
);

/** Until there is something to see. */
export const ProgressText = ({ startDateTime }: { startDateTime: string }) => (
  <View>
    {renderText({ text: SOCIAL_MEDIA_PROMOTIONS_PROGRESS, style: styles.progress })}
    {renderText({ text: PLEASE_CHECK_AFTER(startDateTime), style: styles.later })}
  </View>
);

/**
 * The button has no ground of its own, and its border and title are white, so it needs something
 * dark behind it.
 */
const styles = StyleSheet.create({
  text: { fontFamily: FONTS.appFont, fontSize: 12, lineHeight: 14, color: COLORS.black },
  button: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: COLORS.white,
  },
  title: { fontFamily: FONTS.appFontMedium, color: COLORS.white },
  progress: { color: 'rgba(255, 255, 255, 0.8)' },
  later: { fontSize: 10, color: 'rgba(255, 255, 255, 0.7)' },
});
