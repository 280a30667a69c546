/*
 * Draws a centred, wrapping row: an optional sentence, then a link that `InAppLink` opens. The two
 * origin flags are not handed to the link as props; they are bound into the callback that it gets
 * as `beforeLinkOpen`. Whatever else the caller passes is spread last, so a `size` or
 * `fromPostCRF` of the caller's replaces the one set here.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { EMPTY_STATE } from '../../shared/constants/EMPTY_STATE';
import {
  PRIVACY_POLICY_TEXT,
  PRIVACY_POLICY_URL,
  T_C_LABEL,
  T_C_TEXT,
} from '../../shared/strings/legalTexts';
import { SimpleText } from '../text/SimpleText';
import { FONTS } from '../theme/FONTS';
import { VELTO_COLORS } from '../theme/VELTO_COLORS';
import { scale } from '../theme/wholeScaling';
import type { InAppLinkProps } from './InAppLink';
import { InAppLink } from './InAppLink';

/** Where the line stands. */
interface TermsOrigin {
  fromCrfForm: boolean;
  fromLoginModal: boolean;
}

/**
 * The omitted link props come back below under names of their own, or with another type, since a
 * sentence and a link share this row.
 */
interface TncLinkTextProps
  extends
    Partial<TermsOrigin>,
    Omit<InAppLinkProps, 'beforeLinkOpen' | 'color' | 'label' | 'style' | 'title' | 'url'> {
  /** Stands before the link; the link stands alone when it is empty. */
  text?: string;
  label?: string;
  url?: string;
  /** Of the page. */
  linkTitle?: string;
  linkColor?: string;
  /**
   * Changes the font family alone, and `linkStyle` comes after it, so a family given there wins.
   */
  isBold?: boolean;
  linkStyle?: StyleProp<TextStyle>;
  /**
   * Reaches the sentence only; the link is styled through `linkStyle`.
   */
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Gets both flags filled in: with just `fromCrfForm` set it receives `{ fromCrfForm: true,
   * fromLoginModal: false }`.
   */
  beforeLinkOpen?: (origin: TermsOrigin) => void;
}

/** What a person agrees to by going on, with a link to read it. */
export const TncLinkText = ({
  text = T_C_TEXT,
  label = T_C_LABEL,
  url = PRIVACY_POLICY_URL,
  linkTitle = PRIVACY_POLICY_TEXT,
  linkColor = VELTO_COLORS.purple,
  isBold = false,
  linkStyle,
  textStyle,
  containerStyle,
  beforeLinkOpen = EMPTY_STATE.METHOD,
  fromCrfForm = false,
  fromLoginModal = false,
  useBottomSheet = false,
  ...rest
}: TncLinkTextProps) => (
  <View style={[styles.row, containerStyle]} testID="nu_payment_options_screen_tnc_text">
    {text ? <SimpleText style={[styles.text, styles.sentence, textStyle]}>{text}</SimpleText> : null}
    <InAppLink
      beforeLinkOpen={() => beforeLinkOpen({ fromCrfForm, fromLoginModal })}
      color={linkColor}
      fromPostCRF={false}
      label={label}
      letterSpacing={0.17}
      size={12}
      style={[styles.text, styles.link, isBold && styles.bold, linkStyle]}
      title={linkTitle}
      url={url}
      useBottomSheet={useBottomSheet}
      {...rest}
    />
  </View>
);

/**
 * `text` is the common base of sentence and link, so a change there shows in both.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 4,
  },
  text: { fontFamily: FONTS.appFont, fontSize: 10, lineHeight: 12, letterSpacing: 0.6 },
  sentence: { color: VELTO_COLORS.lightGrey9F },
  link: { marginLeft: scale(4) },
  bold: { fontFamily: FONTS.appFontBold },
});
