/*
 * Draws a text field with its floating label, its error and what its type needs around the text.
 * `useField` returns the state to draw and the control that changes it, and `fieldParts` works out
 * from the profile, the properties and that state which parts show. What the user does in a part,
 * such as taking a suggestion or choosing a dial code, goes back through the control, and the new
 * state draws the parts again. The look brings sizes and colours, the profile what differs between
 * families of fields.
 */
import type { Ref } from 'react';
import { memo, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { SYMBOLS } from '../../shared/strings/SYMBOLS';
import { COMMON_ICONS } from '../images/COMMON_ICONS';
import { KitImage } from '../images/KitImage';
import { LottieAnimation } from '../images/LottieAnimation';
import { COLORS } from '../theme/COLORS';
import type { FieldControl } from './core/FieldControl';
import { fieldParts } from './core/fieldParts';
import type { FieldProfile } from './core/fieldProfiles';
import type { FieldProps } from './core/fieldProps';
import { inputProps } from './core/inputProps';
import { useField } from './core/useField';
import { DialCodePage } from './countries/DialCodePage';
import type { PickerLook } from './countries/pickerLook';
import { DialCodeSelector } from './parts/DialCodeSelector';
import { ErrorLine } from './parts/ErrorLine';
import { FieldLabel } from './parts/FieldLabel';
import type { FieldLook } from './parts/fieldLook';
import { FIELD_LOOKS } from './parts/fieldLook';
import { FieldText, LARGEST_TEXT } from './parts/FieldText';
import { FocusArea } from './parts/FocusArea';
import { InputBox } from './parts/InputBox';
import { labelColors } from './parts/labelColors';
import { Suggestions } from './parts/Suggestions';
import { TextAction } from './parts/TextAction';
import { TextEnd } from './parts/TextEnd';
import { useEase } from './parts/useEase';

/**
 * The properties are compared one by one and by identity, so a style, a callback or an `extraView`
 * that the parent makes anew at each render draws the field again.
 */
export interface ValidatedFieldProps extends FieldProps {
  profile: FieldProfile;
  /** By `darkMode` when it is missing. */
  look?: FieldLook;
  /**
   * Goes to the page of dial codes alone, so it matters only for a field that has one.
   */
  pickerLook?: PickerLook;
  /**
   * Gets the field's control. The native input goes to `field.setInput` instead.
   */
  ref?: Ref<FieldControl>;
}

/**
 * The icon's width of 20 and its margin of 8. The resting label moves right by the same 28, or it
 * would lie over an icon that stands before the text.
 */
const SEARCH_ICON_WIDTH = 28;
/** As many characters fit into two lines beside a price, also on a narrow phone. */
const WORDS_BESIDE_PRICE = 44;

/** The field behind every text field of the app. It is drawn anew only when a property or its own state changes. */
export const ValidatedField = memo(function ValidatedField(props: ValidatedFieldProps) {
  // A `look` from the caller wins over `darkMode`. `pickerLook` gets no default here and may be
  // undefined.
  const { profile, look = props.darkMode ? FIELD_LOOKS.dark : FIELD_LOOKS.light, pickerLook } = props;
  // Has to come before `fieldParts`, which reads this state. `state` is for drawing and `field`
  // for acting on it.
  const [state, field] = useField(profile, props, props.ref);
  const parts = fieldParts(profile, props, state);
  // Shared by the input and the error line, so that the one can point to the other.
  const errorId = useId();
  const { type, placeholder = '', inputStyle, editable = true, showMultiline = false } = props;
  // The rupee sign and the dial code follow this too: they stand where the label rests, so they
  // show only once it has moved up.
  const isRaised = state.focused || !parts.isEmpty;
  const isAnimated = profile.isControlled
    ? props.animateLabelTransition && !props.disableAnimation
    : !props.disableAnimation;
  // Takes the same flag as the label, so the rupee sign fades in the way the label moves.
  const ease = useEase(isAnimated);
  const { styles: own } = look;
  // Undefined when no font is given: an object with an undefined `fontFamily`, laid last, would
  // wipe out the look's own font.
  const fontFamily = props.fontFamily ? { fontFamily: props.fontFamily } : undefined;
  // Made once, and placed by `profile.searchIcon`: 'text' puts it before the input, 'label' into
  // the label.
  const searchIcon = props.showSearchIcon && (
    <KitImage
      source={COMMON_ICONS.newSearchIcon}
      style={[styles.searchIcon, props.searchIconStyle]}
      tintColor={look.isDark ? COLORS.white : COLORS.black}
    />
  );
  // The look must give a plain number here, since `Number` turns a height such as '50%' into NaN.
  // With several lines the input takes up the extra `heightDiff`; with one line it keeps the
  // look's height and only the frame around it grows.
  const inputHeight = Number(own.input.height) + (showMultiline ? parts.heightDiff : 0);
  // Part of the words would name another price, so long ones get the room under the line.
  const isWordy = parts.priceInWords && state.priceInWords.length > WORDS_BESIDE_PRICE;
  // Made once and drawn in one of two places. Up to 44 characters it stands beside the price, as
  // 'Fifteen Lakh only' with its 17 does, and from 45 on below the line.
  const priceInWords = parts.priceInWords && (
    <FieldText
      {...field.getResourceId('in_word')}
      allowFontScaling={props.allowFontScaling ?? false}
      look={[own.priceInWords, isWordy ? styles.wordsBelow : styles.wordsBeside, fontFamily]}
    >
      {state.priceInWords}
    </FieldText>
  );

  // The focus area has a set height and its text row is placed absolutely, so long words and the
  // error stand outside it, where they get room of their own. If both show, the words' negative
  // bottom margin takes back as much as the error box's top margin, so the gap isn't doubled. On
  // the input, what follows `inputProps` wins over it, among it `ref`, `error` and `multiline`. An
  // empty `testID` falls back to `resourceId`.
  return (
    <View style={parts.suggestions && styles.aboveSuggestions}>
      <FocusArea
        field={field}
        style={{ height: Number(own.field.height) + parts.heightDiff }}
        testID={props.testID || props.resourceId}
      >
        <FieldLabel
          {...field.getResourceId('placeholder')}
          look={look}
          colors={labelColors(
            look,
            { ...props, ...state, isEmpty: parts.isEmpty },
            profile.tintsRaisedLabelOnly,
          )}
          text={placeholder}
          isRaised={isRaised}
          isAnimated={isAnimated}
          isMandatory={props.isFieldMandatory}
          restingLeft={profile.searchIcon === 'text' && searchIcon ? SEARCH_ICON_WIDTH : 0}
          heightDiff={parts.heightDiff}
          restingOffset={parts.restingOffset}
          icon={profile.searchIcon === 'label' && searchIcon}
          fontSize={props.changeColorToGreen ? look.label.raisedSize : undefined}
          labelStyle={props.labelStyle}
          labelContainerStyle={props.labelContainerStyle}
        />
        <View style={[styles.block, own.row]}>
          <View style={styles.row}>
            {parts.dialCode && (
              <DialCodeSelector
                {...field.getResourceId('country_code')}
                look={look}
                countryCode={state.countryCode}
                isShown={isRaised}
                allowFontScaling={props.allowFontScaling}
                disabled={props.disableCountryCodeSelection || !editable}
                onPress={field.openCountryCodeSelectModal}
                inputStyle={inputStyle}
              />
            )}
            {parts.rupee && (
              <Animated.Text
                {...field.getResourceId('rupee_symbol')}
                allowFontScaling={props.allowFontScaling ?? false}
                aria-hidden
                maxFontSizeMultiplier={LARGEST_TEXT}
                style={[own.rupee, { opacity: isRaised ? 1 : 0, ...ease('opacity') }]}
              >
                {SYMBOLS.RUPEE_SYMBOL}
              </Animated.Text>
            )}
            {profile.searchIcon === 'text' && searchIcon}
            <InputBox
              {...field.getResourceId('input')}
              {...inputProps(profile, props, state, field)}
              ref={field.setInput}
              error={parts.error ? state.errorText : undefined}
              errorId={errorId}
              multiline={showMultiline}
              scrollEnabled={showMultiline}
              style={[
                styles.input,
                own.input,
                { height: inputHeight, textAlignVertical: showMultiline ? 'top' : 'center' },
                inputStyle,
              ]}
            />
            {props.showDropdown && <KitImage source={COMMON_ICONS.chevronDownIcon} style={styles.chevron} />}
            {!isWordy && priceInWords}
            <TextEnd
              look={look}
              parts={parts}
              field={field}
              toggle={profile.toggle}
              isHidden={state.secureTextEntry}
              resendOtp={props.resendOtp}
              crossStyle={props.crossIconBgStyle}
              crossTint={props.crossIconTintColor}
              textStyle={fontFamily}
            />
            {parts.loader && (
              <LottieAnimation
                autoPlay
                resourceId={field.getResourceId('loader').testID}
                source={COMMON_ICONS.lottieLoader}
                style={own.loader}
              />
            )}
            {parts.retry && (
              <TextAction
                {...field.getResourceId('retry_cta')}
                look={look}
                text="Retry"
                onPress={props.onRetry}
              />
            )}
            {props.extraView}
          </View>
          {parts.detail && (
            <FieldText
              {...field.getResourceId('detail')}
              look={[own.detail, styles.detail, fontFamily]}
              numberOfLines={1}
            >
              {props.address}
            </FieldText>
          )}
        </View>
        {parts.suggestions && (
          <Suggestions
            look={look}
            type={type}
            text={state.value}
            isNarrowed={profile.narrowsSuggestions ?? false}
            isNested={props.renderInsideHorizontalFlatlist}
            onPress={field.takeSuggestion}
            partId={field.getResourceId}
            textStyle={props.suggestionTextStyle}
          />
        )}
      </FocusArea>
      {isWordy && (
        <View style={[own.errorBox, parts.error && { marginBottom: -Number(own.errorBox.marginTop) }]}>
          {priceInWords}
        </View>
      )}
      {parts.error && (
        <ErrorLine
          {...field.getResourceId('error')}
          id={errorId}
          look={look}
          text={state.errorText}
          isLeft={props.leftAlignErrorText}
        />
      )}
      {parts.dialCode && (
        <DialCodePage
          goBack={field.closeCountryCodeSelectModal}
          isOpen={state.openCountryCodeModal}
          look={pickerLook}
          selectedCountryCode={state.countryCode}
          setCountryCode={field.setCountryCode}
          style={props.countryCodeContainerStyles}
          topCountriesCountInCountryCodes={props.topCountriesCountInCountryCodes}
        />
      )}
    </View>
  );
});

/**
 * `block` spans the field's width and leaves its height on the page to the look's `row`, so the
 * label can move without pushing the text. `minWidth: 0` lets the input shrink for the parts at
 * its end. Without its padding and Android's extra font padding the text keeps to the height the
 * look gives it. The negative margins of `wordsBeside` take 8 off its height in the row, so that
 * two lines of words raise the row less.
 */
const styles = StyleSheet.create({
  aboveSuggestions: { marginBottom: 16 },
  block: { position: 'absolute', left: 0, right: 0 },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  input: { flex: 1, minWidth: 0, padding: 0, includeFontPadding: false },
  searchIcon: { width: SEARCH_ICON_WIDTH - 8, height: 20, marginRight: 8 },
  chevron: { width: 10, height: 11, marginBottom: 5 },
  // Level with the price, whose name stands right above it.
  wordsBeside: {
    alignSelf: 'center',
    maxWidth: '62%',
    marginVertical: -4,
    marginLeft: 8,
    textAlign: 'right',
  },
  wordsBelow: { marginTop: 4 },
  detail: { width: '80%' },
});
